import { StyleSheet, View } from 'react-native'
import { formatDate, formatDateLong, nowInSeconds } from '@/core/display/dates'
import { getPriceUpDownColorMode } from '@/core/theme/colorRules'
import { spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { getMessageOr } from '@/i18n/getMessage'
import { Shimmer } from '@/ui/Shimmer/Shimmer'
import { Text } from '@/ui/Text/Text'
import type { PaymentTransactionRecord } from '../api/wallet'
import { chainOf } from './chainOf'
import { walletAmount } from './walletAmount'

/** An action that the app has no text for yet. */
const asWords = (action: string) =>
  action.charAt(0).toUpperCase() + action.slice(1).replaceAll('_', ' ')

const yearOf = (time?: number | string) => formatDate(time, 'yyyy')

/** What came into the wallet or left it. */
export function HistoryItem({
  action = '',
  amount,
  coin,
  created_at,
  extra,
}: Omit<PaymentTransactionRecord, 'id'>) {
  const theme = useAppTheme()
  const chain = chainOf(extra)
  const written = walletAmount(amount, coin)
  const isOfThisYear = yearOf(created_at) === yearOf(nowInSeconds())
  return (
    <View screenReaderFocusable style={styles.row}>
      <Text font="bodySmall" color="Gray03" style={styles.date}>
        {(isOfThisYear ? formatDate : formatDateLong)(created_at)}
      </Text>
      <View style={styles.rest}>
        <View style={styles.line}>
          <Text style={styles.what}>
            {getMessageOr(`Points.HistoryItem.action.${action}`, asWords(action))}
          </Text>
          <Text
            font="bodyMedium2_Bold"
            style={[styles.amount, { color: getPriceUpDownColorMode(theme, written) }]}
          >
            {written}
          </Text>
        </View>
        {chain ? (
          <Text font="caption1" color="Gray03">
            {chain}
          </Text>
        ) : null}
      </View>
    </View>
  )
}

export const HistoryItemPlaceholder = () => (
  <View style={styles.row}>
    <Shimmer width={75} height={14} />
    <Shimmer width={90} height={14} />
    <Shimmer width={80} height={14} />
  </View>
)

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    gap: spacing.spacing_10,
    paddingVertical: spacing.spacing_10,
    paddingHorizontal: spacing.spacing_20,
  },
  date: { width: 80, fontVariant: ['tabular-nums'] },
  rest: { flex: 1 },
  line: { flexDirection: 'row', gap: spacing.spacing_10 },
  what: { flex: 1 },
  amount: { flexShrink: 0, maxWidth: '65%', textAlign: 'right', fontVariant: ['tabular-nums'] },
})
