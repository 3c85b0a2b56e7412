import { keysOf } from './keys'
import { polarTrader } from './samplePeople'
import type { User } from './users'
import { dayNumber, entryOf, now, part, type World } from './world'

const points = part('points', () => new Map([[polarTrader, 1250]]))

const pointsOf = (world: World, userId: string) => entryOf(points(world), userId, () => 100)

const earnPoints = (world: World, userId: string, amount: number) =>
  points(world).set(userId, pointsOf(world, userId) + amount)

/** What the timeline gives, in points, and how often on one day. */
const timelineRewards = {
  post: { amount: 5, perDay: 1 },
  like: { amount: 1, perDay: 5 },
}

const rewards = part('rewards of the timeline', () => new Map<string, Set<string>>())

/** The posts for which somebody has been rewarded today. */
const rewardedToday = (world: World, userId: string, what: keyof typeof timelineRewards) =>
  entryOf(rewards(world), `${userId} ${what} ${dayNumber(now())}`, () => new Set<string>())

/** What an answer tells of the points for a post or a like. A like that is taken back and given again earns once. */
export function rewardFor(
  world: World,
  userId: string,
  what: keyof typeof timelineRewards,
  postId: string,
) {
  const { amount, perDay } = timelineRewards[what]
  const rewarded = rewardedToday(world, userId, what)
  if (rewarded.has(postId) || rewarded.size >= perDay) return {}
  rewarded.add(postId)
  earnPoints(world, userId, amount)
  return { point: amount }
}

const pointsForExchange = 300

/** What has been collected by whom; today's points are there anew each day. */
const collected = part('collected points', () => new Set<string>())
const markOfToday = (userId: string) => `${userId} on ${dayNumber(now())}`
const markOfExchange = (userId: string) => `${userId} for an exchange`

/** What waits for a user to collect it. */
export function waitingPoints(world: World, { id }: User) {
  const has = (mark: string) => collected(world).has(mark)
  return {
    today: has(markOfToday(id)) ? 0 : 30,
    forExchange: keysOf(world, id).length === 0 || has(markOfExchange(id)) ? 0 : pointsForExchange,
  }
}

export function collectPoints(world: World, user: User) {
  const { today, forExchange } = waitingPoints(world, user)
  earnPoints(world, user.id, today + forExchange)
  collected(world).add(markOfToday(user.id))
  if (forExchange) collected(world).add(markOfExchange(user.id))
}

// Each mission's id and what it gives, in points.
export const missions: [id: number, amount: number][] = [
  [1, 10],
  [2, 100],
  [3, 50],
  [4, 50],
  [5, pointsForExchange],
  [6, 500],
  [7, 100],
  [8, 100],
  [9, 200],
  [10, 50],
  [11, 20],
  [12, 500],
  [13, 30],
  [15, 100],
  [16, 300],
  [17, 600],
  [18, 1200],
  [19, 500],
  [20, 1000],
  [21, 3000],
  [26, timelineRewards.post.amount],
  [27, timelineRewards.like.amount],
]

/** The points of a user and what they can still be earned with. */
export function pointRecord(world: World, user: User) {
  const waiting = waitingPoints(world, user)
  // Seven days in a row, of which the third is today.
  const days = Array.from({ length: 7 }, (_, index) => ({
    is_today: index === 2,
    status: index < 2 ? 1 : index > 2 ? 0 : waiting.today ? 2 : 1,
    point: (index + 1) * 10,
  }))
  const details: Record<number, unknown> = {
    1: days,
    11: { claimed_users: user.id === polarTrader ? 2 : 0 },
    27: { total: timelineRewards.like.perDay, count: rewardedToday(world, user.id, 'like').size },
  }
  return {
    current_point: pointsOf(world, user.id),
    missions: missions.map(([id, amount]) => ({
      id,
      amount,
      eligibility: {
        can_receive: id === 1 || (id === 5 && waiting.forExchange > 0),
        mission_data: details[id],
      },
    })),
  }
}
