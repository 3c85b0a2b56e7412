import { StyleSheet, View } from 'react-native'
import { useCurrency } from '@/core/display/currencies'
import { formatDate } from '@/core/display/dates'
import { displayBalance } from '@/core/display/money'
import { spacing } from '@/core/theme/theme'
import { getMessage } from '@/i18n/getMessage'
import { Text } from '@/ui/Text/Text'
import { ZelThumbnail } from '@/ui/ZelThumbnail/ZelThumbnail'
import type { LeaderPayment } from '../api/leaderPayments'

/** One payment from a copier. */
export function LeadingPaymentHistoryItem({
  copier_name,
  copier_thumbnail,
  amount,
  paid_at,
}: LeaderPayment) {
  const { currency } = useCurrency()
  return (
    <View style={styles.row}>
      <ZelThumbnail uri={copier_thumbnail} style={styles.picture} />
      <View style={styles.body}>
        <Text weight="bold" numberOfLines={1}>
          {copier_name}
        </Text>
        <View style={styles.line}>
          <Text font="bodySmall" color="Gray03">
            {formatDate(paid_at, getMessage('utils.common.date.format'))}
          </Text>
          <Text weight="bold" color="Primary_Shade" style={styles.amount}>
            {displayBalance(currency, amount)}
          </Text>
        </View>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.spacing_10,
    paddingHorizontal: spacing.spacing_20,
    paddingVertical: spacing.spacing_10,
  },
  picture: { width: 30, height: 30 },
  body: { flex: 1, gap: spacing.spacing_02 },
  line: {
    flexDirection: 'row',
    alignItems: 'baseline',
    justifyContent: 'space-between',
    gap: spacing.spacing_10,
  },
  amount: { flexShrink: 1, fontVariant: ['tabular-nums'] },
})
