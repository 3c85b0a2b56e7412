import { useIsFocused } from '@react-navigation/native'
import { infiniteQueryOptions, type InfiniteData, type QueryKey } from '@tanstack/react-query'
import { MINUTE, SECOND } from '@/core/config/time'
import type { ApiResult } from '@/core/http/api'
import { dataOr } from '@/core/http/results'
import { useFailure } from '@/core/query/failedLoads'
import { QueryCacheKeys } from '@/core/query/QueryCacheKeys'
import { queryClient } from '@/core/query/queryClient'
import { useCached } from '@/core/query/useCached'
import { useLoad, usePagedLoad } from '@/core/query/useLoad'
import { signedInId, useSignedInId } from '@/core/session/currentUser'
import { ofUser } from '@/core/session/userQuery'
import { currentLanguageCode } from '@/i18n/currentLanguage'
import { useLanguage } from '@/i18n/language'
import { apiGetFollowingRank, apiGetLeagueRank, apiGetRank, type RankFilter } from '../api/rank'
import { hotOptions } from '../shared/options'

/** A page of a ranking has another behind it only when it holds more rows than this. */
const LAST_PAGE_ROWS = 20

/**
 * How long a ranking is of now: a minute for each of its pages, since a reload brings all of them. Whoever has read
 * on for long still finds no old rows on the home page.
 */
const freshFor = ({ state }: { state: { data?: InfiniteData<unknown> } }) =>
  Math.min(state.data?.pages.length ?? 1, 5) * MINUTE

type LoadPage<Row> = (offset: number) => Promise<ApiResult<Row[]>>

/** A ranking that the service gives page by page, each starting behind the rows that are there. */
export const pagedRanking = <Row>(queryKey: QueryKey, loadPage: LoadPage<Row>) =>
  infiniteQueryOptions({
    queryKey,
    queryFn: ({ pageParam }) => dataOr(loadPage(pageParam), []),
    initialPageParam: 0,
    getNextPageParam: (lastPage: Row[], pages: Row[][]) =>
      lastPage.length > LAST_PAGE_ROWS ? pages.flat().length : undefined,
    select: ({ pages }: InfiniteData<Row[]>) => pages.flat(),
    staleTime: freshFor,
    refetchInterval: freshFor,
    gcTime: Infinity,
  })

/** The rows of a ranking so far, and the way to more. It isn't asked for at all while not `enabled`. */
export function useRanking<Row>(options: ReturnType<typeof pagedRanking<Row>>, enabled: boolean) {
  const load = usePagedLoad({ ...options, enabled })
  return {
    ...load,
    rank: load.data ?? [],
    isLoading: load.data === undefined,
    // A section reloads when it is first shown, also when the start has just loaded it.
    refetch: async () => {
      const { dataUpdatedAt = 0 } = queryClient.getQueryState(options.queryKey) ?? {}
      if (enabled && Math.abs(Date.now() - dataUpdatedAt) > SECOND) await load.refetch()
    },
    fetchNextPage: load.loadNextPage,
  }
}

const mainRanking = (filter: RankFilter, keyPart: string, language: string, exchange: string) =>
  pagedRanking(QueryCacheKeys.rank.getRank(filter, keyPart, language, exchange), offset =>
    apiGetRank(filter.sortType, filter.period, exchange, offset),
  )

/** The overall ranking. `keyPart` keeps each account's ranking apart: pass the user's id. */
export function useCacheGetMainRank(
  filter: RankFilter,
  keyPart = '',
  exchange = '',
  enabled = true,
) {
  const { language } = useLanguage()
  const ranking = mainRanking(filter, keyPart, language, exchange)
  const ofGuest = mainRanking(filter, '', language, exchange)
  return useRanking(
    {
      ...ranking,
      // Whoever signs in on the way finds the list where they left it: all its pages are loaded again.
      initialData: () => queryClient.getQueryData(ofGuest.queryKey),
      initialDataUpdatedAt: 0,
    },
    useIsFocused() && enabled,
  )
}

/** Why the ranking that the home page starts with isn't there. */
export const useFirstFailure = () =>
  useFailure(mainRanking(hotOptions, useSignedInId(), useLanguage().language, '').queryKey)

/** Whether the home page has what it starts with. */
export const useHasFirstRanking = () =>
  useCached(
    mainRanking(hotOptions, useSignedInId(), useLanguage().language, '').queryKey,
    ranking => ranking !== undefined,
  )

/** Loads the ranking that the app opens with, for whoever is current. */
export const loadFirstRanking = () =>
  queryClient.prefetchInfiniteQuery(
    mainRanking(hotOptions, signedInId(), currentLanguageCode(), ''),
  )

/** The traders whom a user follows, by their places among all. It's never more than one page. */
export function useCacheGetFollowingRank(userId: string, filter: RankFilter) {
  const { language } = useLanguage()
  const load = useLoad({
    queryKey: QueryCacheKeys.rank.getFollowingRank(userId, filter, language),
    ...ofUser(userId, () =>
      dataOr(apiGetFollowingRank(userId, filter.sortType, filter.period), []),
    ),
    staleTime: 3 * MINUTE,
    refetchInterval: 3 * MINUTE,
    gcTime: Infinity,
  })
  return { ...load, isLoading: load.data === undefined }
}

/** Who takes part in a league, by score. */
export function useCacheGetLeagueRank(userId = '', leagueId = '', onlyFollows = false) {
  const { language } = useLanguage()
  return useRanking(
    {
      ...pagedRanking(
        QueryCacheKeys.rank.getLeagueRank(userId, leagueId, language, onlyFollows),
        offset => apiGetLeagueRank(offset, leagueId, onlyFollows),
      ),
      staleTime: 30 * SECOND,
    },
    useIsFocused() && leagueId !== '',
  )
}
