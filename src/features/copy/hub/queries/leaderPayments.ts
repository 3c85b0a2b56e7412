import { queryOptions } from '@tanstack/react-query'
import { dataOr } from '@/core/http/results'
import { QueryCacheKeys } from '@/core/query/QueryCacheKeys'
import { queryClient } from '@/core/query/queryClient'
import { useLoad } from '@/core/query/useLoad'
import { useSignedInId } from '@/core/session/currentUser'
import { ofUser } from '@/core/session/userQuery'
import { leadingOf } from '@/features/copy/leaders/queries/copyLeader'
import { apiFetchLeaderPaymentHistory } from '../api/leaderPayments'

const LATEST = 30

const paymentsOf = (userId: string) =>
  queryOptions({
    queryKey: QueryCacheKeys.leader.getLeaderPaymentHistory(userId),
    ...ofUser(userId, async () => {
      const payments = await dataOr(apiFetchLeaderPaymentHistory(userId, LATEST), [])
      // Their sum stands above them, and has to know of the latest too.
      void queryClient.invalidateQueries({ queryKey: leadingOf(userId).queryKey })
      return payments
    }),
  })

/** The latest payments from copiers to the signed-in leader. A guest has none. */
export function useCacheGetPaymentHistory() {
  const userId = useSignedInId()
  const load = useLoad(paymentsOf(userId))
  const data = userId ? load.data : []
  return { ...load, data, isLoading: !data }
}
