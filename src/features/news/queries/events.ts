import { queryOptions, useQuery } from '@tanstack/react-query'
import { dataOr } from '@/core/http/results'
import { QueryCacheKeys } from '@/core/query/QueryCacheKeys'
import { currentLanguageCode } from '@/i18n/currentLanguage'
import { apiGetEvents } from '../api/events'

const eventsOf = (active: boolean, open: boolean) =>
  queryOptions({
    queryKey: QueryCacheKeys.news.getEvents(currentLanguageCode()),
    queryFn: () => dataOr(apiGetEvents(active, open), []),
    staleTime: 120_000,
    gcTime: Infinity,
  })

export function useCacheGetEvents(active: boolean, open: boolean) {
  const query = useQuery(eventsOf(active, open))
  return { data: query.data, refetch: query.refetch, isLoading: query.data === undefined }
}
