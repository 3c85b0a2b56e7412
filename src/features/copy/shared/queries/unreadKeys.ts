import { SECOND } from '@/core/config/time'
import { numberOf, type Figure } from '@/core/display/decimals'
import { queryClient } from '@/core/query/queryClient'
import { askOnce } from '@/core/query/reload'
import type { MeRecord } from '@/core/session/me'
import { meOf } from '@/core/session/useMe'

/** Why nobody knows what lies on a key: the service reads it for the first time, or can't read it any more. */
export type Unread = 'connecting' | 'inactive'

type Key = { id: string; exchange?: string; current_balance: Figure; total_balance?: Figure }

/** A key to choose from. The service may leave out where it is. */
export type KeyToChoose<K extends Key> = K & { exchange: string; unread?: Unread }

function unreadOf(
  { id, current_balance, total_balance = current_balance }: Key,
  me?: MeRecord,
): Unread | undefined {
  const own = me?.keys?.find(({ key_id }) => key_id === id)
  if (own?.is_active === false) return 'inactive'
  // One that isn't known yet has just been connected.
  return !numberOf(total_balance) && (!own || own.is_first_time) ? 'connecting' : undefined
}

/** The user's keys as `load` gives them, and which of them haven't been read: their balance of 0 is none. */
export async function keysToChoose<K extends Key>(
  userId: string,
  load: () => Promise<K[]>,
): Promise<KeyToChoose<K>[]> {
  const toChoose = (keys: K[], me?: MeRecord) =>
    keys.map(key => ({ ...key, exchange: key.exchange ?? '', unread: unreadOf(key, me) }))
  const options = meOf(userId)
  const known = queryClient.getQueryData(options.queryKey)
  const keys = toChoose(await load(), known)
  if (!keys.some(({ unread }) => unread)) return keys
  // What has been read by the time of this answer has its balance in the list that comes next.
  const me = await askOnce(options).catch(() => known)
  return toChoose(await load(), me)
}

/** How soon such a list is loaded anew: not at all once every key has been read. */
export const untilRead = ({ state }: { state: { data?: { unread?: Unread }[] } }) =>
  state.data?.some(({ unread }) => unread === 'connecting') ? 10 * SECOND : false
