import {
  apiPostCheckApiKey,
  apiPostRegisterApiKey,
  type ApiKeyInput,
} from '@/core/exchanges/apiKeys'
import { aboutKey } from '@/core/exchanges/aboutKey'
import { ApiFailure, quietDataOrThrow, type About } from '@/core/http/results'
import { askOnce } from '@/core/query/reload'
import { sendOnce } from '@/core/session/sendOnce'
import { meOf, reloadMe } from '@/core/session/useMe'

/** What the exchange lets the service do with a key. Raises when there is no answer to that. */
export async function checkKey(entry: ApiKeyInput) {
  const result = await quietDataOrThrow(apiPostCheckApiKey(entry))
  if (!result) throw new ApiFailure()
  return result
}

/** The registration of one typed key, by which `mayBeDone` knows it. */
export const registrationOf = ({ exchange, accessKey }: ApiKeyInput) =>
  `register key ${accessKey} of ${exchange}`

/** The id of a typed key that is connected already. */
export async function connectedKeyId(userId: string, entry: ApiKeyInput) {
  const me = await askOnce(meOf(userId))
  return me?.keys?.find(
    ({ exchange, api_key }) => exchange === entry.exchange && api_key === entry.accessKey,
  )?.key_id
}

/** Connects a key; its answer has the id that the key got. */
export const registerKey = (entry: ApiKeyInput, tell: (failure: unknown, about?: About) => void) =>
  sendOnce({
    what: registrationOf(entry),
    about: aboutKey(entry),
    call: () => apiPostRegisterApiKey(entry),
    async look(userId) {
      const id = await connectedKeyId(userId, entry)
      return id !== undefined && { key: { id } }
    },
    apply: () => reloadMe(),
    tell,
  })
