/*
 * Checks what a key has earned and its rate, each case giving total value, assets, earnings and
 * percent.
 */
import type { ProfileAsset } from '@/core/profiles/profile'
import { keyEarningsOf } from './keyEarnings'

const held = (pnl: number) => ({ pnl, is_margin: false }) as ProfileAsset
const margin = (pnl: number) => ({ pnl, is_margin: true }) as ProfileAsset

// In the first case only the 10 held are part of the total: 110 - 10 = 100 was put in, and 15 of
// that is 15 %.
test.each([
  [110, [held(10), margin(5)], 15, 15],
  [0.4, [held(0.1), held(0.2)], 0.3, 300],
  [110, [], 0, 0],
  [110, undefined, 0, 0],
  // All is lost.
  [0, [held(-500)], -500, 0],
  // More was taken out than had been put in.
  [100, [held(150)], 150, undefined],
  [100, [held(100)], 100, undefined],
])('a key worth %p with %j has earned %p, %p %%', (total_value, assets, earnings, rate) =>
  expect(keyEarningsOf({ total_value, assets })).toEqual({ earnings, rate }),
)
