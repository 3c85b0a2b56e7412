import { StyleSheet, View } from 'react-native'
import { useCurrency } from '@/core/display/currencies'
import { displayBalance } from '@/core/display/money'
import { spacing } from '@/core/theme/theme'
import { getMessage } from '@/i18n/getMessage'
import { LabelValueRow } from '@/ui/LabelValueRow/LabelValueRow'
import { Text } from '@/ui/Text/Text'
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
      <LabelValueRow
        isBold
        label={getMessage('CopyTrading.CopyTradingPromotion.item.aum')}
        badge={
          <Text font="bodySmall" color="Gray02">
            {getMessage('CopyLeader.CopyLeader.aum.whose')}
          </Text>
        }
        value={displayBalance(currency, leader?.aum)}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  section: { gap: spacing.spacing_10, paddingHorizontal: spacing.spacing_20 },
})
