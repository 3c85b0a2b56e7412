import { queryOptions, useQuery } from '@tanstack/react-query'
import { quietDataOrThrow } from '@/core/http/results'
import { useFailure } from '@/core/query/failedLoads'
import { QueryCacheKeys } from '@/core/query/QueryCacheKeys'
import { reload } from '@/core/query/reload'
import { signedInId, useSignedInId } from '@/core/session/currentUser'
import { setPropertyOfUser } from '@/core/session/setPropertyOfUser'
import { keptOfUser } from '@/core/session/userQuery'
import { apiFetchCopyBots, BotStatus } from '../api/copyBots'

export const copyBotsOf = (userId: string) =>
  queryOptions({
    queryKey: QueryCacheKeys.mine.getCopyBots(userId),
    ...keptOfUser(userId, async () => {
      const bots = (await quietDataOrThrow(apiFetchCopyBots()))?.bots ?? []
      const isAnyRunning = bots.some(bot => bot.status === BotStatus.running)
      setPropertyOfUser(userId, 'has_active_copyBot', isAnyRunning)
      setPropertyOfUser(userId, 'copyBot_all_count', bots.length)
      return bots
    }),
    refetchInterval: 600_000,
  })

/** Loads the user's copy bots again; worth waiting for, since it always settles. */
export const reloadCopyBots = () => reload(copyBotsOf(signedInId()))

/** The signed-in user's copy bots. */
export function useCopyBots() {
  const options = copyBotsOf(useSignedInId())
  const { data: copyBots, isLoading, refetch } = useQuery(options)
  const failure = useFailure(options.queryKey)
  return { copyBots, isLoading, refetch, /** Why there is no list. */ failure }
}
