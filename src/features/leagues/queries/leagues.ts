import { useIsFocused } from '@react-navigation/native'
import { infiniteQueryOptions, queryOptions, useQuery } from '@tanstack/react-query'
import { MINUTE, SECOND } from '@/core/config/time'
import { dataOr } from '@/core/http/results'
import { inPages, patch } from '@/core/query/patch'
import { QueryCacheKeys } from '@/core/query/QueryCacheKeys'
import { queryClient } from '@/core/query/queryClient'
import { together, useLoad, usePagedLoad } from '@/core/query/useLoad'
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

async function loadActiveLeagues(endBefore: number) {
  const leagues = await dataOr(apiGetLeagues(endBefore), [])
  return leagues.filter(league => league.is_active)
}

const allLeaguesOf = (userId: string, isLogin: boolean) =>
  queryOptions({
    queryKey: QueryCacheKeys.league.getAllLeagues(userId, currentLanguageCode(), isLogin),
    queryFn: () => loadActiveLeagues(0),
    staleTime: 10 * SECOND,
    // The user's own place in each stands above rankings that reload too.
    refetchInterval: 3 * MINUTE,
    gcTime: Infinity,
  })

const leaguePagesOf = (userId: string) =>
  infiniteQueryOptions({
    queryKey: [...QueryCacheKeys.league.keyId, 'pages', userId, currentLanguageCode()],
    queryFn: ({ pageParam }) => loadActiveLeagues(pageParam),
    initialPageParam: 0,
    getNextPageParam: (lastPage: LeagueRecord[], _pages, cursor: number) =>
      nextLeaguesCursor(lastPage, cursor),
    select: ({ pages }) => pages.flat(),
    staleTime: 10 * SECOND,
    gcTime: Infinity,
  })

const showLeaguesOf = () =>
  queryOptions({
    queryKey: QueryCacheKeys.league.getShowLeague(currentLanguageCode()),
    queryFn: () => dataOr(apiGetShowLeague(), {}),
    select: ({ leagues = [] }) => [...leagues].sort((a, b) => b.show - a.show),
    staleTime: 30 * SECOND,
    refetchInterval: 3 * MINUTE,
    gcTime: Infinity,
  })

const previousLeaguesOf = () =>
  queryOptions({
    queryKey: QueryCacheKeys.league.getPreviousLeague(currentLanguageCode()),
    queryFn: () => dataOr(apiGetPreviousLeague(0), { count: 0 }),
    staleTime: 10 * SECOND,
    gcTime: Infinity,
  })

/** After the user has left some leagues, or joined one: whatever shows the leagues or their rankings says so. */
export function reloadLeagues() {
  const { league, rank } = QueryCacheKeys
  for (const queryKey of [league.keyId, [...rank.keyId, 'getLeagueRank']])
    void queryClient.invalidateQueries({ queryKey })
}

/** After the user has joined a league: it offers that no more, even if nothing newer comes. */
export function takeAsJoined(userId: string, leagueId: string) {
  const join = (league: LeagueRecord) =>
    league.id === leagueId ? { ...league, is_joined: true } : league
  const joinIn = (leagues: LeagueRecord[]) => leagues.map(join)
  const { getAllLeagues, getLeague } = QueryCacheKeys.league
  patch<LeagueRecord[]>(
    getAllLeagues(userId, currentLanguageCode(), true),
    leagues => leagues && joinIn(leagues),
  )
  patch(leaguePagesOf(userId).queryKey, inPages(joinIn))
  patch<LeagueRecord>(getLeague(leagueId, userId), league => league && join(league))
  reloadLeagues()
}

/** The active leagues: the first page by itself, and the list that grows as it is read on. */
export function useCacheGetLeagues() {
  const { userKey, isLogin } = useUserKey()
  const userId = userKey?.id ?? ''
  const firstPage = useLoad(allLeaguesOf(userId, isLogin))
  const pages = usePagedLoad(leaguePagesOf(userId))
  return {
    ...pages,
    leagues: pages.data ?? [],
    isLoading: !pages.data,
    fetchLeagues: pages.refetch,
    fetchNextPage: pages.loadNextPage,
    firstPage,
    allLeagues: firstPage.data,
    isLoadingAllLeagues: !firstPage.data,
    refetchAllLeagues: firstPage.refetch,
  }
}

/** One league. Not `enabled`, it only reads what another screen has loaded. */
export function useCacheGetLeague(enabled: boolean, leagueId: string, userId = '') {
  const isFocused = useIsFocused()
  return useQuery({
    queryKey: QueryCacheKeys.league.getLeague(leagueId, userId),
    queryFn: () => dataOr(apiGetLeague(leagueId), {}),
    refetchInterval: 30 * SECOND,
    enabled: enabled && isFocused && leagueId !== '',
  })
}

export function useCacheGetShowLeagues() {
  const shown = useLoad(showLeaguesOf())
  return { shown, showLeagues: shown.data, refetchShowLeagues: shown.refetch }
}

export function useCacheGetPreviousLeagues() {
  const { data } = useQuery(previousLeaguesOf())
  return { previousLeagueCount: data?.count }
}

/** All that a screen with leagues needs. The featured ones stand in the order of the first page. */
export function useGetLeague() {
  const leagues = useCacheGetLeagues()
  const shown = useCacheGetShowLeagues()
  const both = together({ firstPage: leagues.firstPage, shown: shown.shown })
  const shownIds = new Set(shown.showLeagues?.map(({ id }) => id))
  const featured = both.data?.firstPage.filter(({ id }) => id && shownIds.has(id))
  return {
    ...leagues,
    ...shown,
    ...useCacheGetPreviousLeagues(),
    featured: { ...both, data: featured },
    leaguesList: featured ?? [],
  }
}
