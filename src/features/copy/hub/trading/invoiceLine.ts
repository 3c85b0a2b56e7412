import { getDdayRemainTime } from '@/core/display/dates'
import { BotStatus, type CopyBot } from '@/features/copy/bots/api/copyBots'
import { InvoiceStatus, type PaymentInvoice } from '@/features/copy/shared/api/invoices'
import { getMessage } from '@/i18n/getMessage'

/** What is left until an invoice is due. */
const remainingTime = (date: string) =>
  getDdayRemainTime(date, (hour, minute) =>
    getMessage('utils.common.hoursMinutes.due', { hour, minute }),
  )

const timeOf = (date?: string | null) => (date ? new Date(date).getTime() : 0)

/** The newest invoice that a bot got since it was stopped. */
const latestInvoiceOf = ({ bot_id, pause_at }: CopyBot, invoices: PaymentInvoice[]) =>
  invoices
    .filter(invoice => invoice.bot_id === bot_id && timeOf(invoice.created_at) > timeOf(pause_at))
    .sort((a, b) => timeOf(b.created_at) - timeOf(a.created_at))[0]

export const isUnpaid = ({ status, pending_invoice }: CopyBot) =>
  status !== BotStatus.running && Boolean(pending_invoice?.created_at)

/** What a bot's row says of its invoice; empty where there is nothing to say. */
export function invoiceLineOf(bot: CopyBot, invoices: PaymentInvoice[] = []) {
  const { status, next_payment_amount, next_payment_date, pending_invoice, pay_finalized } = bot
  if (!next_payment_amount || next_payment_amount < 0) return ''
  if (status === BotStatus.running) {
    const left = next_payment_date && remainingTime(next_payment_date)
    return left ? `${getMessage('CopyTrading.Trading.ListItem.invoice').trim()} ${left}` : ''
  }
  if (isUnpaid(bot)) return getMessage('CopyTrading.Trading.ListItem.pendingInvoice')
  const isPaid =
    !pending_invoice &&
    pay_finalized === true &&
    latestInvoiceOf(bot, invoices)?.status === InvoiceStatus.paid
  return isPaid ? getMessage('CopyTrading.Trading.ListItem.invoice.completed') : ''
}
