import { StyleSheet, View } from 'react-native'
import { useCurrency } from '@/core/display/currencies'
import { displayBalance } from '@/core/display/money'
import { spacing } from '@/core/theme/theme'
import { getMessage } from '@/i18n/getMessage'
import { LabelValueRow } from '@/ui/LabelValueRow/LabelValueRow'
import { useCacheGetLeaderPortfolio } from '../../queries/leaderPortfolio'

/** How much a leader trades with, and how much follows them. */
export function CurrentBalanceAUM({ copyLeaderId }: { copyLeaderId: string }) {
  const { currency } = useCurrency()
  const { leader } = useCacheGetLeaderPortfolio(copyLeaderId)
  const balance = leader?.latest_balance?.total_amount_in_base
  return (
    <View style={styles.section}>
      <LabelValueRow
        isBold
        label={getMessage('CopyLeader.CopyLeader.leader.balance')}
        value={balance === undefined ? '-' : displayBalance(currency, balance)}
      />
      <LabelValueRow isBold label="AUM" value={displayBalance(currency, leader?.aum)} />
    </View>
  )
}

const styles = StyleSheet.create({
  section: { gap: spacing.spacing_10, paddingHorizontal: spacing.spacing_20 },
})
