import { IPStatus, KeyPermission, type ApiKeyRecord } from '@/core/exchanges/apiKeys'
import { getApiWarningCount, getUpbitExpireIn3Months } from './keyWarnings'

const DAY = 86_400
const inDays = (days: number) => Date.now() / 1000 + days * DAY

test.each([
  ['nothing known', {}, false],
  ['made 274 days ago', { expire_at: 0, created_at: inDays(-274) }, false],
  ['made 276 days ago', { expire_at: 0, created_at: inDays(-276) }, true],
  ['ends in 91 days', { expire_at: inDays(91), created_at: inDays(-300) }, false],
  ['ends in 89 days', { expire_at: inDays(89), created_at: 0 }, true],
  ['has ended', { expire_at: inDays(-1), created_at: 0 }, true],
])('an Upbit key: %s', (_, times, isDue) => expect(getUpbitExpireIn3Months(times)).toBe(isDue))

const key = (change: Partial<ApiKeyRecord> = {}): ApiKeyRecord => ({
  key_id: 'k1',
  exchange: 'bybit',
  name: '',
  api_key: 'abc',
  is_active: true,
  is_first_time: false,
  permission: KeyPermission.Order,
  ip_status: IPStatus.SET,
  pro_ip_status: IPStatus.SET,
  expire_at: 0,
  created_at: 0,
  ...change,
})
const { NOT_SET } = IPStatus
const missing_permissions = ['Read']

test.each<[string, ApiKeyRecord[] | undefined, number]>([
  ['no list', undefined, 0],
  ['a good key', [key()], 0],
  ['one in error', [key({ is_active: false, pro_ip_status: NOT_SET })], 1],
  ['two faults of one key', [key({ exchange: 'upbit', expire_at: 1, missing_permissions })], 1],
  ['fixed addresses missing twice', [1, 2].map(() => key({ pro_ip_status: NOT_SET })), 1],
  [
    'Binance without any address',
    [key({ exchange: 'binance', ip_status: NOT_SET, pro_ip_status: NOT_SET })],
    2,
  ],
  ['Binance with the fixed ones', [key({ exchange: 'binance', ip_status: NOT_SET })], 0],
  [
    'Binance where those are unknown',
    [key({ exchange: 'binance', ip_status: NOT_SET, pro_ip_status: undefined })],
    1,
  ],
])('%s', (_, keys, count) => {
  expect(getApiWarningCount({ id: '1', keys })).toBe(count)
  expect(getApiWarningCount({ id: '', keys })).toBe(0)
})
