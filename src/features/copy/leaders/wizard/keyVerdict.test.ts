import type { LeaderJoinKey, LeadState } from '../api/leader'
import { mayLead } from '../shared/mayLead'
import { inOrderOfVerdict, reasonsNotToLead } from './keyVerdict'

const key = (id: string, exchange: string, lead_state: LeadState[]): LeaderJoinKey => ({
  id,
  exchange,
  lead_state,
  access_key: 'abcdef',
  current_balance: 0,
  blocked_until: '2026-03-09T12:00:00Z',
})

test.each([
  [[], true, []],
  [[1], true, []],
  // Only the first state decides, but each one is told.
  [[1, 6], true, ['Insufficient balance']],
  [[6, 1], false, ['Insufficient balance']],
  [[7], false, ['This API key is locked until Mar 09, 2026']],
  // A reason that the app doesn't know yet.
  [[99], false, []],
])('a key in the states %j: may lead %s', (states, may, reasons) => {
  const own = key('a', 'okx', states)
  expect(mayLead(own)).toBe(may)
  expect(reasonsNotToLead(own)).toEqual(reasons)
})

test('a key that is still being read is not called empty', () => {
  const unread = { ...key('a', 'okx', [5, 6]), unread: 'connecting' as const }
  expect(reasonsNotToLead(unread)).toEqual([
    expect.stringContaining('after 7 days'),
    expect.stringContaining('is being connected'),
  ])
})

test('keys that may lead come first, by exchange; the others keep their order', () => {
  const keys = [
    key('bybit', 'bybit', [6]),
    key('okx', 'okx', [1]),
    key('silent', 'binance', []),
    key('binance', 'binance', [1]),
  ]
  expect(inOrderOfVerdict(keys).map(({ id }) => id)).toEqual(['binance', 'okx', 'bybit', 'silent'])
})
