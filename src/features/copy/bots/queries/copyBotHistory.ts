import { infiniteQueryOptions, useInfiniteQuery, type InfiniteData } from '@tanstack/react-query'
import { dataOr } from '@/core/http/results'
import { useFailure } from '@/core/query/failedLoads'
import { pagedLoads } from '@/core/query/pagedLoads'
import { QueryCacheKeys } from '@/core/query/QueryCacheKeys'
import { useSignedInId } from '@/core/session/currentUser'
import { ofUser } from '@/core/session/userQuery'
import type { OrderHistoryItem } from '@/features/portfolio/api/history'
import { apiFetchCopierHistory } from '../api/copyBots'

const PAGE = 30

const historyOf = (userId: string, copyBotId: string) =>
  infiniteQueryOptions({
    queryKey: QueryCacheKeys.copyBot.getCopyBotHistory(userId, copyBotId),
    queryFn: ({ pageParam }) =>
      ofUser(userId, () => dataOr(apiFetchCopierHistory(copyBotId, PAGE, pageParam), [])).queryFn(),
    initialPageParam: 0,
    // Only an empty page is the last one.
    getNextPageParam: (lastPage: OrderHistoryItem[], pages: OrderHistoryItem[][]) =>
      lastPage.length > 0 ? pages.flat().length : undefined,
    select: ({ pages }: InfiniteData<OrderHistoryItem[]>) => pages.flat(),
    staleTime: 180_000,
    gcTime: 300_000,
  })

/** The orders and transfers of one of the user's copy bots, the latest first. */
export function useQueryGetCopierHistory(copyBotId = '') {
  const userId = useSignedInId()
  const options = historyOf(userId, copyBotId)
  const enabled = userId !== '' && copyBotId !== ''
  const query = useInfiniteQuery({ ...options, enabled })
  const { reload, loadNextPage, ...paging } = pagedLoads(query, options.queryKey)
  return {
    history: query.data,
    refetch: async () => {
      if (enabled) await reload()
    },
    isLoading: query.isLoading,
    fetchNextPage: loadNextPage,
    ...paging,
    /** Why there is nothing to show. */
    failure: useFailure(options.queryKey),
  }
}
