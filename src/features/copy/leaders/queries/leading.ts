import { useIsFocused } from '@react-navigation/native'
import { queryOptions } from '@tanstack/react-query'
import { MINUTE, SECOND } from '@/core/config/time'
import { dataOr, recordOrThrow } from '@/core/http/results'
import { QueryCacheKeys } from '@/core/query/QueryCacheKeys'
import { useLoad } from '@/core/query/useLoad'
import { useSignedInId } from '@/core/session/currentUser'
import { ofUser } from '@/core/session/userQuery'
import { keysToChoose, untilRead } from '@/features/copy/shared/queries/unreadKeys'
import { apiFetchCopiers, apiFetchLeaderKeysToLead, apiFetchLeaderSpecs } from '../api/leader'
import { rowsOfLeader } from './leaderPortfolio'

const leaderSpecs = queryOptions({
  queryKey: ['leaderSpecs'],
  queryFn: () => recordOrThrow(apiFetchLeaderSpecs()),
})

/** The rules of leading. */
export const useCacheGetLeaderSpecs = (enabled = true) => useLoad({ ...leaderSpecs, enabled })

export const keysToLeadOf = (userId: string) =>
  queryOptions({
    queryKey: QueryCacheKeys.leader.getLeaderJoin(userId),
    ...ofUser(userId, () => keysToChoose(userId, () => dataOr(apiFetchLeaderKeysToLead(), []))),
    staleTime: 3 * MINUTE,
    gcTime: 5 * MINUTE,
  })

/** The user's keys, and whether each may lead. */
export const useQueryGetCopyLeaderJoin = () => useLoad(keysToLeadOf(useSignedInId()))

/** The user's keys, asked for whenever the screen comes into view: one may have been connected meanwhile. */
export function useKeysToLeadNow() {
  const userId = useSignedInId()
  const isFocused = useIsFocused()
  return useLoad({
    ...keysToLeadOf(userId),
    enabled: userId !== '' && isFocused,
    staleTime: 0,
    refetchInterval: untilRead,
  })
}

const copiersOf = (userId: string, leaderId: string, limit: number) =>
  queryOptions({
    // Who copies, and with how much, is for the leader alone.
    queryKey: ['leaderCopiers', leaderId, userId],
    ...ofUser(userId, () => rowsOfLeader(leaderId, apiFetchCopiers(leaderId, limit))),
    staleTime: 5 * SECOND,
    gcTime: Infinity,
  })

/** So many copiers are listed. */
export const MOST_COPIERS = 50

/** Those who copy one of the user's leaders. */
export function useCacheGetCopiers(leaderId = '', limit = MOST_COPIERS) {
  const userId = useSignedInId()
  const enabled = userId !== '' && leaderId !== ''
  const load = useLoad({ ...copiersOf(userId, leaderId, limit), enabled })
  return {
    ...load,
    copiers: load.data,
    refetchCopiers: load.refetch,
    isLoadingCopiers: enabled && !load.data,
  }
}
