import { useStoredBoolean, useStoredList } from './bindings'
import { getStore, kvGetBoolean, kvGetList, kvSetBoolean, kvSetObj } from './store'

// What this device has shown, or somebody doesn't want to see again. No note is ever taken back.

/** Of what comes only once, as a rule whoever is signed in: its key alone says whether it came. */
export const isNoted = (key: string) => kvGetBoolean(key) === true
export const note = (key: string, store = getStore) => kvSetBoolean(key, true, store)
export const useIsNoted = (key: string, store = getStore) =>
  useStoredBoolean(key, store)[0] === true

/** Of one kind of things, each of which comes once: the ids of those that came. */
export const useNotesIn = (key: string, store = getStore) => useStoredList<string>(key, store)[0]
/** What another writer has added since the reading stays. */
export const noteIn = (key: string, ids: readonly string[], store = getStore) =>
  kvSetObj(key, [...new Set([...kvGetList<string>(key, store), ...ids])], store)
