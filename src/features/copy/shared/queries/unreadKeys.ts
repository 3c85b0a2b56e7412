import { SECOND } from '@/core/config/time'
import type { ApiKeyRecord } from '@/core/exchanges/apiKeys'
import { queryClient } from '@/core/query/queryClient'
import { askOnce } from '@/core/query/reload'
import { meOf } from '@/core/session/useMe'

/** Why nobody knows what lies on a key: the service reads it for the first time, or can't read it any more. */
export type Unread = 'connecting' | 'inactive'

type Key = { id: string; exchange?: string; current_balance: number; total_balance?: number }

/** A key to choose from. The service may leave out where it is. */
export type KeyToChoose<K extends Key> = K & { exchange: string; unread?: Unread }

function unreadOf({ current_balance, total_balance = current_balance }: Key, own?: ApiKeyRecord) {
  if (own?.is_active === false) return 'inactive'
  return own?.is_first_time && !total_balance ? 'connecting' : undefined
}

/** The user's keys as `load` gives them, and which of them haven't been read: their balance of 0 is none. */
export async function keysToChoose<K extends Key>(
  userId: string,
  load: () => Promise<K[]>,
): Promise<KeyToChoose<K>[]> {
  const options = meOf(userId)
  const known = queryClient.getQueryData(options.queryKey)
  const isAnyNew = known?.keys?.some(key => key.is_first_time)
  // Asked for first: what has been read by then has its balance in the list that comes next.
  const me = isAnyNew ? await askOnce(options).catch(() => known) : known
  const keys = await load()
  return keys.map(key => ({
    ...key,
    exchange: key.exchange ?? '',
    unread: unreadOf(
      key,
      me?.keys?.find(({ key_id }) => key_id === key.id),
    ),
  }))
}

/** How soon such a list is loaded anew: not at all once every key has been read. */
export const untilRead = ({ state }: { state: { data?: { unread?: Unread }[] } }) =>
  state.data?.some(({ unread }) => unread === 'connecting') ? 10 * SECOND : false
