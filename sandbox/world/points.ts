import { keysOf } from './keys'
import type { User } from './users'
import { entryOf, part, type World } from './world'

const points = part('points', () => new Map([['1', 1250]]))

const pointsOf = (world: World, userId: string) => entryOf(points(world), userId, () => 100)

export const earnPoints = (world: World, userId: string, amount: number) =>
  points(world).set(userId, pointsOf(world, userId) + amount)

// Each mission's id and what it gives, in points.
const missions: [id: number, amount: number][] = [
  [1, 10],
  [2, 100],
  [3, 50],
  [4, 50],
  [5, 300],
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
  [26, 20],
  [27, 2],
]

/** The points of a user and what they can still be earned with. */
export function pointRecord(world: World, user: User) {
  const hasKey = keysOf(world, user.id).length > 0
  // Seven days in a row, of which the third is today.
  const days = Array.from({ length: 7 }, (_, index) => ({
    is_today: index === 2,
    status: index < 2 ? 1 : index === 2 ? 2 : 0,
    point: (index + 1) * 10,
  }))
  const details: Record<number, unknown> = {
    1: days,
    11: { claimed_users: user.id === '1' ? 2 : 0 },
    27: { total: 10, count: 4 },
  }
  return {
    current_point: pointsOf(world, user.id),
    missions: missions.map(([id, amount]) => ({
      id,
      amount,
      eligibility: { can_receive: id === 1 || (id === 5 && hasKey), mission_data: details[id] },
    })),
  }
}
