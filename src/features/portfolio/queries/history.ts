import { infiniteQueryOptions, type InfiniteData } from '@tanstack/react-query'
import { nowInSeconds } from '@/core/display/dates'
import { dataOr } from '@/core/http/results'
import { usePagedLoad } from '@/core/query/useLoad'
import { useSignedInId } from '@/core/session/currentUser'
import {
  apiGetKeyOrdersByLastDate,
  apiGetUserOrders,
  type HistoryListType,
  type OrderFilter,
  type OrderHistoryItem,
} from '../api/history'

const requestOrderByType = { user: apiGetUserOrders, key: apiGetKeyOrdersByLastDate }

/** Pages go back in time from the first request; it alone has no cursor yet. */
const NOW = 0

const historyOf = (viewerId: string, type: HistoryListType, id: string, filter: OrderFilter) =>
  infiniteQueryOptions({
    queryKey: ['orderHistory', viewerId, type, id, filter],
    queryFn: ({ pageParam }) =>
      dataOr(requestOrderByType[type](id, pageParam || nowInSeconds(), filter), []),
    initialPageParam: NOW,
    // Rows of a page needn't be in order.
    getNextPageParam: (lastPage: OrderHistoryItem[], pages: OrderHistoryItem[][]) =>
      lastPage.length === 0
        ? undefined
        : pages.flat().reduce((first, row) => Math.min(first, row.created_at), Infinity),
    select: ({ pages }: InfiniteData<OrderHistoryItem[]>) => pages.flat(),
    // Only who opens the history anew sees what is newer: nothing moves under a reader.
    staleTime: Infinity,
    gcTime: 0,
  })

const none: OrderHistoryItem[] = []

/** The orders of a user or of one key, the latest first, page by page. Another filter starts over. */
export function useFetchHistoryList(type: HistoryListType, id: string, filter: OrderFilter) {
  const options = historyOf(useSignedInId(), type, id, filter)
  const load = usePagedLoad({ ...options, enabled: id !== '' })
  return {
    ...load,
    orders: load.data ?? none,
    /** The first page is on its way. */
    isLoading: id !== '' && !load.data,
    fetchOrders: load.refetch,
    fetchMore: load.loadNextPage,
  }
}
