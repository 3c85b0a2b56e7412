import { StyleSheet, View } from 'react-native'
import { SCREEN } from '@/app/routes'
import { navigate } from '@/core/navigation/navigation'
import { sendEvent } from '@/core/telemetry/events'
import { spacing } from '@/core/theme/theme'
import type { CopyBot } from '@/features/copy/bots/api/copyBots'
import { useKnownCopyBots } from '@/features/copy/bots/queries/copyBots'
import { useCacheInvoiceList } from '@/features/copy/shared/queries/invoices'
import { getMessage } from '@/i18n/getMessage'
import { Loaded } from '@/ui/Loaded/Loaded'
import { ZelButton } from '@/ui/ZelButton/ZelButton'
import { AddCard, NoticeCard, RowCardPlaceholder } from '../shared/own/cards'
import { TradingBotListItem } from './TradingBotListItem'

const add = () => {
  sendEvent('copytrading_tap__mine_start_copytrading')
  navigate(SCREEN.CopyLeaderboard)
}
const start = () => {
  sendEvent('copytrading_tap__empty_bot_start_btn_pressed')
  navigate(SCREEN.CopyLeaderboard, { showBanner: true })
}
const pay = () => {
  sendEvent('copytrading_tap__pay_invoice_btn_pressed')
  navigate(SCREEN.InvoiceList)
}

const owes = (bot: CopyBot) => Number(Boolean(bot.pending_invoice))

/** Those with an unpaid invoice first, then the largest. */
const inOrder = (bots: CopyBot[]) =>
  [...bots].sort((a, b) => owes(b) - owes(a) || b.balance - a.balance)

/** The copy bots, and below them the way to the next one. */
export function TradingBotList() {
  const { invoiceList } = useCacheInvoiceList()
  return (
    <Loaded load={useKnownCopyBots()} placeholder={<Placeholder />}>
      {copyBots =>
        copyBots.length === 0 ? (
          <NoBots />
        ) : (
          <View style={styles.list}>
            {inOrder(copyBots).map(bot => (
              <TradingBotListItem key={bot.id} bot={bot} invoices={invoiceList} />
            ))}
            <AddCard text={getMessage('CopyTrading.Trading.List.add.btn.text')} onPress={add} />
          </View>
        )
      }
    </Loaded>
  )
}

/** Whoever owes something has to pay before the next copy can start. */
const NoBots = () => (
  <Loaded load={useCacheInvoiceList().pending} placeholder={<Placeholder />}>
    {({ length }) => (length > 0 ? <Debt /> : <Start />)}
  </Loaded>
)

const Debt = () => (
  <NoticeCard icon="note" text={getMessage('CopyTrading.Trading.List.invoice.text')}>
    <ZelButton
      type="blue"
      heightSize="middle"
      text={getMessage('CopyTrading.Trading.List.invoice.btn')}
      onPress={pay}
    />
  </NoticeCard>
)

const Start = () => (
  <NoticeCard icon="robot" text={getMessage('CopyTrading.Trading.List.empty.text')}>
    <ZelButton
      type="blue"
      heightSize="middle"
      text={getMessage('CopyTrading.Trading.List.empty.start.btn')}
      onPress={start}
    />
  </NoticeCard>
)

const Placeholder = () => (
  <View style={styles.list}>
    <RowCardPlaceholder />
    <RowCardPlaceholder />
  </View>
)

const styles = StyleSheet.create({
  list: { gap: spacing.spacing_10 },
})
