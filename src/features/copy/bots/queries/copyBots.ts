import { queryOptions } from '@tanstack/react-query'
import { atom } from 'jotai'
import { MINUTE, SECOND } from '@/core/config/time'
import { quietDataOrThrow } from '@/core/http/results'
import { patch } from '@/core/query/patch'
import { QueryCacheKeys } from '@/core/query/QueryCacheKeys'
import { queryClient } from '@/core/query/queryClient'
import { askOnce, reload } from '@/core/query/reload'
import { useLoad } from '@/core/query/useLoad'
import { signedInId, useSignedInId } from '@/core/session/currentUser'
import { setPropertyOfUser } from '@/core/session/setPropertyOfUser'
import { keptOfUser } from '@/core/session/userQuery'
import { cellStore } from '@/core/state/cells'
import { useCell } from '@/core/state/useCell'
import { apiFetchCopyBots, BotStatus, type CopyBot } from '../api/copyBots'
import { LAG } from './limitOrders'

type Awaited = Pick<CopyBot, 'id'> & { userId: string; status?: BotStatus; since: number }

/** Bots as an answer has told of them, until the list shows them so. */
const awaitedBots = atom<readonly Awaited[]>([])

const awaitedOf = (userId: string) =>
  cellStore.get(awaitedBots).filter(bot => bot.userId === userId && Date.now() < bot.since + LAG)

/** Shows how a bot has been left, also while the list lags behind. One without a status is gone. */
export function awaitBot(userId: string, id: string, status?: BotStatus) {
  const awaited = { userId, id, status, since: Date.now() }
  cellStore.set(awaitedBots, all => [...all.filter(bot => bot.id !== id), awaited])
  patch<CopyBot[]>(copyBotsOf(userId).queryKey, bots => bots && asAwaited(userId, bots))
}

const asAwaited = (userId: string, bots: readonly CopyBot[]) =>
  bots.flatMap(bot => {
    const awaited = awaitedOf(userId).find(({ id }) => id === bot.id)
    if (!awaited) return bot
    return awaited.status ? { ...bot, status: awaited.status } : []
  })

function awaitNoLonger(userId: string, bots: readonly CopyBot[]) {
  const left = awaitedOf(userId).filter(
    ({ id, status }) => bots.find(bot => bot.id === id)?.status !== status,
  )
  cellStore.set(awaitedBots, all => [...all.filter(bot => bot.userId !== userId), ...left])
}

/** Whether the signed-in user has a copy bot that the list lacks. */
export const useIsBotAwaited = () =>
  useCell(awaitedBots, all => all.some(({ userId, status }) => status && userId === signedInId()))

export const copyBotsOf = (userId: string) =>
  queryOptions({
    queryKey: QueryCacheKeys.mine.getCopyBots(userId),
    ...keptOfUser(userId, async () => {
      const listed = (await quietDataOrThrow(apiFetchCopyBots()))?.bots ?? []
      awaitNoLonger(userId, listed)
      const bots = asAwaited(userId, listed)
      const isAnyRunning = bots.some(bot => bot.status === BotStatus.running)
      setPropertyOfUser(userId, 'has_active_copyBot', isAnyRunning)
      setPropertyOfUser(userId, 'copyBot_all_count', bots.length)
      return bots
    }),
    refetchInterval: () => (awaitedOf(userId).length > 0 ? 3 * SECOND : 10 * MINUTE),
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
