import { kvGetObj, kvSetObj } from './store'

function listOf(key: string) {
  const stored = kvGetObj<string[]>(key)
  return Array.isArray(stored) ? stored : []
}

/** A small list of texts for each user, such as the prompts that this user doesn't want to see again. */
export function useLocalStoreByUserId(prefix: string, userId = 'logout_user') {
  const key = `${prefix}_${userId}`
  return {
    key,
    neverAgainEvents: listOf(key),
    // Entries are only ever added: what another writer added since the reading stays.
    setNeverAgainEvents: (ofKey: string, events: string[]) =>
      kvSetObj(ofKey, [...new Set([...listOf(ofKey), ...events])]),
  }
}
