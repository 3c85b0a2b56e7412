import { infiniteQueryOptions, type InfiniteData } from '@tanstack/react-query'
import { nowInSeconds } from '@/core/display/dates'
import { numberOf } from '@/core/display/decimals'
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

/** When the rows were made, as far as they tell. */
const timesOf = (rows: OrderHistoryItem[]) =>
  rows.map(({ created_at }) => numberOf(created_at)).filter(Boolean)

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
      timesOf(lastPage).length === 0
        ? undefined
        : timesOf(pages.flat()).reduce((first, time) => Math.min(first, time)),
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
