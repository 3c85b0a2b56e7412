import { queryClient } from '@/core/query/queryClient'
import { askOnce } from '@/core/query/reload'
import { signedInId } from './currentUser'
import type { MeRecord } from './me'
import { meOf } from './useMe'

/**
 * For a key that the exchange itself makes, so that nobody knows it yet: called before it is registered,
 * it gives the look for it after silence.
 */
export function rememberKeys(exchange: string) {
  const before = queryClient.getQueryData<MeRecord>(meOf(signedInId()).queryKey)
  return async (userId: string) => {
    const me = await askOnce(meOf(userId))
    const isKnown = (id: string) => before?.keys?.some(({ key_id }) => key_id === id)
    // Without the keys from before, any of them could be the new one.
    return before && me?.keys?.find(key => key.exchange === exchange && !isKnown(key.key_id))
  }
}
