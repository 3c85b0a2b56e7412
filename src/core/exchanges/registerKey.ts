import type { ApiResult } from '@/core/http/api'
import { tellOfFailure, type About } from '@/core/http/results'
import { patch } from '@/core/query/patch'
import { askOnce } from '@/core/query/reload'
import { rememberUser, signedInId } from '@/core/session/currentUser'
import type { MeRecord } from '@/core/session/me'
import { sendOnce, useIsUnderWay } from '@/core/session/sendOnce'
import { knownBefore } from '@/core/session/unlessMade'
import { meOf, reloadMe } from '@/core/session/useMe'
import { aboutKey } from './aboutKey'
import {
  apiPostRegisterApiKey,
  IPStatus,
  KeyPermission,
  type ApiKeyInput,
  type ApiKeyRecord,
} from './apiKeys'

type Tell = (failure: unknown, about?: About) => void

const keysAt = async (exchange: string, userId: string) =>
  (await askOnce(meOf(userId)))?.keys?.filter(key => key.exchange === exchange) ?? []

/** The registration of one typed key, by which `mayBeDone` knows it. */
export const registrationOf = ({ exchange, accessKey }: ApiKeyInput) =>
  `register key ${accessKey} of ${exchange}`

/** The id of a typed key that is connected already. */
export async function connectedKeyId(userId: string, { exchange, accessKey }: ApiKeyInput) {
  const keys = await keysAt(exchange, userId)
  return keys.find(({ api_key }) => api_key === accessKey)?.key_id
}

/** After a key was connected: the user has it, even if nothing newer comes. The exchange is still to tell the rest. */
function takeAsConnected(userId: string, id: string | undefined, entry: ApiKeyInput) {
  const key = {
    key_id: id ?? '',
    exchange: entry.exchange,
    name: entry.name,
    api_key: entry.accessKey ?? '',
    is_active: true,
    is_first_time: true,
    permission: KeyPermission.Order,
    ip_status: IPStatus.SET,
    expire_at: 0,
  }
  patch<MeRecord>(meOf(userId).queryKey, me => {
    const keys = me?.keys ?? []
    return !id || keys.some(({ key_id }) => key_id === id) ? me : { ...me, keys: [...keys, key] }
  })
  return reloadMe()
}

/** Connects a typed key; its answer has the id that the key got. */
export const registerKey = (entry: ApiKeyInput, tell: Tell) =>
  sendOnce({
    what: registrationOf(entry),
    about: aboutKey(entry),
    call: () => apiPostRegisterApiKey(entry),
    async look(userId) {
      const id = await connectedKeyId(userId, entry)
      return id !== undefined && { key: { id } }
    },
    apply: (userId, { key }) => takeAsConnected(userId, key?.id, entry),
    tell,
  })

const madeAt = (exchange: string) => `register key ${exchange}`

export const useIsKeyBeingMade = (exchange: string) => useIsUnderWay(madeAt(exchange))

/** What the service calls a key that an exchange has made depends on the call. */
type MadeKey = { key?: { id: string }; key_id?: string }

/** Connects a key that the exchange itself has made, with the code that its page returned. */
export function registerMadeKey(
  exchange: string,
  call: () => Promise<ApiResult<MadeKey>>,
  tell: Tell = tellOfFailure,
) {
  const isSameUser = rememberUser()
  const what = madeAt(exchange)
  let known: ApiKeyRecord[] | undefined
  return sendOnce({
    what,
    about: aboutKey({ exchange }),
    async call() {
      // Nobody knows the new key yet: only one that wasn't there before shows that the code was taken.
      const keys = await keysAt(exchange, signedInId()).catch(() => undefined)
      // A notification may have switched accounts meanwhile, and the key would be the other one's.
      if (!isSameUser()) throw new Error('Another user is current.')
      known = knownBefore(what, keys)
      return call()
    },
    async look(userId) {
      const keys = known && (await keysAt(exchange, userId))
      const added = keys?.find(({ key_id }) => !known?.some(old => old.key_id === key_id))
      return added && { key_id: added.key_id }
    },
    apply: (userId, { key, key_id }) => takeAsConnected(userId, key?.id ?? key_id, { exchange }),
    tell,
  })
}
