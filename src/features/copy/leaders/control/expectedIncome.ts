/*
 * Words the income a leader can expect, as a rough sum over all copiers or as one copier's amount
 * with the time until it is due. Both treat a missing amount as 0.
 */
import type { CurrencyRecord } from '@/core/display/currency'
import { getDayDifferenceFromDate, getHourDifferenceFromDate } from '@/core/display/dates'
import { displayBalance } from '@/core/display/money'
import { getMessage, textsOf } from '@/i18n/getMessage'
import type { CopierOfLeader } from '../api/leader'

const text = textsOf('LeaderControl.LeaderControl.copier.list.item.expected.income')

/** What all copiers together are expected to pay. */
export function expectedIncome(currency: CurrencyRecord, expected = 0) {
  // Written as a negation so that NaN ends here too, not just zero and losses.
  if (!(expected > 0)) return displayBalance(currency, 0)
  return getMessage('constants.format.approximately') + displayBalance(currency, expected)
}

type Due = Pick<CopierOfLeader, 'pending_pay' | 'expected_pay' | 'next_payment'>

/** What one copier is expected to pay, and when. */
export function expectedIncomeOf(currency: CurrencyRecord, copier: Due) {
  const { pending_pay, expected_pay: expected = 0, next_payment: date = '' } = copier
  const amount = displayBalance(currency, expected)
  // Has to come before the check of the amount: a pending payment of 0 reads "$0.00 (pending)",
  // not "-".
  if (pending_pay) return `${amount} ${text('pending')}`
  if (!(expected > 0)) return '-'
  const days = getDayDifferenceFromDate(date)
  if (days > 0) return `${amount} ${text('days', { days })}`
  // Reached with no full day left. At 0.3 hours, or when overdue, the count is raised to 1.
  const hours = getHourDifferenceFromDate(date)
  return `${amount} ${text('hours', { hours: hours > 0 ? hours : 1 })}`
}
