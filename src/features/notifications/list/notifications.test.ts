import { act, renderHook, waitFor } from '@testing-library/react-native'
import { DEFAULT_CURRENCY } from '@/core/display/currency'
import { queryClient } from '@/core/query/queryClient'
import { setCurrentUser } from '@/core/session/currentUser'
import { setMessageLanguage } from '@/i18n/getMessage'
import { fakeService } from '@/testing/fakeService'
import { ann } from '@/testing/people'
import { withQueries } from '@/testing/withQueries'
import type { NotificationRecord } from '../api/notifications'
import { useNotifications } from '../queries/notifications'
import { notificationRows } from './notificationRows'
import { notificationText } from './notificationText'

// What the cache holds for some minutes would hold up the test runner as well.
afterAll(() => queryClient.clear())

const midnight = new Date().setHours(0, 0, 0, 0) / 1000
const at = (created_at: number, _id?: string): NotificationRecord => ({
  _id,
  type: 'follow',
  created_at,
  is_read: true,
})

test.each([
  ['none', [], []],
  ['today from midnight on', [at(midnight + 5, 'a'), at(midnight, 'b')], ['new first', 'a', 'b']],
  ['only earlier ones', [at(midnight - 1, 'a')], ['earlier first', 'a']],
  [
    'both, in the order of the service',
    [at(midnight, 'a'), at(midnight - 1, 'b'), at(midnight + 9, 'c')],
    ['new first', 'a', 'earlier', 'b', 'c'],
  ],
])('the list has its heads: %s', (_what, all, rows) =>
  expect(
    notificationRows(all, midnight * 1000).map(row =>
      'isFirst' in row ? `${row.id}${row.isFirst ? ' first' : ''}` : row.id,
    ),
  ).toEqual(rows),
)

test.each([
  [
    'portfolio.loss',
    { balance: 100, earning: -0.009, score: -0.009 },
    'Unchanged <tag bold=true>$0.00 (0.00%)<',
  ],
  ['portfolio.loss', { balance: 100, earning: -5, score: -5 }, 'Down <tag bold=true>$5.00</tag>'],
  ['portfolio.gain', { balance: 100, earning: 5, score: 5.26 }, '(+5.26%)'],
  ['alert.price', { symbol: 'BTC', price: '67000', exchange: 'okx' }, '$67,000.00'],
  ['deposit', { amount: 1.2e-7, symbol: 'BTC' }, '0.00000012 BTC'],
  ['copy.loss', { pnl_rate: -1.3666666665150002, leader_name: 'Ann' }, '>-1.37%<'],
  ['stop.loss', { pnl_rate: '-10', leader_name: 'Ann' }, ' -10%<'],
  ['invoice.reminder.new', { count: '3' }, '3 unpaid invoices'],
  ['from.next.year', { name: 'x' }, ''],
])('%s says what its data holds', (type, data, text) =>
  expect(notificationText({ type, data }, DEFAULT_CURRENCY)).toContain(text),
)

test('an alarm names its price in the currency and with the digits that it was set in', () => {
  const price_decimals = { small: 2, default: 0 }
  const won = { ...DEFAULT_CURRENCY, symbol: 'KRW', unicode: '₩', value: 0.001, price_decimals }
  const data = { symbol: 'XRP', price: 1.2345, action: 'above', exchange: 'upbit' }
  expect(notificationText({ type: 'alert.price', data }, won)).toContain('₩1,234.5 ')
  // That of an order reads as in the history.
  expect(notificationText({ type: 'orders', data }, won)).toContain('₩1,235 ')
})

test('the direction of a price is told in the language of the app', () => {
  setMessageLanguage('ko')
  const data = { symbol: 'BTC', price: '67000', action: 'above', exchange: 'okx' }
  expect(notificationText({ type: 'alert.price', data }, DEFAULT_CURRENCY)).toMatch(/이상$/)
  setMessageLanguage('en')
})

test('a notification that comes while the list is read makes no other stand there twice', async () => {
  const all = Array.from({ length: 40 }, (_, place) => at(midnight, String(place)))
  const { sent } = fakeService({
    'GET /notification': ({ query }) => {
      const from = Number(new URLSearchParams(query).get('s'))
      return all.slice(from, from + 35)
    },
  })
  setCurrentUser(ann)
  const sameRows = (rows: NotificationRecord[]) => rows
  const { result } = renderHook(() => useNotifications(sameRows), withQueries)
  await waitFor(() => expect(result.current.data).toHaveLength(35))
  all.unshift(at(midnight, 'new'))
  await act(async () => result.current.loadNextPage())
  await waitFor(() => expect(result.current.data).toHaveLength(40))
  await act(async () => result.current.loadNextPage())
  const pages = () => sent('GET /notification')
  await waitFor(() => expect(pages()).toHaveLength(3))
  // What was received counts, not what is shown.
  expect(pages().at(-1)!.query).toContain('s=41')
})
