import { kvGetObj, kvSetObj } from './store'

/** A small list of texts for each user, such as the prompts that this user doesn't want to see again. */
export function useLocalStoreByUserId(prefix: string, userId = 'logout_user') {
  const key = `${prefix}_${userId}`
  const stored = kvGetObj<string[]>(key)
  return {
    key,
    neverAgainEvents: Array.isArray(stored) ? stored : [],
    setNeverAgainEvents: (ofKey: string, events: string[]) => kvSetObj(ofKey, events),
  }
}
