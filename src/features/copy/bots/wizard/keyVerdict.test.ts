import { IPStatus } from '@/core/exchanges/apiKeys'
import { isFixedIpNext, isFull, reasonsNotToCopy } from './keyVerdict'

const leader = {
  id: 'l',
  name: 'Orca',
  exchanges: ['binance', 'okex'],
  min_balance: 200,
  copiers: 4,
  max_copiers: 5,
}
const key = {
  id: 'k',
  name: '',
  access_key: 'abc',
  exchange: 'binance',
  current_balance: 200,
  total_balance: 200,
  trade_permission: true,
  is_copier: false,
  is_leader: false,
  is_autobot: false,
  ip_status: IPStatus.NOT_SET,
  pro_ip_status: IPStatus.SET,
}
const noFixedIp = { pro_ip_status: undefined }

test.each([
  ['enough, to the cent', {}, undefined, false],
  ['elsewhere, whatever else holds', { exchange: 'okex', is_copier: true }, 'exchange', false],
  [
    'enough, written as text',
    { current_balance: '4000.00', total_balance: '4000.00' },
    undefined,
    false,
  ],
  ['too poor', { current_balance: 100, total_balance: 150 }, 'enoughBalance', false],
  [
    'money that nobody has seen yet',
    { current_balance: 0, total_balance: 0, unread: 'connecting' },
    'connecting',
    false,
  ],
  ['money in another wallet', { current_balance: 150 }, 'shouldMoveMoneyToFuture', false],
  [
    'no permission nor money here',
    { trade_permission: false, current_balance: 0 },
    'noPermission',
    false,
  ],
  ['only the fixed addresses missing', noFixedIp, 'updateProIP', true],
  ['a leading key without them', { ...noFixedIp, is_leader: true }, 'isLeader', true],
  ['no permission either', { ...noFixedIp, trade_permission: false }, 'noPermission', false],
] as const)('a key with %s', (_, changes, reason, isIpNext) => {
  const reasons = reasonsNotToCopy({ ...key, ...changes }, leader, true)
  expect(reasons[0]).toBe(reason)
  expect(isFixedIpNext(reasons)).toBe(isIpNext)
})

test('fixed addresses count only where the exchange asks for them', () => {
  expect(reasonsNotToCopy({ ...key, ...noFixedIp }, leader)).toEqual([])
})

test.each([
  [5, 5, true],
  [4, 5, false],
  // Such a leader isn't called full, but no key will do.
  [0, 0, false],
])('a leader with %p of %p seats taken is full: %p', (copiers, max_copiers, full) => {
  const seats = { ...leader, copiers, max_copiers }
  expect(isFull(seats)).toBe(full)
  expect(reasonsNotToCopy(key, seats).includes('copierSheet')).toBe(copiers >= max_copiers)
})
