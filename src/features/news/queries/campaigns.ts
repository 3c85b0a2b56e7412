import { queryOptions, useQuery } from '@tanstack/react-query'
import { SECOND } from '@/core/config/time'
import { quietDataOrThrow } from '@/core/http/results'
import { useLanguage } from '@/i18n/language'
import type { LanguageCode } from '@/i18n/languages'
import { apiGetCampaigns, type CampaignRecord } from '../api/campaigns'
import { isAwaited } from './isAwaited'

const campaignsOf = (language: LanguageCode, status: string) =>
  queryOptions({
    queryKey: ['campains', language],
    queryFn: async () => (await quietDataOrThrow(apiGetCampaigns(status))) ?? [],
    staleTime: 10 * SECOND,
    gcTime: Infinity,
  })

const createdAt = ({ created_at }: CampaignRecord) => new Date(created_at).getTime()

/** The campaign to show, of those that the user hasn't put away for good. */
function topOf(campaigns: CampaignRecord[], hiddenIds: readonly string[]) {
  const [top = null] = campaigns
    .filter(({ id }) => !hiddenIds.includes(id))
    .sort((a, b) => b.sorting - a.sorting || createdAt(b) - createdAt(a))
  return top
}

/** The top campaign. All who ask share one list: what a user has hidden is left out behind it. */
export function useCacheGetCampaigns(
  enabled: boolean,
  hiddenIds: readonly string[],
  status: string,
) {
  const query = useQuery({ ...campaignsOf(useLanguage().language, status), enabled })
  return {
    topEvent: topOf(query.data ?? [], hiddenIds),
    isLoadingRunningEvents: isAwaited(query),
  }
}
