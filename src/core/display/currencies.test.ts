import { act, renderHook, waitFor } from '@testing-library/react-native'
import { queryClient } from '@/core/query/queryClient'
import { StorageKeys } from '@/core/storage/storageKeys'
import { kvGetObj, kvRemove, kvSetObj } from '@/core/storage/store'
import { fakeService } from '@/testing/fakeService'
import { withQueries } from '@/testing/withQueries'
import { useAllCurrencies, useCurrency, useCurrencyUpdate } from './currencies'
import { DEFAULT_CURRENCY, type CurrencyRecord } from './currency'

const won: CurrencyRecord = { ...DEFAULT_CURRENCY, symbol: 'KRW', value: 0.001 }
const yen: CurrencyRecord = { ...DEFAULT_CURRENCY, symbol: 'JPY', value: 0.01 }
const stored = () => kvGetObj<CurrencyRecord>(StorageKeys.Currency)
const isQuiet = () => waitFor(() => expect(queryClient.isFetching()).toBe(0))

beforeEach(() => {
  queryClient.clear()
  kvRemove(StorageKeys.Currency)
})
afterAll(() => queryClient.clear())

test('without a choice amounts are in US dollars, and that is kept', () => {
  const seen: string[] = []
  renderHook(() => seen.push(useCurrency().displayCurrency))
  expect(seen).toEqual(['', 'USD'])
  expect(stored()).toEqual(DEFAULT_CURRENCY)
})

test.each([
  ['a new rate', { ...won, value: 0.0007 }, 0.0007],
  ['a list with one entry', [{ ...won, value: 0.0007 }], 0.0007],
  ['a record without decimals', { symbol: 'KRW', value: 0.0007 }, 0.001],
  ['a record with half of its decimals', { ...won, value: 0.0007, price_decimals: {} }, 0.001],
  ['a worthless currency', { ...won, value: 0 }, 0.001],
  ['nothing', null, 0.001],
])('%s from the service', async (_, answer, value) => {
  kvSetObj(StorageKeys.Currency, won)
  fakeService({ 'GET /currency/KRW': () => answer })
  renderHook(useCurrencyUpdate, withQueries)
  await isQuiet()
  expect(stored()).toMatchObject({ symbol: 'KRW', value })
})

test('a late rate of the former currency leaves the new choice alone', async () => {
  kvSetObj(StorageKeys.Currency, won)
  let answerWon: (rate: CurrencyRecord) => void = () => {}
  fakeService({
    'GET /currency/KRW': () => new Promise<CurrencyRecord>(resolve => (answerWon = resolve)),
    'GET /currency/JPY': () => yen,
  })
  renderHook(useCurrencyUpdate, withQueries)
  act(() => kvSetObj(StorageKeys.Currency, yen))
  await act(async () => answerWon({ ...won, value: 0.0007 }))
  await isQuiet()
  expect(stored()).toEqual(yen)
})

test('only whole currencies are offered', async () => {
  fakeService({ 'GET /currency/all': () => [won, { ...yen, symbol: undefined }, yen] })
  const { result } = renderHook(useAllCurrencies, withQueries)
  await waitFor(() => expect(result.current.currencies).toEqual([won, yen]))
})
