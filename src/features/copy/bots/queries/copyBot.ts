import { queryOptions, useQuery } from '@tanstack/react-query'
import { recordOrThrow } from '@/core/http/results'
import { useFailure } from '@/core/query/failedLoads'
import { QueryCacheKeys } from '@/core/query/QueryCacheKeys'
import { useSignedInId } from '@/core/session/currentUser'
import { ofUser } from '@/core/session/userQuery'
import { apiFetchCopier } from '../api/copyBots'

/** A bot's record, under whichever of its ids the screen was opened with. */
export const copyBotOf = (userId: string, copyBotId: string) =>
  queryOptions({
    queryKey: QueryCacheKeys.copyBot.getCopyBot(userId, copyBotId),
    ...ofUser(userId, () => recordOrThrow(apiFetchCopier(copyBotId))),
  })

/**
 * One copy bot of the signed-in user in full. The bot's screen passes `enabled` while it is in front, and so
 * keeps the record loaded; its sections only read it.
 */
export function useQueryGetCopier(copyBotId = '', enabled = false) {
  const userId = useSignedInId()
  const options = copyBotOf(userId, copyBotId)
  const { data, error, isFetching, refetch } = useQuery({
    ...options,
    enabled: enabled && copyBotId !== '' && userId !== '',
    refetchInterval: 30_000,
  })
  const failure = useFailure(options.queryKey)
  return {
    data,
    /** How the latest load failed, also where an earlier one has left a record. */
    error,
    /** Why there is no record. */
    failure,
    isFetching,
    refetch,
  }
}
