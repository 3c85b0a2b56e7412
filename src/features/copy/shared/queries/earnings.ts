import type { InfiniteData, QueryKey } from '@tanstack/react-query'
import { HOUR } from '@/core/config/time'
import type { ApiResult } from '@/core/http/api'
import { dataOr } from '@/core/http/results'
import { usePagedLoad } from '@/core/query/useLoad'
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
  load: (before: number) => Promise<EarningRecord[]>
  /** Whether others may come behind a page. */
  hasNext: (page: EarningRecord[]) => boolean
  /** After how many milliseconds they are loaded again. */
  maxAge?: number
}

const joined = ({ pages }: InfiniteData<EarningRecord[]>) => pages.flat()

/** The latest first. Guests aren't told. */
export function useEarnings({ id, name, load, hasNext, maxAge }: Pages) {
  const viewerId = useSignedInId()
  const enabled = viewerId !== '' && id !== ''
  const earnings = usePagedLoad({
    // What one may see of another isn't for the next account on this phone.
    queryKey: [...name, viewerId],
    queryFn: ({ pageParam }) => ofUser(viewerId, () => load(pageParam)).queryFn(),
    initialPageParam: 0,
    getNextPageParam: (page: EarningRecord[]) => (hasNext(page) ? page.at(-1)?.day : undefined),
    select: joined,
    staleTime: maxAge,
    refetchInterval: maxAge,
    enabled,
  })
  return {
    ...earnings,
    earnings: earnings.data,
    isLoading: enabled && !earnings.data,
    refetch: async () => {
      if (enabled) await earnings.refetch()
    },
    fetchNextPage: earnings.loadNextPage,
  }
}

export type Earnings = ReturnType<typeof useEarnings>

const isFull = (page: EarningRecord[]) => page.length >= EARNINGS_PER_PAGE

type Call = (id: string, before: number) => Promise<ApiResult<EarningRecord[]>>

const pagesOf = (name: string, id: string, call: Call) => ({
  id,
  name: [name, id],
  load: (before: number) => dataOr(call(id, before), []),
  maxAge: HOUR,
})

const useDays = (name: string, id: string, call: Call) =>
  useEarnings({ ...pagesOf(name, id, call), hasNext: isFull })

/** The latest ones only. */
const useMonths = (name: string, id: string, call: Call) =>
  useEarnings({ ...pagesOf(name, id, call), hasNext: () => false })

const OF_USER = { days: 'userDailyEarning', months: 'userMonthlyEarning' }

export const useCacheUserDailyEarning = (userId = '') =>
  useDays(OF_USER.days, userId, apiGetUserDailyEarning)
export const useCacheUserMonthlyEarning = (userId = '') =>
  useMonths(OF_USER.months, userId, apiGetUserMonthlyEarning)

/** Begin the keys of what a user has earned with all exchange keys together. */
export const everyEarningOf = (userId: string) => Object.values(OF_USER).map(name => [name, userId])

export const useCacheKeyDailyEarning = (keyId = '') =>
  useDays('dailyEarning', keyId, apiGetKeyDailyEarning)
export const useCacheKeyMonthlyEarning = (keyId = '') =>
  useMonths('key_monthlyEarning', keyId, apiGetKeyMonthlyEarning)

/** Takes the `bot_id` of a copy bot. */
export const useCacheCopyTradingDailyEarnings = (botId = '') =>
  useDays('copyTrading_dailyEarning', botId, apiGetBotKeyDailyEarning)
export const useCacheCopyTradingMonthlyEarning = (botId = '') =>
  useMonths('copyTrading_monthlyEarning', botId, apiGetBotKeyMonthlyEarning)
