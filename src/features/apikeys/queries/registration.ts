import {
  apiPostCheckApiKey,
  apiPostRegisterApiKey,
  apiPostRegisterFastApiKey,
  type ApiKeyInput,
} from '@/core/exchanges/apiKeys'
import { ApiFailure, quietDataOrThrow } from '@/core/http/results'
import { askOnce } from '@/core/query/reload'
import { signedInId } from '@/core/session/currentUser'
import { sendOnce } from '@/core/session/sendOnce'
import { meOf, reloadMe } from '@/core/session/useMe'

/** What the exchange lets the service do with a key. Raises when there is no answer to that. */
export async function checkKey(entry: ApiKeyInput) {
  const result = await quietDataOrThrow(apiPostCheckApiKey(entry))
  if (!result) throw new ApiFailure()
  return result
}

/** Connects a key; its answer has the id that the key got. */
export const registerKey = (entry: ApiKeyInput, tell: (failure: unknown) => void) =>
  sendOnce({
    what: `register key ${entry.exchange}`,
    call: () => apiPostRegisterApiKey(entry),
    async look(userId) {
      const me = await askOnce(meOf(userId))
      const key = me?.keys?.find(
        ({ exchange, api_key }) => exchange === entry.exchange && api_key === entry.accessKey,
      )
      return key && { key: { id: key.key_id } }
    },
    apply: () => reloadMe(),
    tell,
  })

/** Connects the key that the exchange has made, with the code that its page returned. */
export async function registerFastKey(
  exchange: string,
  code: string,
  tell: (failure: unknown) => void,
) {
  const keysOf = async (userId: string) =>
    (await askOnce(meOf(userId)))?.keys?.filter(key => key.exchange === exchange) ?? []
  // The code isn't seen again: only a key that wasn't there before shows that it was taken.
  const known = await keysOf(signedInId()).catch(() => undefined)
  return sendOnce({
    what: `register key ${exchange}`,
    call: () => apiPostRegisterFastApiKey(exchange, code),
    async look(userId) {
      const added = (await keysOf(userId)).find(
        ({ key_id }) => known?.every(key => key.key_id !== key_id) ?? false,
      )
      return added && { key_id: added.key_id }
    },
    apply: () => void reloadMe(),
    tell,
  })
}
