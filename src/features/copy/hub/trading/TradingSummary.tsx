import { Decimal } from 'decimal.js'
import { StyleSheet, View } from 'react-native'
import { SCREEN } from '@/app/routes'
import { useCurrency } from '@/core/display/currencies'
import { decimalOf, signOf } from '@/core/display/decimals'
import { displayBalance } from '@/core/display/money'
import { navigate } from '@/core/navigation/navigation'
import { sendEvent } from '@/core/telemetry/events'
import { rounded, spacing } from '@/core/theme/theme'
import type { CopyBot } from '@/features/copy/bots/api/copyBots'
import { useKnownCopyBots } from '@/features/copy/bots/queries/copyBots'
import { useCacheInvoiceList } from '@/features/copy/shared/queries/invoices'
import { getMessage } from '@/i18n/getMessage'
import { Shimmer } from '@/ui/Shimmer/Shimmer'
import { Text } from '@/ui/Text/Text'
import { Shortcut } from '../shared/own/Shortcut'

const openLeaders = () => {
  sendEvent('copyTrading_tab_trading_add_trading_item_pressed')
  navigate(SCREEN.CopyLeaderboard)
}
const openInvoices = () => {
  sendEvent('copyTrading_tab_trading_invoice_item_pressed')
  navigate(SCREEN.InvoiceList)
}
const openHistory = () => {
  sendEvent('copyTrading_tab_trading_history_item_pressed')
  navigate(SCREEN.TradingHistory)
}

/** What all copy bots hold and have earned together, and the ways on from there. */
export function TradingSummary() {
  const { data: copyBots, failure } = useKnownCopyBots()
  const { pendingInvoiceList } = useCacheInvoiceList()
  return (
    <View style={styles.summary}>
      {copyBots && <Totals copyBots={copyBots} />}
      {!copyBots && !failure && <TotalsPlaceholder />}
      <View style={styles.shortcuts}>
        <Shortcut
          icon="copy"
          label={getMessage('CopyTrading.Trading.Summary.trading')}
          onPress={openLeaders}
        />
        <Shortcut
          icon="note"
          label={getMessage('CopyTrading.Trading.Summary.invoice')}
          count={pendingInvoiceList?.length}
          onPress={openInvoices}
        />
        <Shortcut
          icon="clock"
          label={getMessage('CopyTrading.Trading.Summary.history')}
          onPress={openHistory}
        />
      </View>
    </View>
  )
}

function Totals({ copyBots }: { copyBots: CopyBot[] }) {
  const { currency } = useCurrency()
  const totalOf = (field: 'balance' | 'earning' | 'last_24_h_earning') =>
    copyBots.reduce((sum, bot) => sum.plus(decimalOf(bot[field])), new Decimal(0)).toNumber()
  const earnings = [
    { label: 'total.earning', amount: displayBalance(currency, totalOf('earning')) },
    { label: 'today.earning', amount: displayBalance(currency, totalOf('last_24_h_earning')) },
  ] as const
  return (
    <View style={styles.totals}>
      <Text font="bodyMedium2" color="Gray02">
        {getMessage('CopyTrading.Trading.Summary.currentBalance')}
      </Text>
      <Text font="display1" numberOfLines={1} adjustsFontSizeToFit style={styles.balance}>
        {displayBalance(currency, totalOf('balance'))}
      </Text>
      {earnings.map(({ label, amount }) => (
        <View key={label} style={styles.line}>
          <Text font="bodyMedium2" color="Gray02">
            {getMessage(`CopyTrading.Trading.Summary.${label}`)}
          </Text>
          <Text font="bodyMedium2_Bold" color={signOf(amount) < 0 ? 'Red_Shade' : 'Primary_Shade'}>
            {amount}
          </Text>
        </View>
      ))}
    </View>
  )
}

const TotalsPlaceholder = () => (
  <View style={styles.totals}>
    <Shimmer width={100} height={20} style={styles.shape} />
    <Shimmer width={200} height={48} style={styles.shape} />
    <Shimmer width={180} height={20} style={styles.shape} />
    <Shimmer width={180} height={20} style={styles.shape} />
  </View>
)

const styles = StyleSheet.create({
  summary: { gap: spacing.spacing_30 },
  totals: { alignItems: 'center', gap: spacing.spacing_05 },
  balance: { maxWidth: '100%', marginBottom: spacing.spacing_05 },
  line: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    gap: spacing.spacing_07,
  },
  shape: { borderRadius: rounded.radius_05 },
  shortcuts: { flexDirection: 'row' },
})
