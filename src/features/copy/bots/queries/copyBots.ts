import { queryOptions } from '@tanstack/react-query'
import { MINUTE, SECOND } from '@/core/config/time'
import { quietDataOrThrow } from '@/core/http/results'
import { patch } from '@/core/query/patch'
import { QueryCacheKeys } from '@/core/query/QueryCacheKeys'
import { queryClient } from '@/core/query/queryClient'
import { reload } from '@/core/query/reload'
import { useLoad } from '@/core/query/useLoad'
import { signedInId, useSignedInId } from '@/core/session/currentUser'
import { setPropertyOfUser } from '@/core/session/setPropertyOfUser'
import { keptOfUser } from '@/core/session/userQuery'
import {
  isLate,
  noteLateRow,
  rowsNow,
  takeRows,
  useKnownList,
  useMayLackRow,
} from '@/features/copy/shared/queries/lateRows'
import { apiFetchCopyBots, BotStatus, type CopyBot } from '../api/copyBots'

/** Shows how a bot has been left, also while the list lags behind. One without a status is gone. */
export function noteBot(userId: string, id: string, status?: BotStatus) {
  const { queryKey } = copyBotsOf(userId)
  noteLateRow(queryKey, id, status && { status })
  patch<CopyBot[]>(queryKey, bots => bots && rowsNow(queryKey, bots))
}

/** Whether the signed-in user may have a copy bot that the list lacks. */
export const useMayLackBot = () => useMayLackRow(copyBotsOf(useSignedInId()).queryKey)

function copyBotsOf(userId: string) {
  const queryKey = QueryCacheKeys.mine.getCopyBots(userId)
  return queryOptions({
    queryKey,
    ...keptOfUser(userId, async () => {
      const bots = takeRows(queryKey, (await quietDataOrThrow(apiFetchCopyBots()))?.bots ?? [])
      const isAnyRunning = bots.some(bot => bot.status === BotStatus.running)
      setPropertyOfUser(userId, 'has_active_copyBot', isAnyRunning)
      setPropertyOfUser(userId, 'copyBot_all_count', bots.length)
      return bots
    }),
    refetchInterval: () => (isLate(queryKey) ? 3 * SECOND : 10 * MINUTE),
  })
}

/** Loads what shows a bot anew. Nobody has to wait for that. */
export function reloadBots(userId: string) {
  void queryClient.invalidateQueries({
    // A bot's page may have been opened under another of its ids.
    queryKey: QueryCacheKeys.copyBot.keyId,
    // What is forgotten isn't asked for again.
    predicate: ({ state }) => state.data !== undefined,
  })
  void reload(copyBotsOf(userId))
}

/** Loads the user's copy bots again; worth waiting for, since it always settles. */
export const reloadCopyBots = () => reload(copyBotsOf(signedInId()))

/** The signed-in user's copy bots. */
export function useCopyBots() {
  const userId = useSignedInId()
  const load = useLoad(copyBotsOf(userId))
  return { ...load, copyBots: load.data, isLoading: userId !== '' && !load.data }
}

/** The same for whoever says that there are none. */
export const useKnownCopyBots = () =>
  useKnownList(copyBotsOf(useSignedInId()), bots => bots.length === 0)
