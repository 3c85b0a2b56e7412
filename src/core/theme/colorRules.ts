import type { AppTheme } from './theme'

/** The colour of a signed figure: its sign decides, in every language. */
export function getPriceUpDownColorMode({ colors }: AppTheme, value?: number | null) {
  if (!value) return colors.Gray02
  return value > 0 ? colors.Primary_Shade : colors.Red_Shade
}

const RANK_BADGES: Readonly<Record<number, string | undefined>> = {
  1: '#ffcd27',
  2: '#bfbfbf',
  3: '#aa8f5c',
}
export const getRankBadgeColor = (rank: number) => RANK_BADGES[rank]

export function getBotStatusColor({ colors }: AppTheme, status?: string) {
  if (status === 'running') return colors.Primary_Shade
  return status === 'paused' ? colors.Red_Shade : undefined
}

/** The colour of a maximum drawdown in percent. */
export function getMDDColor({ colors }: AppTheme, mdd?: number | null) {
  if (!mdd) return '#999999'
  if (mdd < 20) return colors.Primary_Shade
  if (mdd < 30) return colors.Blue_Shade
  return mdd < 40 ? colors.Tag_Orange : colors.Red_Shade
}
