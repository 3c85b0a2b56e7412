import { quietDataOrThrow, successOnly } from '@/core/http/results'
import { queryClient } from '@/core/query/queryClient'
import { QueryCacheKeys } from '@/core/query/QueryCacheKeys'
import { askOnce } from '@/core/query/reload'
import { sendOnce, useIsUnderWay } from '@/core/session/sendOnce'
import { apiCopybotDelete, apiCopybotStop, apiFetchCopyBots, BotStatus } from '../api/copyBots'
import { forgetCopyBot } from './copyBot'
import { copyBotsOf } from './copyBots'

const expire = (queryKey: readonly unknown[]) => queryClient.invalidateQueries({ queryKey })

/** Brings the list of bots up to date with one try, and lets whatever else shows the bot load it anew. */
async function showChange(userId: string) {
  void queryClient.invalidateQueries({
    // A bot's page may have been opened under another of its ids.
    queryKey: QueryCacheKeys.copyBot.keyId,
    // What is forgotten isn't asked for again.
    predicate: ({ state }) => state.data !== undefined,
  })
  await askOnce(copyBotsOf(userId)).catch(() => void expire(copyBotsOf(userId).queryKey))
}

const stopOf = (id = '') => `stop copy bot ${id}`
export const useIsStopUnderWay = (id?: string) => useIsUnderWay(stopOf(id))

/** Lets a bot copy nothing any more. Its open positions are closed, or left to the user. */
export const stopCopyBot = (id: string, closePositions: boolean) =>
  sendOnce({
    what: stopOf(id),
    call: () => successOnly(apiCopybotStop(id, closePositions)),
    async look(userId) {
      const bots = await askOnce(copyBotsOf(userId))
      return bots?.some(bot => bot.id === id && bot.status === BotStatus.paused)
    },
    apply: showChange,
  })

const unlinkOf = (id = '') => `unlink copy bot ${id}`
export const useIsUnlinkUnderWay = (id?: string) => useIsUnderWay(unlinkOf(id))

/** Ends a stopped bot for good, and with it the positions that are still open. */
export const unlinkCopyBot = (id: string) =>
  sendOnce({
    what: unlinkOf(id),
    call: () => successOnly(apiCopybotDelete(id, true)),
    async look() {
      // An answer without a list doesn't say that the bot is gone.
      const { bots } = (await quietDataOrThrow(apiFetchCopyBots())) ?? {}
      return bots && !bots.some(bot => bot.id === id)
    },
    apply(userId) {
      forgetCopyBot(userId, id)
      // Nobody has to wait for the list: the bot isn't there to be seen any more.
      void showChange(userId)
    },
  })
