import { useInfiniteQuery, type InfiniteData, type QueryKey } from '@tanstack/react-query'
import type { ApiResult } from '@/core/http/api'
import { dataOr } from '@/core/http/results'
import { useFailure } from '@/core/query/failedLoads'
import { pagedLoads } from '@/core/query/pagedLoads'
import { useSignedInId } from '@/core/session/currentUser'
import { ofUser } from '@/core/session/userQuery'
import {
  apiGetBotKeyDailyEarning,
  apiGetBotKeyMonthlyEarning,
  apiGetKeyDailyEarning,
  apiGetKeyMonthlyEarning,
  apiGetUserDailyEarning,
  apiGetUserMonthlyEarning,
  EARNINGS_PER_PAGE,
  type EarningRecord,
} from '../api/earnings'

type Pages = {
  /** Whose earnings these are; nobody's are asked for. */
  id: string
  /** What they are called in the cache. */
  name: QueryKey
  load: (id: string, before: number) => Promise<ApiResult<EarningRecord[]>>
  /** Whether others may come behind a page. */
  hasNext: (page: EarningRecord[]) => boolean
  /** After how many milliseconds they are loaded again. */
  maxAge?: number
}

const joined = ({ pages }: InfiniteData<EarningRecord[]>) => pages.flat()

/** The latest first. Guests aren't told. */
export function useEarnings({ id, name, load, hasNext, maxAge }: Pages) {
  const viewerId = useSignedInId()
  // What one may see of another isn't for the next account on this phone.
  const queryKey = [...name, viewerId]
  const enabled = viewerId !== '' && id !== ''
  const query = useInfiniteQuery({
    queryKey,
    queryFn: ({ pageParam }) => ofUser(viewerId, () => dataOr(load(id, pageParam), [])).queryFn(),
    initialPageParam: 0,
    getNextPageParam: (page: EarningRecord[]) => (hasNext(page) ? page.at(-1)?.day : undefined),
    select: joined,
    staleTime: maxAge,
    refetchInterval: maxAge,
    enabled,
  })
  const { reload, loadNextPage, ...paging } = pagedLoads(query, queryKey)
  return {
    earnings: query.data,
    isLoading: enabled && !query.data,
    /** Why there is nothing to show. */
    failure: useFailure(queryKey),
    refetch: async () => {
      if (enabled) await reload()
    },
    fetchNextPage: loadNextPage,
    ...paging,
  }
}

export type Earnings = ReturnType<typeof useEarnings>

const ONE_HOUR = 3_600_000

const isFull = (page: EarningRecord[]) => page.length >= EARNINGS_PER_PAGE

const useDays = (name: string, id: string, load: Pages['load']) =>
  useEarnings({ id, name: [name, id], load, hasNext: isFull, maxAge: ONE_HOUR })

/** The latest ones only. */
const useMonths = (name: string, id: string, load: Pages['load']) =>
  useEarnings({ id, name: [name, id], load, hasNext: () => false, maxAge: ONE_HOUR })

export const useCacheUserDailyEarning = (userId = '') =>
  useDays('userDailyEarning', userId, apiGetUserDailyEarning)
export const useCacheUserMonthlyEarning = (userId = '') =>
  useMonths('userMonthlyEarning', userId, apiGetUserMonthlyEarning)

export const useCacheKeyDailyEarning = (keyId = '') =>
  useDays('dailyEarning', keyId, apiGetKeyDailyEarning)
export const useCacheKeyMonthlyEarning = (keyId = '') =>
  useMonths('key_monthlyEarning', keyId, apiGetKeyMonthlyEarning)

/** Takes the `bot_id` of a copy bot. */
export const useCacheCopyTradingDailyEarnings = (botId = '') =>
  useDays('copyTrading_dailyEarning', botId, apiGetBotKeyDailyEarning)
export const useCacheCopyTradingMonthlyEarning = (botId = '') =>
  useMonths('copyTrading_monthlyEarning', botId, apiGetBotKeyMonthlyEarning)
