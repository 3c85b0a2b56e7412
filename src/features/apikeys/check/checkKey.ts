import { apiPostCheckApiKey, type ApiKeyInput } from '@/core/exchanges/apiKeys'
import { ApiFailure, quietDataOrThrow } from '@/core/http/results'

/** What the exchange lets the service do with a key. Raises when there is no answer to that. */
export async function checkKey(entry: ApiKeyInput) {
  const result = await quietDataOrThrow(apiPostCheckApiKey(entry))
  if (!result) throw new ApiFailure()
  return result
}
