import { queryOptions } from '@tanstack/react-query'
import { MINUTE } from '@/core/config/time'
import { dataOr } from '@/core/http/results'
import { useLoad } from '@/core/query/useLoad'
import { apiGetSearchUserAndLeader } from '../api/search'

const SHORTEST_TEXT = 2

const foundBy = (text: string) =>
  queryOptions({
    queryKey: ['searchUser', text],
    queryFn: () => dataOr(apiGetSearchUserAndLeader(text), []),
    enabled: text.length >= SHORTEST_TEXT,
    staleTime: MINUTE,
    gcTime: 3 * MINUTE,
  })

/** Whom the service finds by a text; unknown until it has answered for this very text. */
export function useCacheGetSearch(text: string) {
  const load = useLoad(foundBy(text))
  return { ...load, users: load.data, isLoading: !load.data }
}
