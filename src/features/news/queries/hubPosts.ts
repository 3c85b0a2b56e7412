import { infiniteQueryOptions } from '@tanstack/react-query'
import type { ApiResult } from '@/core/http/api'
import { dataOr } from '@/core/http/results'
import { QueryCacheKeys } from '@/core/query/QueryCacheKeys'
import { usePagedLoad } from '@/core/query/useLoad'
import { currentLanguageCode } from '@/i18n/currentLanguage'
import { apiGetLivePost, apiGetTrendingPost, type HubPostRecord } from '../api/hubPosts'

const pagesOf = (
  queryKey: readonly unknown[],
  load: (from: number | string) => Promise<ApiResult<HubPostRecord[]>>,
) =>
  infiniteQueryOptions({
    queryKey,
    queryFn: ({ pageParam }) => dataOr(load(pageParam), []),
    initialPageParam: 0 as number | string,
    getNextPageParam: (page: HubPostRecord[]) => page.at(-1)?.created_at,
    select: ({ pages }) => pages.flat(),
    staleTime: 120_000,
  })

export const useCacheGetTrendingPost = () =>
  usePagedLoad({
    ...pagesOf(QueryCacheKeys.news.getTrending(currentLanguageCode()), apiGetTrendingPost),
    gcTime: Infinity,
  })

export const useCacheGetLivePost = () =>
  usePagedLoad(pagesOf(QueryCacheKeys.news.getLivePosts(currentLanguageCode()), apiGetLivePost))
