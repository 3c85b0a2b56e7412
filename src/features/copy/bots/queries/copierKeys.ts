import { useIsFocused } from '@react-navigation/native'
import { queryOptions } from '@tanstack/react-query'
import { apiCopierKeyRefresh } from '@/core/exchanges/apiKeys'
import { dataOr } from '@/core/http/results'
import { useLoad } from '@/core/query/useLoad'
import { signedInId, useSignedInId } from '@/core/session/currentUser'
import { ofUser } from '@/core/session/userQuery'
import { keysToChoose, untilRead } from '@/features/copy/shared/queries/unreadKeys'
import { apiFetchCopierKeys } from '../api/copierKeys'

const copierKeysOf = (userId: string, leaderId: string, exchange: string) =>
  queryOptions({
    queryKey: ['copierKeys', userId, leaderId, exchange],
    ...ofUser(userId, async () => {
      const keys = await keysToChoose(userId, () => dataOr(apiFetchCopierKeys(leaderId), []))
      // The exchange may have given the permission since: the next load tells.
      const unsure = keys.filter(key => key.exchange === exchange && !key.trade_permission)
      if (signedInId() === userId)
        unsure.forEach(({ id }) => void apiCopierKeyRefresh(id).catch(() => {}))
      return keys
    }),
  })

/**
 * The user's keys, as they stand towards copying a leader at that exchange. They are loaded whenever the
 * screen is in view: one may have been connected meanwhile.
 */
export function useCopierKeys(leaderId: string, exchange = '') {
  const userId = useSignedInId()
  const isFocused = useIsFocused()
  return useLoad({
    ...copierKeysOf(userId, leaderId, exchange),
    enabled: isFocused && userId !== '' && leaderId !== '' && exchange !== '',
    refetchInterval: untilRead,
  })
}
