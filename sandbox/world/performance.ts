import { isConnecting, keys, type Key } from './keys'
import { cast } from './samplePeople'
import { users, type User } from './users'
import {
  dayNumber,
  daysAgo,
  daySeconds,
  derived,
  entryOf,
  randomFrom,
  round,
  type World,
} from './world'

export const periods = ['1', '7', '30', '90', '180', '365', '1000'] as const
export type Period = (typeof periods)[number]
const lengths = periods.map(Number)

/** A trader's result over some days; money is in US dollars, profits are in percent. */
type Result = {
  profit: number
  adjustedProfit: number
  earning: number
  initialBalance: number
  deposit: number
  withdraw: number
  balance: number
  /** Where the trader stood a day earlier. */
  before: { profit: number; balance: number }
}

type Account = {
  userId: string
  /** When the world began. */
  balance: number
  /** What has been earned since, all of it today. */
  gained: number
  since: number
  known?: User['known']
}
type Day = { rate: number; earning: number; moved: number; balance: number }

/** Whether the service knows what lies on a key. */
export const isRead = (key: Key) => key.isActive && !isConnecting(key)

/** What each trader has at the exchanges, and since when. */
const accounts = derived(world => {
  const byUser = new Map<string, Account>()
  for (const key of keys(world).values()) {
    if (!isRead(key)) continue
    const account = byUser.get(key.userId)
    byUser.set(key.userId, {
      userId: key.userId,
      balance: round(key.balance - key.gained + (account?.balance ?? 0)),
      gained: round(key.gained + (account?.gained ?? 0)),
      since: Math.min(key.createdAt, account?.since ?? key.createdAt),
    })
  }
  return byUser
})

/** One key by itself; nothing is known of one that couldn't be read. */
const accountOn = (key: Key): Account | undefined => {
  const { userId, balance, gained, createdAt: since, known } = key
  return isRead(key)
    ? { userId, balance: round(balance - gained), gained, since, known }
    : undefined
}

const daysSince = (world: World, moment: number) =>
  Math.min(1000, Math.max(0, Math.ceil((daysAgo(world, 0) - moment) / daySeconds)))

const growthOf = (rates: Float64Array) => rates.reduce((growth, rate) => growth * (1 + rate), 1)

// What follows from a trader alone is the same in every world, and long to reckon: it outlives a reset.
const rateLists = new Map<string, Float64Array>()
const resultLists = new Map<string, Record<Period, Result>>()

/** How the balance grew on each day since the trader signed up, as a share, today first. */
function ratesOf(world: World, { userId, ...account }: Account) {
  const { skill, swing, createdAt, ...user } = users(world).get(userId)!
  const known = account.known ?? user.known
  const length = daysSince(world, createdAt)
  return entryOf(rateLists, `${userId} ${length} ${known?.allTime} ${known?.lastDay}`, () => {
    const random = randomFrom(`rates ${userId}`)
    const rates = new Float64Array(length).map(() =>
      Math.max(-0.4, skill + random.normal() * swing),
    )
    if (!known || rates.length === 0) return rates
    const wanted = 1 + known.allTime / 100
    if (rates.length === 1) return rates.fill(wanted - 1)
    rates[0] = known.lastDay / 100
    // The earlier days share what is missing.
    const correction = (wanted / growthOf(rates)) ** (1 / (rates.length - 1))
    return rates.map((rate, ago) => (ago === 0 ? rate : (1 + rate) * correction - 1))
  })
}

/** Goes back through a trader's days from today's balance. */
function goBack(
  world: World,
  account: Account,
  visit: (day: Day, ago: number) => void,
  length = 1000,
) {
  const { userId, balance, since } = account
  const random = randomFrom(`payments ${userId}`)
  const rates = ratesOf(world, account)
  const days = Math.min(length, rates.length, daysSince(world, since))
  const day = { rate: 0, earning: 0, moved: 0, balance }
  for (let ago = 0; ago < days; ago += 1) {
    day.rate = rates[ago]!
    day.moved = random.chance(0.012) ? day.balance * random.between(-0.25, 0.2) : 0
    const before = (day.balance - day.moved) / (1 + day.rate)
    day.earning = before * day.rate
    visit(day, ago)
    day.balance = before
  }
}

const percent = (growth: number) => round((growth - 1) * 100, 3)

// It grows with the profit, so that a trader's place is the same by either.
const adjust = (profit: number) => round(profit * 0.96, 3)

function resultsOf(world: World, account: Account): Record<Period, Result> {
  const results = {} as Record<Period, Result>
  const { balance } = account
  const [today = 0] = ratesOf(world, account)
  let growth = 1
  let earning = 0
  let deposit = 0
  let withdraw = 0
  let dayBefore = balance
  let reached = 0
  const close = (period: Period, growthBefore: number) => {
    const profit = percent(growth)
    results[period] = {
      profit,
      adjustedProfit: adjust(profit),
      earning: round(earning),
      initialBalance: round(balance - earning - deposit + withdraw),
      deposit: round(deposit),
      withdraw: round(withdraw),
      balance,
      before: { profit: percent(growthBefore), balance: dayBefore },
    }
  }
  goBack(world, account, (day, ago) => {
    // The period that ended yesterday reaches one day further back.
    if (ago === lengths[reached])
      close(periods[reached++]!, (growth * (1 + day.rate)) / (1 + today))
    growth *= 1 + day.rate
    earning += day.earning
    if (day.moved > 0) deposit += day.moved
    else withdraw -= day.moved
    if (ago === 0) dayBefore = day.balance - day.earning - day.moved
  })
  // A trader younger than a period counts with all the days there are.
  while (reached < periods.length) close(periods[reached++]!, growth / (1 + today))
  return results
}

/** The result of one who has something at an exchange. */
function resultFrom(world: World, account: Account, period: Period): Result {
  const result = entryOf(
    resultLists,
    `${account.userId} ${account.balance} ${daysSince(world, account.since)} ${account.known?.allTime}`,
    () => resultsOf(world, account),
  )[period]
  const { balance, gained } = account
  if (gained === 0) return result
  const profit = percent((1 + result.profit / 100) * (1 + gained / balance))
  return {
    ...result,
    profit,
    adjustedProfit: adjust(profit),
    earning: round(result.earning + gained),
    balance: round(balance + gained),
  }
}

export function resultOf(world: World, userId: string, period: Period = '1000') {
  const account = accounts(world).get(userId)
  return account && resultFrom(world, account, period)
}

export function resultOn(world: World, key: Key, period: Period = '1000') {
  const account = accountOn(key)
  return account && resultFrom(world, account, period)
}

/** Puts the highest value first, and tells how each place has changed. */
export function placed<T extends { value: number; before: number }>(entries: T[]) {
  const earlier = entries.toSorted((a, b) => b.before - a.before)
  const placesBefore = new Map(earlier.map((entry, index) => [entry, index + 1]))
  return entries
    .toSorted((a, b) => b.value - a.value)
    .map((entry, index) => ({
      ...entry,
      rank: index + 1,
      rankChange: placesBefore.get(entry)! - index - 1,
    }))
}

/** Whoever has less isn't ranked. */
const smallestBalance = 1000

export type Sort = 'profit' | 'balance'

type RankingOptions = { period?: Period; sort?: Sort; exchange?: string; isOpenOnly?: boolean }

const rankings = derived(() => new Map<string, ReturnType<typeof rank>>())

/** Every trader with a place, the best first. By balance only those whose portfolio is open to all. */
export const ranking = (world: World, options: RankingOptions = {}) =>
  entryOf(rankings(world), JSON.stringify(options), () => rank(world, options))

function rank(world: World, options: RankingOptions) {
  const { period = '1000', sort = 'profit', exchange, isOpenOnly = sort === 'balance' } = options
  const all = users(world)
  const isThere = exchange ? tradersAt(world, exchange) : undefined
  return placed(
    [...accounts(world).values()].flatMap(account => {
      const user = all.get(account.userId)!
      const isRanked =
        account.balance >= smallestBalance && !user.isDeleted && !cast.has(account.userId)
      if (!isRanked || (isOpenOnly && user.privacyLevel !== 1)) return []
      if (isThere && !isThere.has(user.id)) return []
      const result = resultFrom(world, account, period)
      return [{ userId: user.id, result, value: result[sort], before: result.before[sort] }]
    }),
  )
}

const tradersAt = (world: World, exchange: string) =>
  new Set(
    [...keys(world).values()].flatMap(key =>
      key.isActive && key.exchange === exchange ? [key.userId] : [],
    ),
  )

/** A trader's result between two days, counted back from today. */
export function resultBetween(world: World, userId: string, from: number, to: number) {
  const account = accounts(world).get(userId)
  let [growth, growthBefore, earning] = [1, 1, 0]
  if (account) {
    goBack(
      world,
      account,
      (day, ago) => {
        if (ago < to) return
        growth *= 1 + day.rate
        if (ago > 0) growthBefore *= 1 + day.rate
        earning += day.earning
      },
      from,
    )
  }
  return { profit: percent(growth), before: percent(growthBefore), earning: round(earning) }
}

/** How far the profit once fell back from its highest, in percent. */
export function drawDownOf(profits: number[]) {
  let [highest, deepest] = [1, 0]
  for (const profit of profits) {
    const value = 1 + profit / 100
    highest = Math.max(highest, value)
    deepest = Math.max(deepest, (1 - value / highest) * 100)
  }
  return round(deepest)
}

/** One row a day, oldest first, each reckoned from the start of the period. */
export function graphOf(world: World, userId: string, period: number) {
  const scores = cast.get(userId)?.scores
  return scores
    ? graphOfScores(world, scores, period)
    : graphFrom(world, accounts(world).get(userId), period)
}

/** Where there are enough days, the one before the period comes first. */
const graphOfScores = (world: World, scores: number[], period: number) =>
  scores.slice(-period - 1).map((score, index, { length }) => ({
    day: dayNumber(daysAgo(world, length - 1 - index)),
    score,
    adjusted_profit: adjust(score),
    earn: score * 10,
    adjusted_pnl: adjust(score),
    balance: 1000 + score * 10,
  }))

export const graphOn = (world: World, key: Key, period: number) =>
  graphFrom(world, accountOn(key), period)

function graphFrom(world: World, account: Account | undefined, period: number) {
  const days: Day[] = []
  if (account) goBack(world, account, day => days.push({ ...day }), period)
  const [today] = days
  if (today && account?.gained) {
    today.rate = (1 + today.rate) * (1 + account.gained / today.balance) - 1
    today.earning += account.gained
    today.balance += account.gained
  }
  const mean = days.reduce((sum, day) => sum + day.earning, 0) / days.length
  const spread = Math.sqrt(days.reduce((sum, day) => sum + (day.earning - mean) ** 2, 0))
  let [growth, earning] = [1, 0]
  return days.reverse().map((day, index) => {
    growth *= 1 + day.rate
    earning += day.earning
    const score = percent(growth)
    return {
      day: dayNumber(daysAgo(world, days.length - 1 - index)),
      score,
      adjusted_profit: adjust(score),
      earn: earning,
      adjusted_pnl: spread === 0 ? 0 : earning / spread,
      balance: day.balance,
    }
  })
}
