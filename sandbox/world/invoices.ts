import { bots, type Bot } from './copyBots'
import { keys } from './keys'
import { paymentsTo } from './leaderPayments'
import { harbourLeader } from './samplePeople'
import { users, type User } from './users'
import { dateText, daysAgo, daySeconds, now, part, randomFrom, round, type World } from './world'

/** The leader's share in what a bot earned over a period. Times are in seconds. */
type Invoice = {
  id: string
  bot: Bot
  /** Somebody else who is asked to pay it too. */
  payerId?: string
  from: number
  /** When the period ended and the invoice was made. */
  to: number
  profit: number
  /** In percent of the copier's share. */
  discount: number
  paid: number
  /** Only a settled one has it. */
  paidAt?: number
  paidById?: string
}

/** What a copier gives of the profits, in percent. The leader gets half of it. */
const copierShare = 30
const daysToPay = 3

const shareOf = ({ discount }: Invoice) => round(copierShare * (1 - discount / 100))
const amountOf = (invoice: Invoice) => round((invoice.profit * shareOf(invoice)) / 100)

const invoiceNumber = (place: string) =>
  `INV-${randomFrom(`invoice ${place}`).whole(10_000_000, 99_999_999)}`

const invoices = part('invoices', world =>
  bots(world).flatMap(bot =>
    (bot.invoices ?? []).map(({ made, paid, paidPart = 0, discount = 0, ...sample }, index) => {
      const to = daysAgo(world, made)
      const invoice: Invoice = {
        id: invoiceNumber(`${bot.id}-${index + 1}`),
        bot,
        payerId: sample.payer,
        from: Math.max(bot.startedAt, to - 7 * daySeconds),
        to,
        profit: sample.profit,
        discount,
        paid: paidPart,
      }
      if (paid === undefined) return invoice
      const paidAt = daysAgo(world, paid)
      return { ...invoice, paid: amountOf(invoice), paidAt, paidById: sample.payer ?? bot.userId }
    }),
  ),
)

/** Makes the invoices whose time has come. */
function everyInvoice(world: World) {
  const all = invoices(world)
  for (const bot of bots(world)) {
    if (!bot.billedAt || bot.billedAt > now()) continue
    const last = all.findLast(invoice => invoice.bot === bot)
    all.push({
      id: invoiceNumber(crypto.randomUUID()),
      bot,
      from: Math.max(bot.startedAt, last?.to ?? 0),
      to: bot.billedAt,
      profit: round((bot.nextInvoiceAmount / copierShare) * 100),
      discount: 0,
      paid: 0,
    })
    Object.assign(bot, { isBilling: false, billedAt: undefined })
  }
  return all
}

/** Whatever a user is asked to pay or has paid, the newest first. */
export const invoicesFor = (world: World, userId: string) =>
  everyInvoice(world)
    .filter(({ bot, payerId }) => bot.userId === userId || payerId === userId)
    .toSorted((a, b) => b.to - a.to)

export const unpaidFor = (world: World, userId: string) =>
  invoicesFor(world, userId).filter(({ paidAt }) => !paidAt)

export const unpaidOf = (world: World, bot: Bot) =>
  everyInvoice(world).find(invoice => invoice.bot === bot && !invoice.paidAt)

/** Settles all that a user is asked to pay, and hands the leaders their part. */
export function payAll(world: World, payer: User) {
  for (const invoice of unpaidFor(world, payer.id)) {
    const { leader, userId } = invoice.bot
    const amount = round((amountOf(invoice) - invoice.paid) / 2)
    const copier = users(world).get(userId)!
    paymentsTo(world, leader.userId).unshift({ copier, amount, paidAt: now() })
    leader.totalPaid = round(leader.totalPaid + amount)
    Object.assign(invoice, { paid: amountOf(invoice), paidAt: now(), paidById: payer.id })
  }
}

export function invoiceRecord(world: World, invoice: Invoice) {
  const { bot, from, to, profit, paid, paidAt } = invoice
  const key = keys(world).get(bot.keyId)
  const user = users(world).get(bot.userId)!
  const start = bot.initialBalance
  return {
    id: invoice.id,
    user_id: bot.userId,
    user_nickname: user.name,
    bot_id: bot.billingId,
    key_id: bot.keyId,
    exchange: key?.exchange ?? bot.leader.exchange,
    copier_name: key?.name || undefined,
    user_identifier: `account-${bot.keyId}`,
    leader_name: bot.leader.name,
    leader_key_id: bot.leader.id,
    leader_user_id: bot.leader.userId,
    from_time: dateText(from),
    to_time: dateText(to),
    pnl: profit,
    period_profit: profit,
    cut_percent: shareOf(invoice),
    discount_percent: invoice.discount,
    referrer_user_id: invoice.discount > 0 ? harbourLeader : undefined,
    amount: amountOf(invoice),
    paid,
    status: paidAt ? 'paid' : 'pending',
    start_balance: start,
    end_balance: round(start + profit),
    effective_end_balance: round(start + profit),
    deposit: 0,
    withdraw: 0,
    hwm: start,
    next_hwm: round(start + profit),
    created_at: dateText(to),
    due_at: dateText(to + daysToPay * daySeconds),
    paid_at: paidAt && dateText(paidAt),
    paid_by_id: invoice.paidById,
    paid_by_name: invoice.paidById && users(world).get(invoice.paidById)?.name,
    updated_at: dateText(paidAt ?? to),
    last_sent_at: dateText(to),
  }
}
