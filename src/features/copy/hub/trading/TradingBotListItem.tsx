import { StyleSheet, View } from 'react-native'
import { SCREEN } from '@/app/routes'
import { SECOND } from '@/core/config/time'
import { useCurrency } from '@/core/display/currencies'
import { displayBalance } from '@/core/display/money'
import { navigate } from '@/core/navigation/navigation'
import { sendEvent } from '@/core/telemetry/events'
import { getPriceUpDownColorMode } from '@/core/theme/colorRules'
import { spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import type { CopyBot } from '@/features/copy/bots/api/copyBots'
import { RunningState } from '@/features/copy/bots/shared/RunningState'
import type { PaymentInvoice } from '@/features/copy/shared/api/invoices'
import { getMessage } from '@/i18n/getMessage'
import { Icon } from '@/ui/Icon/Icon'
import { useMinute } from '@/ui/shared/useOverTime'
import { Text } from '@/ui/Text/Text'
import { TextLink } from '@/ui/TextLink/TextLink'
import { RowCard } from '../shared/own/cards'
import { invoiceLineOf, isUnpaid } from './invoiceLine'

const openInvoices = () => {
  sendEvent('copytading_tab__copybot_invoice_pressed')
  navigate(SCREEN.InvoiceList)
}

type Props = { bot: CopyBot; invoices?: PaymentInvoice[] }

/** One copy bot: what it holds, what it earned today, whether it runs and what is to be paid. */
export function TradingBotListItem({ bot, invoices }: Props) {
  const theme = useAppTheme()
  const { currency } = useCurrency()
  const { id, name, thumbnail, exchange, status, balance, last_24_h_earning } = bot
  const earned = displayBalance(currency, last_24_h_earning)
  const line = invoiceLineOf(bot, invoices, useMinute() / SECOND)
  const open = () => {
    sendEvent('copyTrading_tab__copyBot_item_pressed')
    navigate(SCREEN.Copybot, { id })
  }
  return (
    <View>
      <RowCard name={name} thumbnail={thumbnail} exchange={exchange} onPress={open}>
        <View style={styles.values}>
          <View style={styles.earning}>
            <Text font="caption1" color="Gray02">
              {getMessage('CopyTrading.Trading.ListItem.today.earning')}
            </Text>
            <Text
              font="display2"
              numberOfLines={1}
              adjustsFontSizeToFit
              style={{ color: getPriceUpDownColorMode(theme, earned) }}
            >
              {earned}
            </Text>
          </View>
          <View style={styles.balance}>
            <Text font="caption1" color="Gray02">
              {getMessage('CopyTrading.Trading.ListItem.currentBalance')}
            </Text>
            <Text font="bodyTitle">{displayBalance(currency, balance)}</Text>
          </View>
        </View>
        <View style={styles.foot}>
          <RunningState status={status} font="bodySmall" gap={spacing.spacing_07} />
          {line !== '' && !isUnpaid(bot) && (
            <View style={styles.invoice}>
              <Icon name="note" size={14} color={theme.colors.Gray02} />
              <Text font="bodySmall" color="Gray02">
                {line}
              </Text>
            </View>
          )}
        </View>
      </RowCard>
      {/* Above the card, not in it: a button must hold no other one. */}
      {line !== '' && isUnpaid(bot) && (
        <View style={[styles.invoice, styles.unpaid]}>
          <Icon name="note" size={14} color={theme.colors.Red_Shade} />
          <TextLink text={line} color="Red_Shade" onPress={openInvoices} />
        </View>
      )}
    </View>
  )
}

const FOOT = 20

const styles = StyleSheet.create({
  values: { flexDirection: 'row', alignItems: 'flex-end', gap: spacing.spacing_15 },
  earning: { flex: 1 },
  balance: { alignItems: 'flex-end' },
  foot: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: FOOT,
  },
  invoice: { flexDirection: 'row', alignItems: 'center', gap: spacing.spacing_05 },
  unpaid: {
    position: 'absolute',
    right: spacing.spacing_15,
    bottom: spacing.spacing_15,
    height: FOOT,
  },
})
