import type { CurrencyRecord } from '@/core/display/currency'
import { formattedUTCOffset } from '@/core/display/dates'
import { numberOf } from '@/core/display/decimals'
import { displayBalance } from '@/core/display/money'
import { displayPercent } from '@/core/display/numbers'
import { getMessage } from '@/i18n/getMessage'
import type { DailyReportRecord } from '../../api/dailyReport'
import { isAvailableChange, noChange } from './isAvailableChange'

/** What a report says, in the user's currency. */
export function reportTexts(report: DailyReportRecord, currency: CurrencyRecord) {
  const hasChanged = isAvailableChange(report.earning, currency)
  const change = numberOf(report.earning)
  const isLoss = change < 0
  const score = displayPercent(report.score)
  const pattern = getMessage('utils.common.date.fullTime.format')
  const date = formattedUTCOffset(numberOf(report.created_at), pattern)
  return {
    date,
    // Where the line breaks, the offset stays whole.
    asOf: getMessage('Rank.DailyReport.date.format', { date: date.replace('UTC ', 'UTC\u00a0') }),
    /** With markup. */
    title: hasChanged
      ? getMessage(`Rank.DailyReport.info.${isLoss ? 'decrease' : 'increase'}`, {
          earning: displayBalance(currency, Math.abs(change)),
          score,
        })
      : getMessage('Rank.DailyReport.info.no.change.title', { earning: noChange(currency) }),
    emoji: (hasChanged && report.emoji) || '💡',
    tip: hasChanged ? report.message : getMessage('Rank.DailyReport.info.no.change.desc'),
    balance: displayBalance(currency, report.balance),
    earning: `${displayBalance(currency, change)} (${score}%)`,
    earningColor: hasChanged ? (isLoss ? 'Red_Shade' : 'Primary_Shade') : 'Gray01',
  } as const
}
