import { nextLeaguesCursor } from './nextLeaguesCursor'

test.each([
  [[], 0, undefined],
  [[{ end_at: 0 }, {}], 0, undefined],
  [[{ end_at: 300 }, { end_at: 200 }, { end_at: 0 }], 0, 200],
  [[{ end_at: 200 }], 300, 200],
  [[{ end_at: 300 }], 300, undefined],
])('after the page %j of the cursor %d comes %s', (page, cursor, next) =>
  expect(nextLeaguesCursor(page, cursor)).toBe(next),
)
