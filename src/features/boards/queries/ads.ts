import { queryOptions, useQuery } from '@tanstack/react-query'
import { DAY } from '@/core/config/time'
import { dataOr } from '@/core/http/results'
import { isAwaited } from '@/features/news/queries/isAwaited'
import { useLanguage } from '@/i18n/language'
import type { LanguageCode } from '@/i18n/languages'
import { AdType, apiGetAds } from '../api/ads'

const adsOf = (language: LanguageCode) =>
  queryOptions({
    queryKey: ['ad', language],
    queryFn: () => dataOr(apiGetAds(AdType.Native, language), []),
    staleTime: DAY,
    gcTime: Infinity,
  })

/** The ads in the user's language. Not `enabled`, it only reads what the board has loaded. */
export function useCacheGetAd(enabled: boolean) {
  const query = useQuery({ ...adsOf(useLanguage().language), enabled })
  return { data: query.data, isLoading: isAwaited(query) }
}
