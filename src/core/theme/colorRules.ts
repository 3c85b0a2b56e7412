import type { AppTheme } from './theme'

/** The name of a signed figure's colour: its sign decides, in every language. */
export function upDownColor(value?: number | null) {
  if (!value) return 'Gray02'
  return value > 0 ? 'Primary_Shade' : 'Red_Shade'
}

export const getPriceUpDownColorMode = ({ colors }: AppTheme, value?: number | null) =>
  colors[upDownColor(value)]

const RANK_BADGES: Readonly<Record<number, string | undefined>> = {
  1: '#ffcd27',
  2: '#bfbfbf',
  3: '#aa8f5c',
}
export const getRankBadgeColor = (rank: number) => RANK_BADGES[rank]

/** The colour of a maximum drawdown in percent. */
export function getMDDColor({ colors }: AppTheme, mdd?: number | null) {
  if (!mdd) return '#999999'
  if (mdd < 20) return colors.Primary_Shade
  if (mdd < 30) return colors.Blue_Shade
  return mdd < 40 ? colors.Tag_Orange : colors.Red_Shade
}
