import { coins } from './coins'
import { isConnecting, keys, type Key } from './keys'
import { assetsOn } from './portfolios'
import { samplePersonOf, takesPlace } from './samplePeople'
import { users } from './users'
import {
  dayNumber,
  daysAgo,
  daySeconds,
  derived,
  entryOf,
  part,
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
  /** Where the trader stood a day earlier; nothing for one who has just come. */
  before?: { profit: number; balance: number }
}

/** What becomes of some money on one day. */
type Day = { before: number; rate: number; earning: number; moved: number; balance: number }

/** Whether the service knows what lies on a key. */
export const isRead = (key: Key) => key.isActive && !isConnecting(key)

/** The keys of each trader that could be read: all results follow from them. */
const accounts = derived(world => {
  const byUser = new Map<string, Key[]>()
  for (const key of keys(world).values())
    if (isRead(key)) byUser.set(key.userId, [...(byUser.get(key.userId) ?? []), key])
  return byUser
})

/** One key by itself; nothing is known of one that couldn't be read. */
const accountOn = (key: Key) => (isRead(key) ? [key] : undefined)

const daysSince = (world: World, moment: number) =>
  Math.min(1000, Math.max(0, Math.ceil((daysAgo(world, 0) - moment) / daySeconds)))

const growthOf = (rates: Float64Array) => rates.reduce((growth, rate) => growth * (1 + rate), 1)

// What follows from a key alone is the same in every world, and long to reckon: it outlives a reset.
const rateLists = new Map<string, Float64Array>()
const resultLists = new Map<string, Record<Period, Result>>()

/** What the coins and positions on a key have gained since yesterday, as a share of all that lies there. */
function gainToday(world: World, key: Key) {
  const changes = new Map(coins(world).map(({ symbol, change }) => [symbol, change / 100]))
  const gained = assetsOn(world, key).reduce((sum, { symbol, amount, current_price }) => {
    const change = changes.get(symbol) ?? 0
    return sum + amount * current_price * (change / (1 + change))
  }, 0)
  return gained / (key.balance - gained || 1)
}

/** How the balance grew on each day since the key was connected, as a share, today first. */
function ratesOn(world: World, key: Key): Float64Array {
  const length = daysSince(world, key.createdAt)
  return entryOf(rateLists, `${key.id} ${length}`, () => {
    const { skill, swing } = users(world).get(key.userId)!
    // First keys are named after their owner alone: tests know who has had a good month.
    const random = randomFrom(`rates ${key.id.replace(/^k|-1$/g, '')}`)
    const rates = new Float64Array(length).map(() =>
      Math.max(-0.4, skill + random.normal() * swing),
    )
    if (rates.length === 0) return rates
    const { allTime, lastDay, daysBefore = [], copiedBy } = key.known ?? {}
    const copier = copiedBy && keys(world).get(copiedBy)
    const newest = copier
      ? [...ratesOn(world, copier).subarray(0, 30)]
      : [lastDay === undefined ? gainToday(world, key) : lastDay / 100]
    newest.push(...daysBefore.map(day => day / 100))
    rates.set(newest)
    if (allTime === undefined) return rates
    const wanted = 1 + allTime / 100
    if (rates.length === 1) return rates.fill(wanted - 1)
    // The earlier days share what is missing.
    const correction = (wanted / growthOf(rates)) ** (1 / (rates.length - newest.length))
    return rates.map((rate, ago) => (ago < newest.length ? rate : (1 + rate) * correction - 1))
  })
}

/** The days of a key until the world began, the last one first. */
export function daysOn(world: World, key: Key, length: number) {
  const random = randomFrom(`payments ${key.id}`)
  const rates = ratesOn(world, key)
  let balance = baseOf([key])
  return Array.from(rates.subarray(0, length), (rate, ago): Day => {
    const share = random.chance(0.012) ? random.between(-0.25, 0.2) : 0
    // People move round sums, and none before the first reading.
    const moved = ago < rates.length - 1 ? Number((balance * share).toPrecision(2)) : 0
    const before = (balance - moved) / (1 + rate)
    const day = { before, rate, earning: before * rate, moved, balance }
    balance = before
    return day
  })
}

const addDays = (one: Day, other: Day): Day => {
  const before = one.before + other.before
  const earning = one.earning + other.earning
  return {
    before,
    rate: before === 0 ? 0 : earning / before,
    earning,
    moved: one.moved + other.moved,
    balance: one.balance + other.balance,
  }
}

/** The days of some keys together, today first. */
const daysOf = (world: World, own: Key[] = [], length = 1000) =>
  own
    .map(key => daysOn(world, key, length))
    .reduce<Day[]>((all, days) => {
      const [longer, shorter] = all.length > days.length ? [all, days] : [days, all]
      return longer.map((day, ago) => (shorter[ago] ? addDays(day, shorter[ago]) : day))
    }, [])

export type Transfer = { amount: number; at: number }

/** What was paid into a key and out of it, in US dollars, the latest first. */
export const transfersOn = (world: World, key: Key): Transfer[] =>
  daysOf(world, accountOn(key)).flatMap(({ moved }, ago) =>
    moved === 0
      ? []
      : [{ amount: moved, at: daysAgo(world, ago + randomFrom(`${key.id} ${ago}`).next()) }],
  )

const percent = (growth: number) => round((growth - 1) * 100, 3)

const adjust = (world: World, [key]: Key[], profit: number) =>
  round(profit * (users(world).get(key!.userId)!.adjustment ?? 1), 3)

const baseOf = (own: Key[]) =>
  round(own.reduce((sum, { balance, gained }) => sum + balance - gained, 0))

/** Who has been signed in since the world began. */
export const viewers = part('viewers', () => new Set<string>())

/**
 * What results tell of the gains since the world began: those that are counted, since lists are loaded at different
 * moments, and yet stand side by side. Viewers compare their results of today with their balance, which tells all.
 */
const toldOn = (world: World, own: Key[], isOfAllTime = false) =>
  round(
    own.reduce((sum, { userId, gained, counted }) => {
      const tellsAll = viewers(world).has(userId) && !isOfAllTime
      return sum + (tellsAll ? gained : counted)
    }, 0),
  )

function resultsOf(world: World, own: Key[]): Record<Period, Result> {
  const results = {} as Record<Period, Result>
  const days = daysOf(world, own)
  const balance = baseOf(own)
  const { rate: today, before: dayBefore } = days[0] ?? { rate: 0, before: balance }
  let growth = 1
  let earning = 0
  let deposit = 0
  let withdraw = 0
  let reached = 0
  const close = (period: Period, growthBefore: number) => {
    const profit = percent(growth)
    results[period] = {
      profit,
      adjustedProfit: adjust(world, own, profit),
      earning: round(earning),
      initialBalance: round(balance - earning - deposit + withdraw),
      deposit: round(deposit),
      withdraw: round(withdraw),
      balance,
      before: days.length > 1 ? { profit: percent(growthBefore), balance: dayBefore } : undefined,
    }
  }
  for (const [ago, day] of days.entries()) {
    // The period that ended yesterday reaches one day further back.
    if (ago === lengths[reached])
      close(periods[reached++]!, (growth * (1 + day.rate)) / (1 + today))
    growth *= 1 + day.rate
    earning += day.earning
    if (day.moved > 0) deposit += day.moved
    else withdraw -= day.moved
  }
  // A trader younger than a period counts with all the days there are.
  while (reached < periods.length) close(periods[reached++]!, growth / (1 + today))
  return results
}

/** The result of one who has something at an exchange. */
function resultFrom(world: World, own: Key[], period: Period): Result {
  const result = entryOf(
    resultLists,
    own.map(key => `${key.id} ${baseOf([key])} ${daysSince(world, key.createdAt)}`).join(),
    () => resultsOf(world, own),
  )[period]
  const gained = toldOn(world, own, period === '1000')
  if (gained === 0) return result
  const profit = percent((1 + result.profit / 100) * (1 + gained / result.balance))
  return {
    ...result,
    profit,
    adjustedProfit: adjust(world, own, profit),
    earning: round(result.earning + gained),
    balance: round(result.balance + gained),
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

/** Puts the highest value first, and tells how each place has changed since the day before. */
export function placed<T extends { value: number; before?: number }>(entries: T[]) {
  const earlier = entries
    .filter(({ before }) => before !== undefined)
    .toSorted((a, b) => b.before! - a.before!)
  const placesBefore = new Map(earlier.map((entry, index) => [entry, index + 1]))
  return entries
    .toSorted((a, b) => b.value - a.value)
    .map((entry, index) => {
      const rank = index + 1
      return { ...entry, rank, rankChange: (placesBefore.get(entry) ?? rank) - rank }
    })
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
    [...accounts(world)].flatMap(([userId, account]) => {
      const user = all.get(userId)!
      const isRanked =
        baseOf(account) + toldOn(world, account) >= smallestBalance &&
        !user.isDeleted &&
        takesPlace(userId)
      if (!isRanked || (isOpenOnly && user.privacyLevel !== 1)) return []
      if (isThere && !isThere.has(user.id)) return []
      const result = resultFrom(world, account, period)
      return [{ userId: user.id, result, value: result[sort], before: result.before?.[sort] }]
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
  const days = daysOf(world, accounts(world).get(userId), from)
  const grown = (since: number) =>
    days.slice(since).reduce((growth, { rate }) => growth * (1 + rate), 1)
  const earning = days.slice(to).reduce((sum, day) => sum + day.earning, 0)
  return {
    profit: percent(grown(to)),
    before: days.length > 1 ? percent(grown(Math.max(to, 1))) : undefined,
    earning: round(earning),
  }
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
  const scores = samplePersonOf(userId)?.scores
  return scores
    ? graphOfScores(world, scores, period)
    : graphFrom(world, accounts(world).get(userId), period)
}

/** Where there are enough days, the one before the period comes first. */
const graphOfScores = (world: World, scores: number[], period: number) =>
  scores.slice(-period - 1).map((score, index, { length }) => ({
    day: dayNumber(daysAgo(world, length - 1 - index)),
    score,
    adjusted_profit: score,
    earn: score * 10,
    adjusted_pnl: score,
    balance: 1000 + score * 10,
  }))

export const graphOn = (world: World, key: Key, period: number) =>
  graphFrom(world, accountOn(key), period)

/** The same for some keys together. */
export function graphFrom(world: World, account: Key[] = [], period: number) {
  const days = daysOf(world, account, period)
  const [today] = days
  if (today && today.balance > 0) {
    const told = toldOn(world, account, period === 1000)
    today.rate = (1 + today.rate) * (1 + told / today.balance) - 1
    today.earning += toldOn(world, account)
    today.balance = account.reduce((sum, { balance }) => sum + balance, 0)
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
      adjusted_profit: adjust(world, account, score),
      earn: earning,
      adjusted_pnl: spread === 0 ? 0 : earning / spread,
      balance: day.balance,
    }
  })
}
