/*
 * Shows the earnings of one leading key as a centred block: the total so far in large type, then
 * the expected income and the balance that copies it. The figures come from the cached portfolio
 * and are formatted in the user's currency.
 */
import { StyleSheet, View } from 'react-native'
import { useCurrency } from '@/core/display/currencies'
import { displayBalance } from '@/core/display/money'
import { spacing } from '@/core/theme/theme'
import { textsOf } from '@/i18n/getMessage'
import { Text } from '@/ui/Text/Text'
import { useCacheGetLeaderPortfolio } from '../queries/leaderPortfolio'
import { expectedIncome } from './expectedIncome'

const text = textsOf('LeaderControl.LeaderControl.status')

/** What a leading key earns. */
export function LeaderStatus({ copyLeaderId }: { copyLeaderId: string }) {
  const { leader } = useCacheGetLeaderPortfolio(copyLeaderId)
  const { currency } = useCurrency()
  // Nothing is drawn until the portfolio is there, so missing figures aren't taken for zeros.
  if (!leader) return null
  return (
    <View style={styles.block}>
      <Text font="bodyMedium2_Bold" color="Brown_Shade">
        {text('total.incom')}
      </Text>
      <Text
        font="display1"
        color="Brown_Shade"
        numberOfLines={1}
        adjustsFontSizeToFit
        style={styles.total}
      >
        {displayBalance(currency, leader.total_earning)}
      </Text>
      <Text color="Gray02">
        {text('expected.incom')}{' '}
        <Text weight="bold" color="Brown">
          {expectedIncome(currency, leader.expected_pay)}
        </Text>
      </Text>
      <Text color="Gray02">
        {text('aum')} <Text weight="bold">{displayBalance(currency, leader.aum)}</Text>
      </Text>
    </View>
  )
}

/**
 * Centred children are as wide as their content; the limit on `total` gives `adjustsFontSizeToFit`
 * a width to shrink a long amount into.
 */
const styles = StyleSheet.create({
  block: { alignItems: 'center', gap: spacing.spacing_05 },
  total: { maxWidth: '100%' },
})
