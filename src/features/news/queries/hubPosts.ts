import { infiniteQueryOptions, type InfiniteData, type QueryKey } from '@tanstack/react-query'
import { MINUTE } from '@/core/config/time'
import type { ApiResult } from '@/core/http/api'
import { dataOr } from '@/core/http/results'
import { QueryCacheKeys } from '@/core/query/QueryCacheKeys'
import { useCached } from '@/core/query/useCached'
import { usePagedLoad } from '@/core/query/useLoad'
import { currentLanguageCode } from '@/i18n/currentLanguage'
import { apiGetLivePost, apiGetTrendingPost, type HubPostRecord } from '../api/hubPosts'

type Cursor = number | string
type Page = { posts: HubPostRecord[]; loadedAt: Date }

const pagesOf = (queryKey: QueryKey, load: (from: Cursor) => Promise<ApiResult<HubPostRecord[]>>) =>
  infiniteQueryOptions({
    queryKey,
    queryFn: async ({ pageParam }): Promise<Page> => ({
      posts: await dataOr(load(pageParam), []),
      loadedAt: new Date(),
    }),
    initialPageParam: 0 as Cursor,
    getNextPageParam: ({ posts }: Page) => posts.at(-1)?.created_at,
    select: ({ pages }) => pages.flatMap(({ posts }) => posts),
    staleTime: 2 * MINUTE,
  })

/** When the newest posts came: each next page brings older ones. */
const useLoadedAt = (queryKey: QueryKey) =>
  useCached(queryKey, (list?: InfiniteData<Page>) => list?.pages[0]?.loadedAt)

export function useCacheGetTrendingPost() {
  const pages = pagesOf(QueryCacheKeys.news.getTrending(currentLanguageCode()), apiGetTrendingPost)
  return {
    ...usePagedLoad({ ...pages, gcTime: Infinity }),
    loadedAt: useLoadedAt(pages.queryKey),
  }
}

export function useCacheGetLivePost() {
  const pages = pagesOf(QueryCacheKeys.news.getLivePosts(currentLanguageCode()), apiGetLivePost)
  return { ...usePagedLoad(pages), loadedAt: useLoadedAt(pages.queryKey) }
}
