import { signOf } from '@/core/display/decimals'
import { displayPercent } from '@/core/display/numbers'
import type { AppTheme } from './theme'

const upDownColors = { [-1]: 'Red_Shade', 0: 'Gray02', 1: 'Primary_Shade' } as const

/**
 * The name of a signed figure's colour, by what can be read: what is written as 0.00 is neither up nor down.
 * A number is taken as a percentage. Money comes as it is written: its decimals are those of its currency.
 */
export const upDownColor = (figure?: number | string | null) =>
  upDownColors[signOf(typeof figure === 'string' ? figure : displayPercent(figure))]

export const getPriceUpDownColorMode = ({ colors }: AppTheme, figure?: number | string | null) =>
  colors[upDownColor(figure)]

const RANK_BADGES: Readonly<Record<number, string | undefined>> = {
  1: '#ffcd27',
  2: '#bfbfbf',
  3: '#aa8f5c',
}
export const getRankBadgeColor = (rank: number) => RANK_BADGES[rank]

/** The colour of a copy bot's state; a state that the app doesn't know has none. */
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
