import { queryOptions } from '@tanstack/react-query'
import { MINUTE } from '@/core/config/time'
import { dataOr } from '@/core/http/results'
import { QueryCacheKeys } from '@/core/query/QueryCacheKeys'
import { useLoad } from '@/core/query/useLoad'
import { currentLanguageCode } from '@/i18n/currentLanguage'
import { apiGetEvents } from '../api/events'

const eventsOf = (active: boolean, open: boolean) =>
  queryOptions({
    queryKey: QueryCacheKeys.news.getEvents(currentLanguageCode()),
    queryFn: () => dataOr(apiGetEvents(active, open), []),
    staleTime: 2 * MINUTE,
    gcTime: Infinity,
  })

export const useCacheGetEvents = (active: boolean, open: boolean) => useLoad(eventsOf(active, open))
