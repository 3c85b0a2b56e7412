import { useCurrency } from '@/core/display/currencies'
import { formatDate, getDateFromDay } from '@/core/display/dates'
import { displayBalance } from '@/core/display/money'
import type { EarningRecord } from '@/features/copy/hub/api/earnings'
import { getMessage } from '@/i18n/getMessage'
import { LabelValueRow } from '@/ui/LabelValueRow/LabelValueRow'

const colorOf = (earning: number) => {
  if (!earning) return 'Gray02'
  return earning > 0 ? 'Primary_Shade' : 'Red_Shade'
}

/** What one day brought. */
export function DailyPnlItem({ day, earning }: EarningRecord) {
  const { currency } = useCurrency()
  return (
    <LabelValueRow
      label={formatDate(getDateFromDay(day), getMessage('Copybot.DailyPnlItem.date.format'))}
      value={displayBalance(currency, earning)}
      color={colorOf(earning)}
    />
  )
}
