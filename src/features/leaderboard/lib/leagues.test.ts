/*
 * Tests the rules for league times and paging at their limits: where a status changes, how a time
 * is worded, when joining is offered and which cursor follows a page. The league times are in
 * seconds around NOW, where the fake clock stands.
 */
import { setMessageLanguage } from '@/i18n/getMessage'
import { getLeagueStatus, isJoinableFromRow, renderLeagueTime } from './leagueTime'
import { nextLeaguesCursor } from './nextLeaguesCursor'

const NOW = 1_700_000_000
const DAY = 86_400

beforeEach(() => {
  // The clock takes milliseconds. The extra 900 puts it late in the second NOW, so rounding up to
  // NOW + 1 would turn the league that is "soon" into a live one.
  jest.useFakeTimers({ now: NOW * 1000 + 900 })
  setMessageLanguage('en')
})
afterEach(() => jest.useRealTimers())

test.each([
  [0, NOW + 1, undefined],
  [NOW + 1, NOW + 2, 'soon'],
  [NOW, NOW + 1, 'live'],
  [NOW - 1, NOW, 'ended'],
])('a league from %d to %d is %s', (start, end, status) =>
  expect(getLeagueStatus(start, end)).toBe(status),
)

// One second more than a day counts in days, while exactly 86,400 s reads as 24 hours. 7,199 s is
// rounded down to 1 hour.
test.each([
  ['left', -1, DAY + 1, '1 day left'],
  ['left', -1, DAY, '24 hours left'],
  ['left', -1, 2 * 3600 - 1, '1 hour left'],
  ['left', -1, 3600, 'Ending soon'],
  ['to', 3600, 9 * DAY, 'Starting soon'],
  ['to', 1.9 * DAY, 9 * DAY, 'in tomorrow'],
] as const)('%s with the start in %d s and the end in %d s reads %s', (kind, start, end, text) =>
  expect(renderLeagueTime(kind, NOW + start, NOW + end)).toBe(text),
)

/**
 * This one is offered, with both deadlines exactly at NOW still in time. In the cases below a rank
 * of 0 lifts a register_by that has passed, but not one of 0.
 */
const joinable = {
  can_join: true,
  is_joined: false,
  register_by: NOW,
  end_at: NOW,
  my_league_rank: 4,
}

test.each([
  [{}, true],
  [{ can_join: false }, false],
  [{ is_joined: true }, false],
  [{ end_at: NOW - 1 }, false],
  [{ register_by: 0, my_league_rank: 0 }, false],
  [{ register_by: NOW - 1 }, false],
  [{ register_by: NOW - 1, my_league_rank: 0 }, true],
])('a league with %j is offered to join: %s', (change, isOffered) =>
  expect(isJoinableFromRow({ ...joinable, ...change })).toBe(isOffered),
)

// An end_at that is 0 or absent is passed over. A page that would lead from 300 to 300 again ends
// the paging, while a cursor of 0 sets no such limit.
test.each([
  [[], 0, undefined],
  [[{ end_at: 0 }, {}], 0, undefined],
  [[{ end_at: 300 }, { end_at: 200 }, { end_at: 0 }], 0, 200],
  [[{ end_at: 200 }], 300, 200],
  [[{ end_at: 300 }], 300, undefined],
])('after the page %j of the cursor %d comes %s', (page, cursor, next) =>
  expect(nextLeaguesCursor(page, cursor)).toBe(next),
)
