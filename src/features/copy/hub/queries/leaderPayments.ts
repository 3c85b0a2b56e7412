import { queryOptions, useQuery } from '@tanstack/react-query'
import { dataOr } from '@/core/http/results'
import { useFailure } from '@/core/query/failedLoads'
import { QueryCacheKeys } from '@/core/query/QueryCacheKeys'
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
  const options = paymentsOf(userId)
  const query = useQuery(options)
  const failure = useFailure(options.queryKey)
  const data = userId ? query.data : []
  return {
    data,
    isLoading: !data && !failure,
    /** Why there is nothing to show. */
    failure,
    refetch: query.refetch,
  }
}
