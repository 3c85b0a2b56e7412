import { infiniteQueryOptions, queryOptions } from '@tanstack/react-query'
import { MINUTE } from '@/core/config/time'
import { dataOr, quietDataOrThrow } from '@/core/http/results'
import { QueryCacheKeys } from '@/core/query/QueryCacheKeys'
import { useLoad, usePagedLoad } from '@/core/query/useLoad'
import { useLanguage } from '@/i18n/language'
import {
  apiGetAnnouncementDetail,
  apiGetAnnouncements,
  type AnnouncementRecord,
} from '../api/announcements'

const announcementsOf = (category: string | undefined, limit: number) =>
  infiniteQueryOptions({
    queryKey: QueryCacheKeys.announcements.getAnnouncements(category, limit),
    queryFn: ({ pageParam }) => dataOr(apiGetAnnouncements(category, pageParam, limit), []),
    initialPageParam: 0 as number | string,
    getNextPageParam: (page: AnnouncementRecord[]) => page.at(-1)?.important_at,
    select: ({ pages }) => pages.flat(),
    staleTime: 2 * MINUTE,
    // A change of language starts the app over, and the key doesn't hold the language: the old texts have
    // to be gone by then.
    gcTime: 104,
  })

/** The announcements of a category, or of all, in pages of `limit`. */
export const useCacheGetAnnouncements = (category: string | undefined, limit: number) =>
  usePagedLoad(announcementsOf(category, limit))

export function useCacheGetAnnouncementDetail(id?: string, category?: string) {
  const { language } = useLanguage()
  return useLoad(
    queryOptions({
      queryKey: ['announcement', language, id, category],
      // The screen has words of its own for a refusal.
      queryFn: () => quietDataOrThrow(apiGetAnnouncementDetail(id!, category)),
      enabled: Boolean(id),
    }),
  )
}
