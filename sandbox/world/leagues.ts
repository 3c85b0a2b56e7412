import type { LanguageCode } from '../../src/i18n/languages'
import { exchanges } from './exchanges'
import { keysOf, type Key } from './keys'
import { joiningSamples, leaguePlans } from './leaguePlans'
import { placed, ranking, resultBetween } from './performance'
import { isDrawn } from './samplePeople'
import { users, type User } from './users'
import { daysAgo, daySeconds, derived, entryOf, now, part, randomFrom, type World } from './world'

/** What a league says to whoever wants to join, whatever they bring. */
type FixedAnswer = { status: number; text?: string } | { http: number }

export type League = {
  id: string
  name: Record<LanguageCode, string>
  /** The one exchange whose keys take part. */
  exchange?: string
  /** In US dollars; 0 for none. */
  minBalance: number
  /** Left out where there is none. */
  prize?: string
  /** In seconds; an end or a deadline of 0 is none. */
  startAt: number
  endAt: number
  registerBy: number
  isActive: boolean
  canJoin: boolean
  hasBanner: boolean
  hasIcon: boolean
  members: Set<string>
  /** Who lost the place with the key that it was taken with. */
  removed: Set<string>
  answer?: FixedAnswer
}

/** Those take part who have a place in the ranking and a key of the league's exchange. */
export const leagues = part('leagues', world => {
  const at = (days?: number) => (days ? daysAgo(world, -days) : 0)
  const all = leaguePlans.map((plan): League => {
    const { en, ko, start, end, register, share = 0, joined = [], ...league } = plan
    const registerBy = at(register)
    const wasThere = (userId: string) =>
      registerBy === 0 || users(world).get(userId)!.createdAt < registerBy
    const members = ranking(world, { exchange: plan.exchange })
      .map(({ userId }) => userId)
      .filter(userId => isDrawn(userId) && !joiningSamples.includes(userId))
      // Drawn for each of them: whoever has a place more or less changes nobody else's.
      .filter(userId => randomFrom(`${userId} ${plan.id}`).chance(share) && wasThere(userId))
    return {
      minBalance: 0,
      prize: '$1,000',
      isActive: true,
      canJoin: true,
      hasBanner: false,
      hasIcon: true,
      ...league,
      name: { en, ko },
      startAt: at(start),
      endAt: at(end),
      registerBy,
      members: new Set([...joined, ...members]),
      removed: new Set(),
    }
  })
  return new Map(all.map(league => [league.id, league]))
})

const pageLength = 20

/** A page of the leagues that end before a moment, the latest end first; the first page starts with the endless. */
export function leaguePage(world: World, endBefore: number) {
  const order = ({ endAt }: League) => endAt || Infinity
  return [...leagues(world).values()]
    .filter(({ endAt }) => endBefore === 0 || (endAt !== 0 && endAt < endBefore))
    .toSorted((a, b) => order(b) - order(a) || 0)
    .slice(0, pageLength)
}

const standingsNow = derived(() => new Map<string, ReturnType<typeof rankMembers>>())

/** Who takes part, by the profit since the start; before the start nobody has a place. */
export const standingsOf = (world: World, league: League) =>
  entryOf(standingsNow(world), league.id, () => rankMembers(world, league))

function rankMembers(world: World, league: League) {
  const daysTo = (moment: number) =>
    Math.max(0, Math.round((daysAgo(world, 0) - moment) / daySeconds))
  const hasStarted = league.startAt <= now()
  const [from, to] = [daysTo(league.startAt), league.endAt ? daysTo(league.endAt) : 0]
  const results = [...league.members].map(userId => {
    const { profit, before, earning } = hasStarted
      ? resultBetween(world, userId, from, to)
      : { profit: 0, before: 0, earning: 0 }
    return { userId, value: profit, before, earning }
  })
  const standings = placed(results)
  return hasStarted ? standings : standings.map(row => ({ ...row, rank: 0, rankChange: 0 }))
}

const takesPart = (league: League, key: Key) =>
  key.isActive && (!league.exchange || key.exchange === league.exchange)

/** Adds the user to the league, or tells why not. */
export function join(world: World, league: League, user: User): FixedAnswer | undefined {
  if (league.members.has(user.id)) return undefined
  if (league.answer) return league.answer
  const hasEnded = league.endAt !== 0 && league.endAt <= now()
  const isClosed = league.registerBy !== 0 && league.registerBy < now()
  if (hasEnded || isClosed) return { status: 5040 }
  if (league.removed.has(user.id)) return { status: 5042 }
  const keys = keysOf(world, user.id).filter(key => takesPart(league, key))
  if (keys.length === 0) return { status: 5039 }
  if (keys.reduce((sum, key) => sum + key.balance, 0) < league.minBalance) return { status: 5041 }
  if (!league.canJoin) return { status: 5028 }
  league.members.add(user.id)
  return undefined
}

/** The running leagues in which a user has a place only through this key. */
export const leaguesThrough = (world: World, key: Key) =>
  [...leagues(world).values()].filter(
    league =>
      league.members.has(key.userId) &&
      (league.endAt === 0 || league.endAt > now()) &&
      takesPart(league, key) &&
      !keysOf(world, key.userId).some(other => other.id !== key.id && takesPart(league, other)),
  )

/** What stands for the least balance where a league asks for none. */
const free = { en: 'None', ko: '없음' }

export function leagueRecord(world: World, league: League, language: LanguageCode, user?: User) {
  const isJoined = user !== undefined && league.members.has(user.id)
  const own = isJoined && standingsOf(world, league).find(({ userId }) => userId === user.id)
  const { id, minBalance } = league
  return {
    id,
    name: league.name[language],
    icon: league.hasIcon ? `${world.origin}/images/leagues/${id}.svg` : '',
    start_at: league.startAt,
    end_at: league.endAt,
    register_by: league.registerBy,
    is_active: league.isActive,
    can_join: league.canJoin,
    is_joined: isJoined,
    my_league_rank: own ? own.rank : 0,
    my_league_score: own ? own.value : 0,
    filter: {
      exchange: league.exchange,
      min_balance: minBalance ? `$${minBalance.toLocaleString('en')}` : free[language],
    },
    meta: { banner_mobile: league.hasBanner ? `${world.origin}/images/banners/${id}.svg` : '' },
    prize_pool: league.prize,
    members_count: league.members.size,
    start_url: `${world.origin}/web/${language}/league/${id}`,
    rank: leaguePlans.findIndex(plan => plan.id === id) + 1,
  }
}

/** The name that the refusal of a missing key tells. */
export const exchangeNameOf = (world: World, { exchange }: League) =>
  exchanges(world).find(({ name }) => name === exchange)?.displayName ?? ''
