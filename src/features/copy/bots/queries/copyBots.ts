import { queryOptions } from '@tanstack/react-query'
import { atom } from 'jotai'
import { MINUTE, SECOND } from '@/core/config/time'
import { quietDataOrThrow } from '@/core/http/results'
import { QueryCacheKeys } from '@/core/query/QueryCacheKeys'
import { queryClient } from '@/core/query/queryClient'
import { askOnce, reload } from '@/core/query/reload'
import { useLoad } from '@/core/query/useLoad'
import { signedInId, useSignedInId } from '@/core/session/currentUser'
import { setPropertyOfUser } from '@/core/session/setPropertyOfUser'
import { keptOfUser } from '@/core/session/userQuery'
import { cellStore } from '@/core/state/cells'
import { useCell } from '@/core/state/useCell'
import { apiFetchCopyBots, BotStatus } from '../api/copyBots'

/** The users to whom an answer has named a copy bot, until their list has any. */
const awaitingBot = atom<readonly string[]>([])

export const awaitBot = (userId: string) => cellStore.set(awaitingBot, ids => [...ids, userId])

/** Whether the signed-in user has a first copy bot that the list lacks. */
export const useIsBotAwaited = () => useCell(awaitingBot, ids => ids.includes(signedInId()))

export const copyBotsOf = (userId: string) =>
  queryOptions({
    queryKey: QueryCacheKeys.mine.getCopyBots(userId),
    ...keptOfUser(userId, async () => {
      const bots = (await quietDataOrThrow(apiFetchCopyBots()))?.bots ?? []
      if (bots.length > 0) cellStore.set(awaitingBot, ids => ids.filter(id => id !== userId))
      const isAnyRunning = bots.some(bot => bot.status === BotStatus.running)
      setPropertyOfUser(userId, 'has_active_copyBot', isAnyRunning)
      setPropertyOfUser(userId, 'copyBot_all_count', bots.length)
      return bots
    }),
    refetchInterval: () => (cellStore.get(awaitingBot).includes(userId) ? 3 * SECOND : 10 * MINUTE),
  })

/** Loads what shows a bot anew. Nobody has to wait for that. */
export function reloadBots(userId: string) {
  void queryClient.invalidateQueries({
    // A bot's page may have been opened under another of its ids.
    queryKey: QueryCacheKeys.copyBot.keyId,
    // What is forgotten isn't asked for again.
    predicate: ({ state }) => state.data !== undefined,
  })
  const { queryKey } = copyBotsOf(userId)
  // Where one try fails, the query goes on until it has the list.
  askOnce(copyBotsOf(userId)).catch(() => void queryClient.invalidateQueries({ queryKey }))
}

/** Loads the user's copy bots again; worth waiting for, since it always settles. */
export const reloadCopyBots = () => reload(copyBotsOf(signedInId()))

/** The signed-in user's copy bots. */
export function useCopyBots() {
  const userId = useSignedInId()
  const load = useLoad(copyBotsOf(userId))
  return { ...load, copyBots: load.data, isLoading: userId !== '' && !load.data }
}
