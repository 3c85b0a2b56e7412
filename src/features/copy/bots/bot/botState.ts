import { formatDateLong, getDdayRemainTime } from '@/core/display/dates'
import { InvoiceStatus, type PaymentInvoice } from '@/features/copy/shared/api/invoices'
import { latestInvoiceSince } from '@/features/copy/shared/latestInvoice'
import { getMessage, type MessageKeyIn } from '@/i18n/getMessage'
import { BotPausedReason, BotStatus, type CopyBotDetail } from '../api/copyBots'

// What the service leaves out is neither true nor false: a bot without a word on its payments can't go on.

/** What the user can do with a bot as it stands. */
export function actionsOf(bot: CopyBotDetail) {
  const { id, status, pending_invoice: invoice, pay_finalized: isSettled } = bot
  const isPaused = status === BotStatus.paused
  const owesNothing = isPaused && !invoice
  return {
    // One in a state that is new to the app may trade.
    canStop: Boolean(id) && !isPaused,
    canUnlink: Boolean(id) && owesNothing && !isBeingBilled(bot),
    canResume: owesNothing && isSettled === true && !bot.cant_resume_reason?.length,
    hasToPay: isPaused && invoice?.status === InvoiceStatus.pending,
  }
}

/** Whether the invoice for the ended period is still to come. */
const isBeingBilled = ({
  pending_invoice,
  pay_finalized,
  next_payment_amount = 0,
}: CopyBotDetail) => !pending_invoice && pay_finalized === false && next_payment_amount > 0

type InvoiceLine = { state: 'expected' | 'issued' | 'generating' | 'paid'; text: string }

/** How the status box describes a bot: where its invoice stands, why it stopped, and where a press leads. */
export function statusOf(
  bot: CopyBotDetail,
  invoices: readonly PaymentInvoice[] = [],
  now?: number,
) {
  const isPaused = bot.status === BotStatus.paused
  const leadsTo = isPaused && bot.pending_invoice ? 'invoices' : undefined
  return {
    invoice: isPaused ? lastInvoiceOf(bot, invoices) : nextInvoiceOf(bot, now),
    reason: isPaused ? reasonOf(bot) : undefined,
    leadsTo: actionsOf(bot).canResume ? ('resume' as const) : leadsTo,
  }
}

const untilDue = (hour: string, minute: string) =>
  getMessage('utils.common.hoursMinutes.due', { hour, minute })

function nextInvoiceOf(bot: CopyBotDetail, now?: number): InvoiceLine | undefined {
  const { status, next_payment_amount: amount = 0, next_payment_date: date } = bot
  if (status !== BotStatus.running || !(amount > 0) || !date) return undefined
  // One whose time has passed is on its way.
  const text = getDdayRemainTime(date, untilDue, now)
  return text ? { state: 'expected', text } : undefined
}

function lastInvoiceOf(
  bot: CopyBotDetail,
  invoices: readonly PaymentInvoice[],
): InvoiceLine | undefined {
  const { pending_invoice: pending } = bot
  if (pending) {
    const text = formatDateLong(pending.created_at, getMessage('utils.common.date.format'))
    return text ? { state: 'issued', text } : undefined
  }
  if (isBeingBilled(bot)) {
    return { state: 'generating', text: getMessage('Copybot.Copybot.header.invoice.generating') }
  }
  // Nobody knows what was earned before a stop at an unknown time.
  const latest = latestInvoiceSince(Date.parse(bot.pause_at ?? ''), bot.bot_id, invoices)
  const isPaid = bot.pay_finalized === true && latest?.status === InvoiceStatus.paid
  return isPaid
    ? { state: 'paid', text: getMessage('Copybot.Copybot.header.invoice.pay.completed') }
    : undefined
}

const REASON = 'Copybot.Copybot.status.paused.reason'
type Reason = MessageKeyIn<typeof REASON>

/** What is said of a stopped bot with an unpaid invoice, and of one without. */
const reasons: Partial<Record<BotPausedReason, { owing?: Reason; settled?: Reason }>> = {
  [BotPausedReason.periodEnded]: { owing: 'period-ended' },
  [BotPausedReason.takeProfit]: { owing: 'take-profit' },
  [BotPausedReason.userSelf]: { owing: 'user-self.invoice', settled: 'user-self' },
  [BotPausedReason.noProIp]: { owing: 'no-pro-ip.invoice', settled: 'no-pro-ip' },
  [BotPausedReason.userKey]: { owing: 'user-key.invoice', settled: 'user-key' },
  [BotPausedReason.leaderLeft]: { owing: 'leader-left.invoice', settled: 'leader-left' },
  [BotPausedReason.stopLoss]: { settled: 'stop-loss' },
  [BotPausedReason.userBalance]: { settled: 'user-balance' },
}

function reasonOf({ reason, pending_invoice }: CopyBotDetail) {
  const texts = reason && reasons[reason]
  const text = pending_invoice ? texts?.owing : texts?.settled
  return text && getMessage(`${REASON}.${text}`).trim()
}
