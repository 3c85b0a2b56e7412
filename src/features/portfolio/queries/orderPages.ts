import { infiniteQueryOptions, type QueryKey } from '@tanstack/react-query'
import { MINUTE } from '@/core/config/time'
import { usePagedLoad } from '@/core/query/useLoad'
import { useSignedInId } from '@/core/session/currentUser'
import { ofUser } from '@/core/session/userQuery'
import type { OrderHistoryItem } from '../api/history'

type OrderPages = {
  /** Names the signed-in user too, who may see more of it than the next account on this phone. */
  queryKey: QueryKey
  load: (offset: number) => Promise<OrderHistoryItem[]>
  enabled: boolean
}

const pagesOf = (userId: string, { queryKey, load }: OrderPages) =>
  infiniteQueryOptions({
    queryKey,
    queryFn: ({ pageParam }) => ofUser(userId, () => load(pageParam)).queryFn(),
    initialPageParam: 0,
    // Only an empty page is the last one.
    getNextPageParam: (lastPage, pages) => (lastPage.length > 0 ? pages.flat().length : undefined),
    select: ({ pages }) => pages.flat(),
    staleTime: 3 * MINUTE,
    gcTime: 5 * MINUTE,
  })

/** Orders and transfers, the latest first, that are counted on from page to page. */
export function useOrderPages(orders: OrderPages) {
  const userId = useSignedInId()
  const enabled = orders.enabled && userId !== ''
  const load = usePagedLoad({ ...pagesOf(userId, orders), enabled })
  return {
    ...load,
    history: load.data,
    refetch: async () => {
      if (enabled) await load.refetch()
    },
    isLoading: enabled && !load.data,
    fetchNextPage: load.loadNextPage,
  }
}
