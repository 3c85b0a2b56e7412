import { getDdayRemainTime } from '@/core/display/dates'
import { numberOf } from '@/core/display/decimals'
import { BotStatus, type CopyBot } from '@/features/copy/bots/api/copyBots'
import { InvoiceStatus, type PaymentInvoice } from '@/features/copy/shared/api/invoices'
import { latestInvoiceSince } from '@/features/copy/shared/latestInvoice'
import { getMessage } from '@/i18n/getMessage'

/** What is left until an invoice is due. */
const remainingTime = (date: string, now?: number) =>
  getDdayRemainTime(
    date,
    (hour, minute) => getMessage('utils.common.hoursMinutes.due', { hour, minute }),
    now,
  )

export const isUnpaid = ({ status, pending_invoice }: CopyBot) =>
  status !== BotStatus.running && Boolean(pending_invoice?.created_at)

/** What a bot's row says of its invoice; empty where there is nothing to say. */
export function invoiceLineOf(bot: CopyBot, invoices: PaymentInvoice[] = [], now?: number) {
  const { status, next_payment_amount, next_payment_date, pending_invoice, pay_finalized } = bot
  if (numberOf(next_payment_amount) <= 0) return ''
  if (status === BotStatus.running) {
    const left = next_payment_date && remainingTime(next_payment_date, now)
    return left ? `${getMessage('CopyTrading.Trading.ListItem.invoice').trim()} ${left}` : ''
  }
  if (isUnpaid(bot)) return getMessage('CopyTrading.Trading.ListItem.pendingInvoice')
  const stoppedAt = bot.pause_at ? Date.parse(bot.pause_at) : 0
  const latest = latestInvoiceSince(stoppedAt, bot.bot_id, invoices)
  const isPaid = !pending_invoice && pay_finalized === true && latest?.status === InvoiceStatus.paid
  return isPaid ? getMessage('CopyTrading.Trading.ListItem.invoice.completed') : ''
}
