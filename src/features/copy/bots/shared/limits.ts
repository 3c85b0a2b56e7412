import { AccessibilityInfo } from 'react-native'
import { decimalOf, type Figure } from '@/core/display/decimals'
import { breakTouches } from '@/ui/platform/TouchBreak'
import { keepWithin, plainText } from '@/ui/ZelNumberControl/numberText'

/** At what a bot stops by itself, as the service calls it. */
export const limitNames = ['stop_loss', 'take_profit'] as const
export type LimitName = (typeof limitNames)[number]

/** In percent of the balance, 0 while it is off. One that is being typed may be any number. */
export type Limit = { isOn: boolean; percentage: number }

export const limitRanges = {
  stop_loss: { min: 3, max: 100 },
  take_profit: { min: 3, max: 1000 },
} as const satisfies Record<LimitName, object>

export const limitOf = (percentage = 0): Limit => ({ isOn: percentage > 0, percentage })

/** The nearest percentage that the service takes. */
export function percentageWithin(name: LimitName, { isOn, percentage }: Limit) {
  const { min, max } = limitRanges[name]
  return isOn ? keepWithin(percentage, min, max) : 0
}

/**
 * Whether a limit can be sent as the user sees it. On a phone a button is pressed while the figure is still
 * being typed: one out of its range is put right in the field, and only the next press sends it.
 */
export function isSettled(name: LimitName, limit: Limit, onChange: (limit: Limit) => void) {
  const percentage = percentageWithin(name, limit)
  if (percentage === limit.percentage) return true
  onChange({ ...limit, percentage })
  // The second tap of two would send it unread.
  breakTouches()
  AccessibilityInfo.announceForAccessibility(plainText(percentage))
  return false
}

/** What a bot will have lost or won when it stops, in the unit of the balance. */
export const getEstimatedValue = (balance: Figure, percentage: Figure) =>
  decimalOf(balance).times(decimalOf(percentage)).div(100).toNumber()
