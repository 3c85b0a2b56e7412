import { apiFetchApiKey, type UserApiKeyRecord } from '@/core/exchanges/apiKeys'
import { dataOr } from '@/core/http/results'
import { QueryCacheKeys } from '@/core/query/QueryCacheKeys'
import { useLoad } from '@/core/query/useLoad'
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
  const load = useLoad({
    // What one may see of another isn't for the next account on this phone.
    queryKey: [...QueryCacheKeys.Apikey.getApiKeys(userId), viewerId],
    queryFn: () => dataOr(apiFetchApiKey(userId), []),
    select: activeByBalance,
    enabled: isAsked,
  })
  return { ...load, keys: load.data ?? none, isLoading: isAsked && !load.data }
}
