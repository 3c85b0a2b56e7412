import { queryOptions, useQuery } from '@tanstack/react-query'
import { dataOr, refusalOf } from '@/core/http/results'
import { useFailure } from '@/core/query/failedLoads'
import { QueryCacheKeys } from '@/core/query/QueryCacheKeys'
import { reload } from '@/core/query/reload'
import { signedInId, useSignedInId } from '@/core/session/currentUser'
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

/** Loads them again; worth waiting for, since it always settles. */
export const reloadCopierPrevious = () => reload(copierPreviousOf(signedInId()))

/** The signed-in user's copy bots that have ended. */
export function useQueryGetCopierPrevious() {
  const options = copierPreviousOf(useSignedInId())
  const { data, isLoading, refetch } = useQuery(options)
  const failure = useFailure(options.queryKey)
  return { data, isLoading, refetch, /** Why there is no list. */ failure }
}
