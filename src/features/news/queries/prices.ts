import { queryOptions } from '@tanstack/react-query'
import { SECOND } from '@/core/config/time'
import { ApiFailure, dataOr, quietDataOrThrow } from '@/core/http/results'
import { QueryCacheKeys } from '@/core/query/QueryCacheKeys'
import { useLoad } from '@/core/query/useLoad'
import { apiGetExchangeTokens, apiGetPairPrice } from '../api/prices'

const SHOWN = 10

/** The tokens that are traded most, at the exchange where most is traded. */
export const useCacheGetExchangeTokens = () =>
  useLoad(
    queryOptions({
      queryKey: QueryCacheKeys.news.getCoinPrices(),
      async queryFn() {
        const tokens = await dataOr(apiGetExchangeTokens('binance'), [])
        return [...tokens].sort((a, b) => b.volume_24 - a.volume_24).slice(0, SHOWN)
      },
      staleTime: 10 * SECOND,
      gcTime: Infinity,
    }),
  )

/** All tokens of an exchange, as the service lists them. Nobody keeps prices that aren't in view. */
export const useExchangeTokens = (exchange?: string) =>
  useLoad(
    queryOptions({
      queryKey: ['exchangeTokens', exchange],
      // The table says itself what is refused.
      queryFn: async () => (await quietDataOrThrow(apiGetExchangeTokens(exchange!))) ?? [],
      enabled: Boolean(exchange),
      gcTime: 0,
    }),
  )

/** What a pair costs now, in US dollars. */
export const usePairPrice = (exchange?: string, pair?: string) =>
  useLoad(
    queryOptions({
      queryKey: ['pairPrice', exchange, pair],
      async queryFn() {
        const price = await quietDataOrThrow(apiGetPairPrice(exchange!, pair!))
        // Nothing that is traded costs nothing.
        if (!Number(price)) throw new ApiFailure()
        return Number(price)
      },
      enabled: Boolean(exchange && pair),
      refetchInterval: 3 * SECOND,
      retry: false,
      // The next opening would begin with an old price.
      gcTime: 0,
    }),
  )
