import { noteIn, useNotesIn } from './notes'

/** A guest's list is one of its own. */
const listOfUser = (prefix: string, userId = 'logout_user') => `${prefix}_${userId}`

/**
 * A small list of texts for each user, such as the prompts that this user doesn't want to see again. What was put
 * away on this phone by a guest stays so for whoever signs in.
 */
export function useLocalStoreByUserId(prefix: string, userId?: string) {
  const key = listOfUser(prefix, userId)
  const neverAgainEvents = [...new Set([...useNotesIn(listOfUser(prefix)), ...useNotesIn(key)])]
  return { key, neverAgainEvents, setNeverAgainEvents: noteIn }
}
