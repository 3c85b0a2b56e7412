import { useQuery } from '@tanstack/react-query'
import { apiFetchApiKey, type UserApiKeyRecord } from '@/core/exchanges/apiKeys'
import { dataOr } from '@/core/http/results'
import { useFailure } from '@/core/query/failedLoads'
import { QueryCacheKeys } from '@/core/query/QueryCacheKeys'
import { useSignedInId } from '@/core/session/currentUser'

const activeByBalance = (keys: UserApiKeyRecord[]) =>
  keys
    .filter(key => key.is_active)
    .sort((a, b) => (b.latest_balance ?? 0) - (a.latest_balance ?? 0))

const none: UserApiKeyRecord[] = []

/** The working keys of any user whose history may be seen, the richest first. */
export function useQueryGetApiKeys(userId = '', enabled = true) {
  const viewerId = useSignedInId()
  const isAsked = enabled && userId !== ''
  // What one may see of another isn't for the next account on this phone.
  const queryKey = [...QueryCacheKeys.Apikey.getApiKeys(userId), viewerId]
  const { data, refetch } = useQuery({
    queryKey,
    queryFn: () => dataOr(apiFetchApiKey(userId), []),
    select: activeByBalance,
    enabled: isAsked,
  })
  return {
    keys: data ?? none,
    isLoading: isAsked && !data,
    failure: useFailure(queryKey),
    refetch,
  }
}
