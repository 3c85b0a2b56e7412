import { keys } from './keys'
import { users } from './users'
import { daysAgo, part, randomFrom, type World } from './world'

export const periods = ['1', '7', '30', '90', '180', '365', '1000'] as const
export type Period = (typeof periods)[number]
const lengths = periods.map(Number)

/** A trader's result over a period; money is in US dollars, profits are in percent. */
export type Result = {
  profit: number
  adjustedProfit: number
  earning: number
  initialBalance: number
  deposit: number
  withdraw: number
  balance: number
}
export type Ranked = Result & { userId: string; rank: number }

type Account = { userId: string; balance: number; since: number }
type Day = { rate: number; earning: number; moved: number; balance: number }

/** What each trader has at the exchanges now, and since when. */
const accounts = part('accounts', world => {
  const byUser = new Map<string, Account>()
  for (const { userId, balance, createdAt, isActive } of keys(world).values()) {
    if (!isActive) continue
    const account = byUser.get(userId)
    byUser.set(userId, {
      userId,
      balance: balance + (account?.balance ?? 0),
      since: Math.min(createdAt, account?.since ?? createdAt),
    })
  }
  return byUser
})

/**
 * Goes back through a trader's days from today's balance. The days are never kept: rankings, profiles and
 * graphs come upon the same ones, since they follow from the trader alone.
 */
function goBack(
  world: World,
  { userId, balance, since }: Account,
  visit: (day: Day, ago: number) => void,
) {
  const random = randomFrom(`history ${userId}`)
  const { skill } = users(world).get(userId)!
  const swing = random.between(0.004, 0.028)
  const days = Math.min(1000, Math.max(1, Math.floor((daysAgo(world, 0) - since) / 86_400)))
  const day = { rate: 0, earning: 0, moved: 0, balance }
  for (let ago = 0; ago < days; ago += 1) {
    day.rate = Math.max(-0.4, skill + random.normal() * swing)
    day.moved = random.chance(0.012) ? day.balance * random.between(-0.25, 0.2) : 0
    const before = (day.balance - day.moved) / (1 + day.rate)
    day.earning = before * day.rate
    visit(day, ago)
    day.balance = before
  }
}

// A small account's luck counts for less.
const adjust = (profit: number, balance: number) => (profit * balance) / (balance + 2000)

function resultsOf(world: World, account: Account): Record<Period, Ranked> {
  const results = {} as Record<Period, Ranked>
  const { userId, balance } = account
  let [growth, earning, deposit, withdraw, reached] = [1, 0, 0, 0, 0]
  const close = (period: Period) => {
    const profit = (growth - 1) * 100
    results[period] = {
      userId,
      rank: 0,
      profit,
      adjustedProfit: adjust(profit, balance),
      earning,
      initialBalance: balance - earning - deposit + withdraw,
      deposit,
      withdraw,
      balance,
    }
  }
  goBack(world, account, (day, ago) => {
    growth *= 1 + day.rate
    earning += day.earning
    if (day.moved > 0) deposit += day.moved
    else withdraw -= day.moved
    if (ago + 1 === lengths[reached]) close(periods[reached++]!)
  })
  // A trader younger than a period counts with all the days there are.
  while (reached < periods.length) close(periods[reached++]!)
  return results
}

/** Every ranked trader, best first: by profit for each period, and by balance. */
export const rankings = part('rankings', world => {
  const results = [...accounts(world).values()].map(account => resultsOf(world, account))
  const rankBy = (period: Period, value: (result: Result) => number) =>
    new Map(
      results
        .map(result => result[period])
        .toSorted((a, b) => value(b) - value(a))
        .map((result, index) => [result.userId, { ...result, rank: index + 1 }]),
    )
  return {
    byProfit: Object.fromEntries(
      periods.map(period => [period, rankBy(period, result => result.profit)]),
    ) as Record<Period, Map<string, Ranked>>,
    byBalance: rankBy('1', result => result.balance),
  }
})

const dayNumber = (world: World, ago: number) =>
  Number(
    new Date(world.startedAt - ago * 86_400_000).toISOString().slice(0, 10).replaceAll('-', ''),
  )

/** One row a day, oldest first, each reckoned from the start of the period. */
export function graphOf(world: World, userId: string, period: number) {
  const days: Day[] = []
  const account = accounts(world).get(userId)
  if (account) goBack(world, account, (day, ago) => ago < period && days.push({ ...day }))
  const mean = days.reduce((sum, day) => sum + day.earning, 0) / days.length
  const spread = Math.sqrt(days.reduce((sum, day) => sum + (day.earning - mean) ** 2, 0))
  let [growth, earning] = [1, 0]
  return days.reverse().map((day, index) => {
    growth *= 1 + day.rate
    earning += day.earning
    const score = (growth - 1) * 100
    return {
      day: dayNumber(world, days.length - 1 - index),
      score,
      adjusted_profit: adjust(score, day.balance),
      earn: earning,
      adjusted_pnl: spread === 0 ? 0 : earning / spread,
      balance: day.balance,
    }
  })
}
