import type { Figure } from '@/core/display/decimals'
import { pointsToClaim } from './missions'

const mission = (id: number, amount: Figure, mission_data?: unknown, can_receive = true) => ({
  id,
  amount,
  eligibility: { can_receive, mission_data },
})
const checkIn = (status: number) =>
  mission(1, 5, [
    { is_today: false, status: 2, point: 70 },
    { is_today: true, status, point: 10 },
  ])

test.each([
  ['today can be collected, beside another mission', [checkIn(2), mission(5, 20)], 30],
  ['points are written as text', [checkIn(2), mission(5, '20')], 30],
  ['today has been collected', [checkIn(1)], 0],
  ['each like that is left counts', [mission(27, 5, { total: 10, count: 3 })], 35],
  ['nothing has been liked yet', [mission(27, 5, { total: 10 })], 50],
  ['a mission that is new to the app gives its amount', [mission(99, 7)], 7],
  ['a mission that gives nothing now', [mission(5, 20, undefined, false)], 0],
  ['a mission comes without its details', [mission(1, 5), mission(27, 5)], 0],
  ['the points have not been loaded', undefined, 0],
])('points to collect when %s', (_when, missions, points) =>
  expect(pointsToClaim(missions)).toBe(points),
)
