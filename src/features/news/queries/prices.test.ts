import { act, renderHook, waitFor } from '@testing-library/react-native'
import { MINUTE } from '@/core/config/time'
import { queryClient } from '@/core/query/queryClient'
import { fakeService, httpStatus } from '@/testing/fakeService'
import { withQueries } from '@/testing/withQueries'
import { useCacheGetExchangeTokens, useExchangeTokens, usePairPrice } from './prices'

afterAll(() => queryClient.clear())

test('a price without a name is left out, and the others stay', async () => {
  fakeService({ 'GET /price/binance': () => [{ price: 2 }, { symbol: 'BTCUSDT', price: 1 }] })
  const all = renderHook(() => useExchangeTokens('binance'), withQueries)
  const most = renderHook(() => useCacheGetExchangeTokens(), withQueries)
  for (const { result } of [all, most])
    await waitFor(() => expect(result.current.data).toEqual([{ symbol: 'BTCUSDT', price: 1 }]))
})

test('a price that fails is asked for every 3 seconds all the same, also while another load fails', async () => {
  jest.useFakeTimers()
  const { sent } = fakeService({
    'GET /price/okx': () => httpStatus(500),
    'POST /pair_price': () => httpStatus(500),
  })
  const tokens = renderHook(() => useExchangeTokens('okx'), withQueries)
  const price = renderHook(() => usePairPrice('binance', 'BTCUSDT'), withQueries)
  await act(() => jest.advanceTimersByTimeAsync(MINUTE))
  expect(sent('POST /pair_price').length).toBeGreaterThan(18)
  tokens.unmount()
  price.unmount()
  jest.useRealTimers()
})
