import { StyleSheet, View } from 'react-native'
import { useCurrency } from '@/core/display/currencies'
import { displayBalance } from '@/core/display/money'
import { useLogEnterPage } from '@/core/telemetry/events'
import { spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { useCopyLeader } from '@/features/copy/leaders/queries/copyLeader'
import { getMessage } from '@/i18n/getMessage'
import { EmptyView } from '@/ui/EmptyView/EmptyView'
import { PageList } from '@/ui/PageList/PageList'
import { RefreshControl } from '@/ui/platform/RefreshControl'
import { phoneWide } from '@/ui/shared/phoneWide'
import { Shimmer } from '@/ui/Shimmer/Shimmer'
import { Text } from '@/ui/Text/Text'
import { useCacheGetPaymentHistory } from '../queries/leaderPayments'
import { LeadingPaymentHistoryItem } from './LeadingPaymentHistoryItem'

/** What the user's copiers have paid, the latest first. */
export function LeadingPaymentHistory() {
  const payments = useCacheGetPaymentHistory()
  useLogEnterPage('Leading Payment History')

  return (
    <View style={styles.screen}>
      {payments.data?.[0] && <Total />}
      <PageList
        load={payments}
        empty={<EmptyView icon="note-blank" text={getMessage('CopyLeadingHistory.empty')} />}
        renderItem={({ item }) => <LeadingPaymentHistoryItem {...item} />}
        refreshControl={
          <RefreshControl
            refreshing={payments.isLoading && !payments.failure}
            onRefresh={() => void payments.refetch()}
          />
        }
        contentContainerStyle={styles.list}
      />
    </View>
  )
}

/** All that the leader was ever paid: more than the rows add up to, as they are only the latest. */
function Total() {
  const { colors } = useAppTheme()
  const { currency } = useCurrency()
  const { leader } = useCopyLeader()
  return (
    <View style={[styles.total, { borderColor: colors.Gray07 }]}>
      <Text color="Gray02" style={styles.label}>
        {getMessage('CopyLeadingHistory.total.earning')}
      </Text>
      {leader ? (
        <Text font="display2" numberOfLines={1} adjustsFontSizeToFit style={styles.amount}>
          {displayBalance(currency, leader.accumulated_earning)}
        </Text>
      ) : (
        <Shimmer width={120} height={30} />
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  list: { ...phoneWide, paddingVertical: spacing.spacing_10 },
  total: {
    ...phoneWide,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: spacing.spacing_15,
    padding: spacing.spacing_20,
    borderBottomWidth: 1,
  },
  label: { flexShrink: 0 },
  amount: { flexShrink: 1 },
})
