import { useIsFocused } from '@react-navigation/native'
import { keepPreviousData, queryOptions, useQuery } from '@tanstack/react-query'
import { dataOr, dataOrThrow } from '@/core/http/results'
import { patch } from '@/core/query/patch'
import { queryClient } from '@/core/query/queryClient'
import { useSignedInId } from '@/core/session/currentUser'
import { apiGetNonMaskedProfile } from '@/features/people/api/masked'
import { apiGetRecommendUser, type SuggestedTraderRecord } from '../api/suggestions'

type Figures = { balance: number; earning: number }

const suggestionsFor = (userId: string) =>
  queryOptions({
    queryKey: ['suggestedTraders', userId],
    queryFn: () => dataOr(apiGetRecommendUser(), []),
    retry: false,
    gcTime: 0,
  })

/** The traders recommended to the user, loaded anew each time that the screen comes into view. */
export function useSuggestedTraders() {
  const suggestions = suggestionsFor(useSignedInId())
  const {
    data: traders = [],
    isFetching,
    refetch,
  } = useQuery({
    ...suggestions,
    enabled: useIsFocused(),
    // A guest who signs in on the way finds the same cards.
    placeholderData: keepPreviousData,
  })

  const change = (id: string, changes: Partial<SuggestedTraderRecord>) =>
    patch<SuggestedTraderRecord[]>(suggestions.queryKey, all =>
      all?.map(trader => (trader.user_id === id ? { ...trader, ...changes } : trader)),
    )

  async function fetchNonMaskedUserData(id: string) {
    const exact = await dataOrThrow<Figures>(apiGetNonMaskedProfile(id))
    if (!exact) return
    change(id, { is_masked: false, current_balance: exact.balance, earning: exact.earning })
  }

  /** Shows a trader as followed, and what they show to their followers. */
  const updateData = (id: string) => {
    const trader = queryClient
      .getQueryData(suggestions.queryKey)
      ?.find(({ user_id }) => user_id === id)
    change(id, { is_following: true })
    // A failure has been told; the figures stay as they are.
    if (trader?.is_masked) fetchNonMaskedUserData(id).catch(() => {})
  }

  return { traders, isLoading: isFetching, refetch, updateData }
}
