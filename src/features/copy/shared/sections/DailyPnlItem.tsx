import type { StyleProp, ViewStyle } from 'react-native'
import { useCurrency } from '@/core/display/currencies'
import { formatDate, getDateFromDay } from '@/core/display/dates'
import { displayBalance } from '@/core/display/money'
import { upDownColor } from '@/core/theme/colorRules'
import { getMessage } from '@/i18n/getMessage'
import { LabelValueRow } from '@/ui/LabelValueRow/LabelValueRow'
import type { EarningRecord } from '../api/earnings'

type Props = EarningRecord & {
  /** How the day is written. */
  pattern?: string
  style?: StyleProp<ViewStyle>
}

/** What one day brought. */
export function DailyPnlItem({
  day,
  earning,
  pattern = getMessage('Copybot.DailyPnlItem.date.format'),
  style,
}: Props) {
  const { currency } = useCurrency()
  const earned = displayBalance(currency, earning)
  return (
    <LabelValueRow
      label={formatDate(getDateFromDay(day), pattern)}
      value={earned}
      color={upDownColor(earned)}
      style={style}
    />
  )
}
