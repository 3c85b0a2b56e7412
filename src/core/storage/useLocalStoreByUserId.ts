import { noteIn, useNotesIn } from './notes'

/** A guest's list is one of its own. */
const listOfUser = (prefix: string, userId = 'logout_user') => `${prefix}_${userId}`

/** A small list of texts for each user, such as the prompts that this user doesn't want to see again. */
export function useLocalStoreByUserId(prefix: string, userId?: string) {
  const key = listOfUser(prefix, userId)
  return { key, neverAgainEvents: useNotesIn(key), setNeverAgainEvents: noteIn }
}
