import { queryOptions, useQuery } from '@tanstack/react-query'
import { SECOND } from '@/core/config/time'
import { ApiFailure, quietDataOrThrow } from '@/core/http/results'
import { QueryCacheKeys } from '@/core/query/QueryCacheKeys'
import { queryClient } from '@/core/query/queryClient'
import { useLoadOf } from '@/core/query/useLoad'
import { useSignedInId } from '@/core/session/currentUser'
import { ofUser } from '@/core/session/userQuery'
import { apiFetchCopier, type CopyBotDetail } from '../api/copyBots'
import { takeSettings } from './limitOrders'

/** What a bot's screen has been refused is for the screen to say, which closes then. */
async function loadBot(copyBotId: string): Promise<CopyBotDetail> {
  const record = await quietDataOrThrow(apiFetchCopier(copyBotId))
  if (!record) throw new ApiFailure()
  return { ...record, settings: takeSettings(record) }
}

/** A bot's record, under whichever of its ids the screen was opened with. */
export const copyBotOf = (userId: string, copyBotId: string) =>
  queryOptions({
    queryKey: QueryCacheKeys.copyBot.getCopyBot(userId, copyBotId),
    ...ofUser(userId, () => loadBot(copyBotId)),
  })

/**
 * What a bot's end would close. The service may still name a position of which nothing is left; one without an
 * amount is open.
 */
export const openPositionsOf = ({ positions }: Pick<CopyBotDetail, 'positions'>) =>
  positions?.filter(({ amount }) => Number(amount) !== 0)

/** Begins the keys of all these records. */
export const everyCopyBotOf = (userId: string) =>
  QueryCacheKeys.copyBot.getCopyBot(userId, '').slice(0, -1)

/**
 * Of a bot that is gone nothing is shown again, not even while its page is opened once more, and nothing
 * is asked for: the service refuses it.
 */
export function forgetCopyBot(userId: string, id: string) {
  const cache = queryClient.getQueryCache()
  const records = cache
    .findAll({ queryKey: everyCopyBotOf(userId) })
    .filter(({ state }) => (state.data as CopyBotDetail | undefined)?.id === id)
  for (const record of records) {
    const openedWith = String(record.queryKey.at(-1))
    const queryKey = QueryCacheKeys.copyBot.getCopyBotHistory(userId, openedWith)
    for (const query of [record, ...cache.findAll({ queryKey })]) query.reset()
  }
}

/** The same for a bot in whose place a key has got another one. */
export function forgetFormerBot(userId: string, keyId: string, newId?: string) {
  const records = queryClient.getQueriesData<CopyBotDetail>({ queryKey: everyCopyBotOf(userId) })
  const former = records.find(([, bot]) => bot?.key_id === keyId && bot.id !== newId)?.[1]
  if (newId && former?.id) forgetCopyBot(userId, former.id)
}

/**
 * One copy bot of the signed-in user in full. The bot's screen passes `enabled` while it is in front, and
 * so keeps the record loaded; its sections only read it.
 */
export function useQueryGetCopier(copyBotId = '', enabled = false) {
  const userId = useSignedInId()
  return useQuery({
    ...copyBotOf(userId, copyBotId),
    enabled: enabled && copyBotId !== '' && userId !== '',
    refetchInterval: 30 * SECOND,
  })
}

/** A copy bot's record as a load, for the screen that keeps it. */
export const useCopierLoad = (copyBotId: string, query: ReturnType<typeof useQueryGetCopier>) =>
  useLoadOf(copyBotOf(useSignedInId(), copyBotId), query)
