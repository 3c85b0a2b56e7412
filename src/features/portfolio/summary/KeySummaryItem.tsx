/*
 * Draws the card of one exchange key: its exchange and name, the dates of the period, then the way
 * from the initial balance through deposits, withdrawals and profit to the current one. Amounts
 * arrive in dollars and go through one helper together with the user's currency. Nothing is added
 * up here, so the rows show the figures just as the summary gives them.
 */
import { StyleSheet, View } from 'react-native'
import { useCurrency } from '@/core/display/currencies'
import { formatDate } from '@/core/display/dates'
import { displayBalance } from '@/core/display/money'
import { displayPercent } from '@/core/display/numbers'
import { getPriceUpDownColorMode } from '@/core/theme/colorRules'
import { spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { getMessage } from '@/i18n/getMessage'
import { Card } from '@/ui/Card/Card'
import { Divider } from '@/ui/Divider/Divider'
import { ExchangeName, ExchangeTag } from '@/ui/ExchangeTag/ExchangeTag'
import { LabelValueRow } from '@/ui/LabelValueRow/LabelValueRow'
import { Text } from '@/ui/Text/Text'
import type { KeyPeriodSummary } from '../api/keySummary'

/** What one key did over a period. */
export function KeySummaryItem({ item }: { item: KeyPeriodSummary }) {
  // The whole theme is needed, as the colour rule for the profit takes it as an argument.
  const theme = useAppTheme()
  const { currency } = useCurrency()
  // Only undefined reads as "-"; an amount of 0 is still shown as money.
  const money = (dollars?: number) =>
    dollars === undefined ? '-' : displayBalance(currency, dollars)
  // Ends in a space because the amount follows directly: a known rate reads as "(rate%) amount".
  // Without a rate the amount stands alone, and with a rate but no earnings the row reads "(rate%)
  // -".
  const rate = item.profit_rate === undefined ? '' : `(${displayPercent(item.profit_rate)}%) `
  // Both dates share one translated format, so the two ends of the range read alike.
  const time = (at: KeyPeriodSummary['start_at']) =>
    formatDate(at, getMessage('Profile.KeySummary.dateFormat'))
  // A key without a name shows the name of its exchange in the same grey. The colour of the profit
  // follows profit_rate and not the amount beside it.
  return (
    <Card style={styles.card}>
      <View style={styles.head}>
        <ExchangeTag
          exchange={item.exchange}
          iconStyle={styles.logo}
          textStyle={theme.typography.bodyMedium2_Bold}
        />
        {item.key_name ? (
          <Text numberOfLines={1} color="Gray03" style={styles.name}>
            {item.key_name}
          </Text>
        ) : (
          <ExchangeName exchange={item.exchange} textStyle={{ color: theme.colors.Gray03 }} />
        )}
      </View>
      <Divider />
      <Text font="caption1" color="Gray03" style={styles.dates}>
        {time(item.start_at)} - {time(item.end_at)}
      </Text>
      <LabelValueRow
        label={getMessage('Profile.KeySummary.initialBalance')}
        value={money(item.initial_balance)}
      />
      <LabelValueRow label={getMessage('Profile.KeySummary.deposit')} value={money(item.deposit)} />
      <LabelValueRow
        label={getMessage('Profile.KeySummary.withdraw')}
        value={money(item.withdraw)}
      />
      <LabelValueRow
        label={getMessage('Profile.KeySummary.profit')}
        value={
          <Text
            style={[styles.profit, { color: getPriceUpDownColorMode(theme, item.profit_rate) }]}
          >
            {rate + money(item.earn)}
          </Text>
        }
      />
      <LabelValueRow
        label={getMessage('Profile.KeySummary.currentBalance')}
        value={money(item.balance)}
        isBold
      />
    </Card>
  )
}

/**
 * The key name and the profit may shrink, so that a long one stays inside the card; the name is
 * then cut to its single line.
 */
const styles = StyleSheet.create({
  card: { gap: spacing.spacing_10 },
  head: { flexDirection: 'row', alignItems: 'center', gap: spacing.spacing_10 },
  logo: { width: 20, height: 20 },
  name: { flexShrink: 1 },
  dates: { textAlign: 'right' },
  profit: { flexShrink: 1, textAlign: 'right', fontVariant: ['tabular-nums'] },
})
