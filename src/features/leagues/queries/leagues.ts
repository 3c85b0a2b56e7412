import { useIsFocused } from '@react-navigation/native'
import {
  infiniteQueryOptions,
  queryOptions,
  useInfiniteQuery,
  useQuery,
} from '@tanstack/react-query'
import { dataOr } from '@/core/http/results'
import { useFailure } from '@/core/query/failedLoads'
import { pagedLoads } from '@/core/query/pagedLoads'
import { QueryCacheKeys } from '@/core/query/QueryCacheKeys'
import { useUserKey } from '@/core/session/currentUser'
import { currentLanguageCode } from '@/i18n/currentLanguage'
import {
  apiGetLeague,
  apiGetLeagues,
  apiGetPreviousLeague,
  apiGetShowLeague,
  type LeagueRecord,
} from '../api/leagues'
import { nextLeaguesCursor } from './nextLeaguesCursor'

const TEN_SECONDS = 10_000
const THIRTY_SECONDS = 30_000

async function loadActiveLeagues(endBefore: number) {
  const leagues = await dataOr(apiGetLeagues(endBefore), [])
  return leagues.filter(league => league.is_active)
}

const allLeaguesOf = (userId: string, isLogin: boolean) =>
  queryOptions({
    queryKey: QueryCacheKeys.league.getAllLeagues(userId, currentLanguageCode(), isLogin),
    queryFn: () => loadActiveLeagues(0),
    staleTime: TEN_SECONDS,
    gcTime: Infinity,
  })

const leaguePagesOf = (userId: string) =>
  infiniteQueryOptions({
    queryKey: ['leagues', userId, currentLanguageCode()],
    queryFn: ({ pageParam }) => loadActiveLeagues(pageParam),
    initialPageParam: 0,
    getNextPageParam: (lastPage: LeagueRecord[], _pages, cursor: number) =>
      nextLeaguesCursor(lastPage, cursor),
    select: ({ pages }) => pages.flat(),
    staleTime: TEN_SECONDS,
    gcTime: Infinity,
  })

const showLeaguesOf = () =>
  queryOptions({
    queryKey: QueryCacheKeys.league.getShowLeague(currentLanguageCode()),
    queryFn: () => dataOr(apiGetShowLeague(), {}),
    select: ({ leagues = [] }) => [...leagues].sort((a, b) => b.show - a.show),
    staleTime: THIRTY_SECONDS,
    refetchInterval: 180_000,
    gcTime: Infinity,
  })

const previousLeaguesOf = () =>
  queryOptions({
    queryKey: QueryCacheKeys.league.getPreviousLeague(currentLanguageCode()),
    queryFn: () => dataOr(apiGetPreviousLeague(0), { count: 0 }),
    staleTime: TEN_SECONDS,
    gcTime: Infinity,
  })

/** The active leagues: the first page by itself, and the list that grows as it is read on. */
export function useCacheGetLeagues() {
  const { userKey, isLogin } = useUserKey()
  const userId = userKey?.id ?? ''
  const firstPage = allLeaguesOf(userId, isLogin)
  const first = useQuery(firstPage)
  const pages = leaguePagesOf(userId)
  const paged = useInfiniteQuery(pages)
  const { reload, loadNextPage, ...paging } = pagedLoads(paged, pages.queryKey)
  return {
    leagues: paged.data ?? [],
    isLoading: paged.data === undefined,
    failure: useFailure(pages.queryKey),
    fetchLeagues: reload,
    fetchNextPage: loadNextPage,
    ...paging,
    allLeagues: first.data,
    isLoadingAllLeagues: first.data === undefined,
    allLeaguesFailure: useFailure(firstPage.queryKey),
    refetchAllLeagues: first.refetch,
  }
}

/** One league. Not `enabled`, it only reads what another screen has loaded. */
export function useCacheGetLeague(enabled: boolean, leagueId: string, userId = '') {
  const isFocused = useIsFocused()
  return useQuery({
    queryKey: QueryCacheKeys.league.getLeague(leagueId, userId),
    queryFn: () => dataOr(apiGetLeague(leagueId), {}),
    refetchInterval: THIRTY_SECONDS,
    enabled: enabled && isFocused && leagueId !== '',
  })
}

export function useCacheGetShowLeagues() {
  const showLeagues = showLeaguesOf()
  const query = useQuery(showLeagues)
  return {
    showLeagues: query.data,
    isLoadingShowLeagues: query.data === undefined,
    showLeaguesFailure: useFailure(showLeagues.queryKey),
    refetchShowLeagues: query.refetch,
  }
}

export function useCacheGetPreviousLeagues() {
  const { data } = useQuery(previousLeaguesOf())
  return { previousLeagueCount: data?.count }
}

/** All that a screen with leagues needs. The featured ones stand in the order of the first page. */
export function useGetLeague() {
  const leagues = useCacheGetLeagues()
  const shown = useCacheGetShowLeagues()
  const shownIds = new Set(shown.showLeagues?.map(({ id }) => id))
  return {
    ...leagues,
    ...shown,
    ...useCacheGetPreviousLeagues(),
    leaguesList: (leagues.allLeagues ?? []).filter(({ id }) => id && shownIds.has(id)),
    isLoadingFeatured: leagues.isLoadingAllLeagues || shown.isLoadingShowLeagues,
    featuredFailure: leagues.allLeaguesFailure ?? shown.showLeaguesFailure,
    refetchFeatured: () => Promise.all([leagues.refetchAllLeagues(), shown.refetchShowLeagues()]),
  }
}
