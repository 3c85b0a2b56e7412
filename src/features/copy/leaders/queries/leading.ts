import { queryOptions, useQuery } from '@tanstack/react-query'
import { ApiFailure, dataOr, recordOrThrow } from '@/core/http/results'
import { useFailure } from '@/core/query/failedLoads'
import { queryClient } from '@/core/query/queryClient'
import { QueryCacheKeys } from '@/core/query/QueryCacheKeys'
import { useSignedInId } from '@/core/session/currentUser'
import { ofUser } from '@/core/session/userQuery'
import { apiFetchCopiers, apiFetchLeaderKeysToLead, apiFetchLeaderSpecs } from '../api/leader'
import { isGone, leaderPortfolioOf } from './leaderPortfolio'

const leaderSpecs = queryOptions({
  queryKey: ['leaderSpecs'],
  queryFn: () => recordOrThrow(apiFetchLeaderSpecs()),
})

/** The rules of leading. */
export function useCacheGetLeaderSpecs(enabled = true) {
  const { data, refetch } = useQuery({ ...leaderSpecs, enabled })
  return { data, refetch, failure: useFailure(leaderSpecs.queryKey) }
}

export const keysToLeadOf = (userId: string) =>
  queryOptions({
    queryKey: QueryCacheKeys.leader.getLeaderJoin(userId),
    ...ofUser(userId, () => dataOr(apiFetchLeaderKeysToLead(), [])),
    staleTime: 180_000,
    gcTime: 300_000,
  })

/** The user's keys, and whether each may lead. */
export function useQueryGetCopyLeaderJoin() {
  const options = keysToLeadOf(useSignedInId())
  const { data, refetch, isLoading } = useQuery(options)
  return { data, refetch, isLoading, failure: useFailure(options.queryKey) }
}

/** That a leader has stopped is for their page to say, which learns it from its own record. */
function leaveToPage(leaderId: string, failure: unknown) {
  if (!(failure instanceof ApiFailure) || !isGone(failure)) return
  failure.isForUser = false
  void queryClient.invalidateQueries({ queryKey: leaderPortfolioOf(leaderId).queryKey })
}

const copiersOf = (userId: string, leaderId: string, limit: number) =>
  queryOptions({
    // Who copies, and with how much, is for the leader alone.
    queryKey: ['leaderCopiers', leaderId, userId],
    ...ofUser(userId, async () => {
      try {
        return await dataOr(apiFetchCopiers(leaderId, limit), [])
      } catch (failure) {
        leaveToPage(leaderId, failure)
        throw failure
      }
    }),
    staleTime: 5000,
    gcTime: Infinity,
  })

/** Those who copy one of the user's leaders. */
export function useCacheGetCopiers(leaderId = '', limit = 50) {
  const userId = useSignedInId()
  const options = copiersOf(userId, leaderId, limit)
  const { data, refetch, isLoading } = useQuery({
    ...options,
    enabled: userId !== '' && leaderId !== '',
  })
  return {
    copiers: data,
    refetchCopiers: refetch,
    isLoadingCopiers: isLoading,
    /** Why there is no list. */
    failure: useFailure(options.queryKey),
  }
}
