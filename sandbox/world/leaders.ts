import type { LanguageCode } from '../../src/i18n/languages'
import { exchanges } from './exchanges'
import { keys, type Key } from './keys'
import { graphOf, placed, resultOf, type Period } from './performance'
import { cast, samplePersonOf } from './samplePeople'
import { nameIn, users } from './users'
import { daysAgo, daySeconds, entryOf, part, round, type World } from './world'

/** A key that others may copy; it leads under its own id. */
export type Leader = {
  id: string
  userId: string
  name: string
  thumbnail: string
  /** What the leader tells those who think of copying. */
  memo: string
  /** Empty when none is known. */
  exchange: string
  copiers: number
  maxCopiers: number
  minBalance: number
  aum: number
  totalPaid: number
  pendingPay: number
  /** 0 low, 1 middle, 2 high. */
  riskLevel: number
  startedAt: number
  /** Whether the leader has a place among the others. */
  isRanked: boolean
}

/** What is special about a sample key that leads; `since` is in days. */
export type SampleLeading = Partial<Leader> & { since?: number }

const memos = [
  '',
  '',
  'Futures on the big coins. I risk 1% a trade and sit out when I see nothing.',
  'Swing trades over days, not minutes. Please copy with money that you can leave alone.',
  '비트코인과 이더리움 선물 위주로 매매합니다. 손절은 반드시 지킵니다.',
]

/** One exchange has as many leaders as a page of the ranking has rows. */
const crowded = { exchange: 'bitget', leaders: 50 }

/** Some keys of the sample people lead, and of the other traders' keys that can, every sixth. */
export const leaders = part('leaders', (world, random) => {
  const allowed = exchanges(world)
    .filter(exchange => exchange.copying)
    .map(exchange => exchange.name)
  let seats = crowded.leaders
  const canLead = (key: Key) =>
    key.mayTrade &&
    key.balance > 500 &&
    allowed.includes(key.exchange) &&
    (key.exchange === crowded.exchange ? seats > 0 : random.chance(0.16))
  const leading = [...keys(world).values()].filter(key => {
    const leads = samplePersonOf(key.userId) ? key.leads !== undefined : canLead(key)
    if (leads && key.exchange === crowded.exchange) seats -= 1
    return leads
  })
  return new Map(
    leading.map((key): [string, Leader] => {
      const user = users(world).get(key.userId)!
      const { since = random.between(8, 300), ...special } = key.leads ?? {}
      const maxCopiers = special.maxCopiers ?? random.whole(1, 5) * 10
      const copiers = special.copiers ?? random.whole(0, maxCopiers)
      return [
        key.id,
        {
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
          riskLevel: random.whole(0, 2),
          startedAt: daysAgo(world, since),
          isRanked: !cast.has(key.userId),
          ...special,
        },
      ]
    }),
  )
})

export const leadersOf = (world: World, userId: string) =>
  [...leaders(world).values()].filter(leader => leader.userId === userId)

/** Every leader, the best first. */
export const leaderRanking = (world: World, period: Period = '1000', exchange = '') =>
  placed(
    [...leaders(world).values()].flatMap(leader => {
      const result = resultOf(world, leader.userId, period)
      const isThere = exchange === '' || leader.exchange === exchange
      return result && isThere && leader.isRanked && !users(world).get(leader.userId)!.isDeleted
        ? [{ leader, value: result.profit, before: result.before.profit }]
        : []
    }),
  )

export function leaderRankRecord(
  world: World,
  { leader, rank, value }: ReturnType<typeof leaderRanking>[number],
  language: LanguageCode,
) {
  // The curve begins when the leader does: who started today has none.
  const days = Math.floor((daysAgo(world, 0) - leader.startedAt) / daySeconds)
  const curve = graphOf(world, leader.userId, Math.min(days, 30)).map(({ score }) => score)
  return {
    id: leader.id,
    rank,
    user_id: leader.userId,
    username: nameIn(language, users(world).get(leader.userId)!),
    name: leader.name,
    thumbnail: leader.thumbnail,
    score: value,
    exchanges: [leader.exchange],
    aum: leader.aum,
    risk_level: leader.riskLevel,
    simple_graph: curve.length === 0 ? undefined : curve,
  }
}

const bookmarks = part(
  'bookmarks',
  world => new Map([['1', new Set([...leaders(world).keys()].slice(0, 3))]]),
)

/** The ids of the leaders that a user marked. */
export const bookmarksOf = (world: World, userId: string) =>
  entryOf(bookmarks(world), userId, () => new Set<string>())
