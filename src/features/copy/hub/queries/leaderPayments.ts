import { queryOptions } from '@tanstack/react-query'
import { dataOr } from '@/core/http/results'
import { QueryCacheKeys } from '@/core/query/QueryCacheKeys'
import { useLoad } from '@/core/query/useLoad'
import { useSignedInId } from '@/core/session/currentUser'
import { ofUser } from '@/core/session/userQuery'
import { apiFetchLeaderPaymentHistory } from '../api/leaderPayments'

const LATEST = 30

const paymentsOf = (userId: string) =>
  queryOptions({
    queryKey: QueryCacheKeys.leader.getLeaderPaymentHistory(userId),
    ...ofUser(userId, () => dataOr(apiFetchLeaderPaymentHistory(userId, LATEST), [])),
  })

/** The latest payments from copiers to the signed-in leader. A guest has none. */
export function useCacheGetPaymentHistory() {
  const userId = useSignedInId()
  const load = useLoad(paymentsOf(userId))
  const data = userId ? load.data : []
  return { ...load, data, isLoading: !data }
}
