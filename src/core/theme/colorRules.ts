import { isSomething } from '@/core/display/decimals'
import { displayPercent } from '@/core/display/numbers'
import type { AppTheme } from './theme'

/**
 * The name of a signed figure's colour, by what can be read: what is written as 0.00 is neither up nor down.
 * A number is taken as a percentage or dollars, which have two decimals; a text is the written figure.
 */
export function upDownColor(figure?: number | string | null) {
  const written = typeof figure === 'string' ? figure : displayPercent(figure)
  if (!isSomething(written)) return 'Gray02'
  return written.includes('-') ? 'Red_Shade' : 'Primary_Shade'
}

export const getPriceUpDownColorMode = ({ colors }: AppTheme, figure?: number | string | null) =>
  colors[upDownColor(figure)]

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
