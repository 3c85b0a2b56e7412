import type { ApiKeyRecord } from '@/core/exchanges/apiKeys'

/** What stands in place of the portfolio while no key has anything to show. */
export function cardForKeys(hasKeySummaries: boolean, keys: readonly ApiKeyRecord[] = []) {
  if (hasKeySummaries) return undefined
  if (keys.length === 0) return 'connect'
  return keys.some(key => key.is_active || key.is_first_time) ? 'connecting' : 'invalid'
}
