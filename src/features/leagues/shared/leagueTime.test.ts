import { setMessageLanguage } from '@/i18n/getMessage'
import {
  getLeagueStatus,
  isJoinableFromBanner,
  isJoinableFromRow,
  isParticipating,
  renderLeagueTime,
} from './leagueTime'

const NOW = 1_700_000_000
const DAY = 86_400

beforeEach(() => {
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

test.each([
  ['left', -1, DAY + 1, '1 day left'],
  ['left', -1, DAY, '24 hours left'],
  ['left', -1, 2 * 3600 - 1, '1 hour left'],
  ['left', -1, 3600, 'Ending soon'],
  ['to', 3600, 9 * DAY, 'Starting soon'],
  ['to', 1.9 * DAY, 9 * DAY, 'in 1 day'],
] as const)('%s with the start in %d s and the end in %d s reads %s', (kind, start, end, text) =>
  expect(renderLeagueTime(kind, NOW + start, NOW + end)).toBe(text),
)

const open = {
  can_join: true,
  is_joined: false,
  register_by: NOW + 1,
  end_at: NOW + 1,
  my_league_rank: 4,
}

test.each([
  [{}, 'join', 'join'],
  [{ can_join: false }, '', ''],
  [{ is_joined: true }, 'joined', ''],
  [{ end_at: NOW, register_by: 0 }, '', ''],
  [{ end_at: NOW - 1 }, '', ''],
  // Without a deadline only the banner offers it.
  [{ register_by: 0, my_league_rank: 0 }, 'join', ''],
  // After it, only the row of somebody without a place does.
  [{ register_by: NOW - 1 }, '', ''],
  [{ register_by: NOW - 1, my_league_rank: 0 }, '', 'join'],
  [{ register_by: NOW - 1, is_joined: true }, '', ''],
])('of a league with %j the banner says "%s", the own row "%s"', (change, banner, row) => {
  const league = { ...open, ...change }
  const isJoined = isParticipating(league) && 'joined'
  expect((isJoinableFromBanner(league) && 'join') || isJoined || '').toBe(banner)
  expect(isJoinableFromRow(league) ? 'join' : '').toBe(row)
})
