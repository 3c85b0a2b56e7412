import { renderHook, waitFor } from '@testing-library/react-native'
import { queryClient } from '@/core/query/queryClient'
import { fakeService } from '@/testing/fakeService'
import { withQueries } from '@/testing/withQueries'
import { useCacheGetExchangeTokens, useExchangeTokens } from './prices'

afterAll(() => queryClient.clear())

test('a price without a name is left out, and the others stay', async () => {
  fakeService({ 'GET /price/binance': () => [{ price: 2 }, { symbol: 'BTCUSDT', price: 1 }] })
  const all = renderHook(() => useExchangeTokens('binance'), withQueries)
  const most = renderHook(() => useCacheGetExchangeTokens(), withQueries)
  for (const { result } of [all, most])
    await waitFor(() => expect(result.current.data).toEqual([{ symbol: 'BTCUSDT', price: 1 }]))
})
