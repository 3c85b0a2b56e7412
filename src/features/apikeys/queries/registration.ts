import {
  apiPostCheckApiKey,
  apiPostRegisterApiKey,
  type ApiKeyInput,
} from '@/core/exchanges/apiKeys'
import { ApiFailure, quietDataOrThrow } from '@/core/http/results'
import { askOnce } from '@/core/query/reload'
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
