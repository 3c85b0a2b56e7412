import { keys } from './keys'
import { leaders, leadersOf } from './leaders'
import { dateText, daysAgo, part, round, type World } from './world'

/** A bot that repeats a leader's trades on a user's key; an ended one has `endedAt`. */
type Bot = {
  id: string
  userId: string
  keyId: string
  leaderId: string
  startedAt: number
  endedAt?: number
  initialBalance: number
  earning: number
}

const sampleLeader = '5'

export const bots = part('bots', (world): Bot[] => {
  const [first, second] = [...leaders(world).values()].filter(
    leader => leader.userId !== sampleLeader && leader.startedAt < daysAgo(world, 125),
  )
  const sample = { userId: '1', keyId: 'k1-1', initialBalance: 5000 }
  return [
    {
      ...sample,
      id: 'b1',
      leaderId: leadersOf(world, sampleLeader)[0]!.id,
      startedAt: daysAgo(world, 18),
      earning: 412.36,
    },
    ...[first!, second!].map((leader, index) => ({
      ...sample,
      id: `b${index + 2}`,
      leaderId: leader.id,
      startedAt: daysAgo(world, 120 - index * 40),
      endedAt: daysAgo(world, 90 - index * 40),
      earning: index === 0 ? -183.4 : 96.72,
    })),
  ]
})

export function botRecord(world: World, bot: Bot) {
  const leader = leaders(world).get(bot.leaderId)!
  const balance = bot.initialBalance + bot.earning
  return {
    id: bot.id,
    bot_id: `bill-${bot.id}`,
    key_id: bot.keyId,
    name: leader.name,
    thumbnail: leader.thumbnail,
    exchange: keys(world).get(bot.keyId)?.exchange,
    status: 'running',
    balance: round(balance),
    earning: bot.earning,
    profit_rate: round((bot.earning / bot.initialBalance) * 100),
    last_24_h_earning: round(bot.earning * 0.04),
    next_payment_date: dateText(daysAgo(world, -12)),
    next_payment_amount: round(Math.max(0, bot.earning * 0.1)),
    pay_finalized: true,
  }
}

export function endedBotRecord(world: World, bot: Bot) {
  const leader = leaders(world).get(bot.leaderId)!
  return {
    id: bot.id,
    key_id: bot.keyId,
    name: leader.name,
    exchange: keys(world).get(bot.keyId)?.exchange,
    start_at: dateText(bot.startedAt),
    deleted_at: dateText(bot.endedAt!),
    copier_name: keys(world).get(bot.keyId)?.name || undefined,
    leader_name: leader.name,
    leader_thumbnail: leader.thumbnail,
    initial_balance: bot.initialBalance,
    deposit: 0,
    withdraw: 0,
    earning: bot.earning,
    balance: round(bot.initialBalance + bot.earning),
    profit: round((bot.earning / bot.initialBalance) * 100),
  }
}
