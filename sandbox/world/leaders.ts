import type { LanguageCode } from '../../src/i18n/languages'
import type { Text } from '../bothLanguages'
import { keys, type Key } from './keys'
import { graphOn, placed, resultOn, type Period } from './performance'
import { samplePersonOf, takesPlace } from './samplePeople'
import { habitsOf, riskOf } from './statistics'
import { futuresMemo, swingMemo } from './texts/memos'
import { nameIn, users } from './users'
import { daysAgo, daySeconds, entryOf, part, randomFrom, round, type World } from './world'

/** A key that others may copy; it leads under its own id. */
export type Leader = {
  id: string
  userId: string
  name: string
  thumbnail: string
  /** What the leader tells those who think of copying. */
  memo: Text
  /** Empty when none is known. */
  exchange: string
  copiers: number
  maxCopiers: number
  minBalance: number
  aum: number
  totalPaid: number
  pendingPay: number
  startedAt: number
  wins: number
  losses: number
  /** Whether the leader has a place among the others. */
  isRanked: boolean
  /** Who copies it, where that is set; the others are made up to fit its figures. */
  copierRows?: SampleCopier[]
  /** The service says neither that the leader stopped nor why not. */
  cannotStop?: boolean
}

/** Somebody who copies a leader; money is in US dollars, `started` in days and `dueIn` in hours. */
export type SampleCopier = {
  keyId?: string
  name: string
  thumbnail?: string
  balance: number
  pnl: number
  started: number
  /** What the leader has had of it. */
  paid?: number
  expected?: number
  dueIn?: number
  isPending?: boolean
  /** Earlier losses that have to be made good first. */
  owed?: number
}

/** What the rows of all copiers make together. */
const figuresOf = (rows: SampleCopier[]) => {
  const sumOf = (value: (row: SampleCopier) => number | undefined) =>
    round(rows.reduce((sum, row) => sum + Math.max(0, value(row) ?? 0), 0))
  return {
    copiers: rows.length,
    aum: sumOf(({ balance }) => balance),
    totalPaid: sumOf(({ paid }) => paid),
    pendingPay: sumOf(({ expected }) => expected),
  }
}

/** What is special about a sample key that leads; its times are in days before the world began. */
export type SampleLeading = Partial<Leader> & { since?: number; stopped?: number }

const memos = ['', '', futuresMemo, swingMemo, '짧게 매매합니다. 손절은 반드시 지킵니다.']

const allLeaders = part('leaders', world => {
  const leading = [...keys(world).values()].filter(key => key.leads !== undefined)
  const isLeading = (key: Key) => key.leads?.stopped === undefined
  return {
    now: new Map(leading.filter(isLeading).map(key => [key.id, leaderWith(world, key)])),
    former: new Map(
      leading.filter(key => !isLeading(key)).map(key => [key.id, leaderWith(world, key)]),
    ),
  }
})

function leaderWith(world: World, key: Key): Leader {
  const random = randomFrom(`leader ${key.id}`)
  const user = users(world).get(key.userId)!
  const { since = random.between(8, 300), ...special } = key.leads ?? {}
  const maxCopiers = special.maxCopiers ?? random.whole(1, 5) * 10
  const copiers = special.copiers ?? Math.max(1, random.whole(0, maxCopiers))
  const { perDay, winRate } = habitsOf(key)
  const trades = Math.ceil(((daysAgo(world, 0) - key.createdAt) / daySeconds) * perDay)
  const wins = Math.round(trades * winRate)
  return {
    id: key.id,
    userId: key.userId,
    name: user.name,
    thumbnail: user.thumbnail,
    memo: random.pick(memos),
    exchange: key.exchange,
    copiers,
    maxCopiers,
    minBalance: random.pick([200, 300, 500, 1000, 2000]),
    aum: round(copiers * random.between(400, 9000)),
    totalPaid: round(copiers * random.between(10, 400)),
    pendingPay: round(copiers * random.between(0, 40)),
    startedAt: daysAgo(world, since),
    wins,
    losses: trades - wins,
    isRanked: takesPlace(key.userId),
    ...(special.copierRows && figuresOf(special.copierRows)),
    ...special,
  }
}

/** Who leads now. */
export const leaders = (world: World) => allLeaders(world).now

/** Who led once, and what their pages showed last. */
export const formerLeaders = (world: World) => allLeaders(world).former

export const leadersOf = (world: World, userId: string) =>
  [...leaders(world).values()].filter(leader => leader.userId === userId)

/** Every leader with a place, the best first. */
export const leaderRanking = (world: World, period: Period = '1000', exchange = '') =>
  placed(
    [...leaders(world).values()].flatMap(leader => {
      const result = leaderResult(world, leader, period)
      const isThere = leader.isRanked && (exchange === '' || leader.exchange === exchange)
      return result && isThere && !users(world).get(leader.userId)!.isDeleted
        ? [{ leader, value: result.profit, before: result.before?.profit }]
        : []
    }),
  )

// The key of a former leader may be gone.
export const leaderResult = (world: World, { id }: Leader, period?: Period) => {
  const key = keys(world).get(id)
  return key && resultOn(world, key, period)
}

/** One row a day since the key was connected, the oldest first. */
export const leaderGraph = (world: World, { id }: Leader, days = 1000) => {
  const key = keys(world).get(id)
  return key ? graphOn(world, key, days) : []
}

export const riskLevelOf = (world: World, leader: Leader) =>
  riskOf(leaderGraph(world, leader, 30)).level

type LeaderPlace = { leader: Leader; rank: number; value: number }

const curvePoints = 30

export function leaderRankRecord(
  world: World,
  { leader, rank, value }: LeaderPlace,
  language: LanguageCode,
  period: Period = '1000',
) {
  const days = leaderGraph(world, leader, Number(period))
  const points = Math.min(days.length, curvePoints)
  const curve = Array.from(
    { length: points },
    (_, point) => days[Math.ceil(((point + 1) * days.length) / points) - 1]!.score,
  )
  // Who started today has none.
  const hasCurve = daysAgo(world, 1) >= leader.startedAt
  return {
    id: leader.id,
    rank,
    user_id: leader.userId,
    username: nameIn(language, users(world).get(leader.userId)!),
    name: leader.name,
    thumbnail: leader.thumbnail,
    score: value,
    exchanges: exchangesOf(leader),
    copier: leader.copiers,
    max_copier: leader.maxCopiers,
    aum: leader.aum,
    risk_level: riskLevelOf(world, leader),
    simple_graph: hasCurve ? curve : undefined,
  }
}

export const exchangesOf = ({ exchange }: Leader) => (exchange === '' ? [] : [exchange])

const bookmarks = part('bookmarks', () => new Map<string, Set<string>>())

/** The ids of the leaders that a user marked. */
export const bookmarksOf = (world: World, userId: string) =>
  entryOf(bookmarks(world), userId, () => {
    const marked = samplePersonOf(userId)?.bookmarks ?? []
    return new Set(
      typeof marked === 'number' ? [...leaders(world).keys()].slice(0, marked) : marked,
    )
  })

/** The marked leaders. Who isn't ranked shows the place that would be theirs, who has stopped none. */
export function markedLeaders(world: World, userId: string): LeaderPlace[] {
  const ranked = leaderRanking(world)
  return [...bookmarksOf(world, userId)]
    .flatMap((id): LeaderPlace[] => {
      const place = ranked.find(({ leader }) => leader.id === id)
      const leader = leaders(world).get(id) ?? formerLeaders(world).get(id)
      if (place || !leader) return place ? [place] : []
      const value = leaderResult(world, leader)?.profit ?? 0
      const rank = leaders(world).has(id)
        ? ranked.filter(other => other.value > value).length + 1
        : 0
      return [{ leader, rank, value }]
    })
    .toSorted((a, b) => (a.rank || Infinity) - (b.rank || Infinity) || 0)
}
