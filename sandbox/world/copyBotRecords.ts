import { isRunning, nextInvoiceOf, type Bot } from './copyBots'
import { daysOfBot } from './earnings'
import { invoiceRecord, unpaidOf } from './invoices'
import { keys } from './keys'
import { assetsOn, positionRecords } from './portfolios'
import { dateText, dayNumber, round, type World } from './world'

const dateOf = (seconds?: number) => seconds && dateText(seconds)

const resultOf = ({ initialBalance, deposit, withdraw, earning }: Bot) => ({
  balance: round(initialBalance + deposit - withdraw + earning),
  rate: round((earning / (initialBalance || 1)) * 100),
})

/** A living bot as the list of bots has it. */
export function botRecord(world: World, bot: Bot) {
  const key = keys(world).get(bot.keyId)
  const { balance, rate } = resultOf(bot)
  const unpaid = unpaidOf(world, bot)
  return {
    id: bot.id,
    bot_id: bot.billingId,
    key_id: bot.keyId,
    name: bot.leader.name,
    thumbnail: bot.leader.thumbnail,
    exchange: key?.exchange,
    copier_name: key?.name || undefined,
    leader_name: bot.leader.name,
    status: isRunning(bot) ? 'running' : 'paused',
    reason: bot.pauseReason,
    pause_at: dateOf(bot.pausedAt),
    balance,
    earning: bot.earning,
    profit_rate: rate,
    last_24_h_earning: daysOfBot(world, bot).at(-1)?.earning ?? bot.earning,
    next_payment_date: dateOf(bot.nextInvoiceAt),
    next_payment_amount: nextInvoiceOf(bot),
    pending_invoice: unpaid && invoiceRecord(world, unpaid),
    pay_finalized: bot.isBilling === undefined ? undefined : !bot.isBilling && !unpaid,
  }
}

const pointOf = ({ day, profit, total, balance }: ReturnType<typeof daysOfBot>[number]) => ({
  day,
  profit,
  earning: total,
  balance,
})

const startOf = ({ startedAt, initialBalance }: Bot) => ({
  day: dayNumber(startedAt),
  profit: 0,
  earning: 0,
  balance: initialBalance,
})

/** A living bot in full, as its page has it. */
export function botDetail(world: World, bot: Bot) {
  const { leader } = bot
  const key = keys(world).get(bot.keyId)!
  const days = daysOfBot(world, bot)
  const last = days.at(-1)
  const { balance, rate } = resultOf(bot)
  const own = holdingsOn(world, bot.keyId)
  const theirs = holdingsOn(world, leader.id)
  return {
    ...botRecord(world, bot),
    copy_key_id: leader.id,
    copy_key: {
      id: leader.id,
      copy_lead_name: leader.name,
      thumbnail: leader.thumbnail,
      exchanges: leader.exchange ? [leader.exchange] : undefined,
    },
    original_key_name: key.name,
    ip_status: key.hasIp ? 'set' : 'not-set',
    start_at: dateText(bot.startedAt),
    last_24_h_profit: last ? round((last.earning / (last.balance - last.earning)) * 100) : rate,
    profit: rate,
    settings: bot.settings,
    summary: {
      starting_balance: bot.initialBalance,
      deposit: bot.deposit,
      withdraw: bot.withdraw,
      earning: bot.earning,
      end_balance: balance,
      profit_rate: rate,
    },
    assets: own.assets,
    positions: own.positions,
    earning: days.map(({ day, earning }) => ({ day, earning })),
    graph: days.length === 0 ? [] : [startOf(bot), ...days.map(pointOf)],
    leader: { assets: theirs.assets, current_position: theirs.positions },
    owed_earning: bot.owedEarning,
    next_owed_earning: bot.nextOwedEarning,
    cant_resume_reason: bot.cantResumeReason,
  }
}

function holdingsOn(world: World, keyId: string) {
  const key = keys(world).get(keyId)
  const all = key ? assetsOn(world, key) : []
  return {
    assets: all
      .filter(asset => !asset.is_position)
      .map(({ symbol, logo, amount, price_in_base }) => ({ symbol, logo, amount, price_in_base })),
    positions: positionRecords(all),
  }
}

export function endedBotRecord(world: World, bot: Bot) {
  const key = keys(world).get(bot.keyId)
  const { balance, rate } = resultOf(bot)
  return {
    id: bot.id,
    key_id: bot.keyId,
    name: bot.leader.name,
    exchange: key?.exchange ?? bot.leader.exchange,
    start_at: dateText(bot.startedAt),
    deleted_at: dateOf(bot.endedAt),
    copier_name: key?.name || undefined,
    leader_name: bot.leader.name,
    leader_thumbnail: bot.leader.thumbnail,
    initial_balance: bot.initialBalance,
    deposit: bot.deposit,
    withdraw: bot.withdraw,
    earning: bot.earning,
    balance,
    profit: rate,
  }
}
