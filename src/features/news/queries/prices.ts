import { queryOptions, useQuery } from '@tanstack/react-query'
import { SECOND } from '@/core/config/time'
import { ApiFailure, dataOr, quietDataOrThrow } from '@/core/http/results'
import { QueryCacheKeys } from '@/core/query/QueryCacheKeys'
import { useLoad, useLoadOf, type Load } from '@/core/query/useLoad'
import { apiGetExchangeTokens, apiGetPairPrice, type CoinPriceRecord } from '../api/prices'

const SHOWN = 10

/** Nobody knows what a price without a name is of. */
const isNamed = ({ symbol }: CoinPriceRecord) => Boolean(symbol)

/** The tokens that are traded most, at the exchange where most is traded. */
export const useCacheGetExchangeTokens = () =>
  useLoad(
    queryOptions({
      queryKey: QueryCacheKeys.news.getCoinPrices(),
      async queryFn() {
        const tokens = await dataOr(apiGetExchangeTokens('binance'), [])
        return tokens
          .filter(isNamed)
          .sort((a, b) => b.volume_24 - a.volume_24)
          .slice(0, SHOWN)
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
      queryFn: async () =>
        ((await quietDataOrThrow(apiGetExchangeTokens(exchange!))) ?? []).filter(isNamed),
      enabled: Boolean(exchange),
      gcTime: 0,
    }),
  )

const pairPriceOf = (exchange?: string, pair?: string) =>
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
    // With `false` a failed one would wait in the queue of failed loads, and the polls meanwhile send nothing.
    retry: () => false,
    // Without a connection it fails, and the price is known to be old.
    networkMode: 'always',
    // The next opening would begin with an old price.
    gcTime: 0,
  })

/** What a pair costs now, in US dollars. */
export type PairPrice = Load<number> & {
  /** Why this has been the last price for more than ten seconds. */
  silence?: Error
}

export function usePairPrice(exchange?: string, pair?: string): PairPrice {
  const options = pairPriceOf(exchange, pair)
  const query = useQuery(options)
  const isOld = query.errorUpdatedAt - query.dataUpdatedAt > 10 * SECOND
  return { ...useLoadOf(options, query), silence: (isOld && query.error) || undefined }
}
