import { queryOptions } from '@tanstack/react-query'
import { dataOr, refusalOf } from '@/core/http/results'
import { QueryCacheKeys } from '@/core/query/QueryCacheKeys'
import { queryClient } from '@/core/query/queryClient'
import { useLoad } from '@/core/query/useLoad'
import { useSignedInId } from '@/core/session/currentUser'
import { keptOfUser } from '@/core/session/userQuery'
import { apiGetCopierPrevious } from '../api/copierPrevious'

function copierPreviousOf(userId: string) {
  const kept = keptOfUser(userId, () => dataOr(apiGetCopierPrevious(userId), []))
  return queryOptions({
    queryKey: QueryCacheKeys.copyBot.getCopierPrevious(userId),
    ...kept,
    // A refusal has been shown: every further try would show it again.
    retry: (failures, error) => !refusalOf(error) && kept.retry(failures, error),
  })
}

/** The signed-in user's copy bots that have ended. */
export function useQueryGetCopierPrevious() {
  const userId = useSignedInId()
  const load = useLoad(copierPreviousOf(userId))
  return { ...load, isLoading: userId !== '' && !load.data }
}

/** After a first copy has ended, an empty list would deny that there was one until it is loaded anew. */
export function forgetThatNoneHasEnded(userId: string) {
  const { queryKey } = copierPreviousOf(userId)
  if (queryClient.getQueryData(queryKey)?.length === 0) void queryClient.resetQueries({ queryKey })
}
