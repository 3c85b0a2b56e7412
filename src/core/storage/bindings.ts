import { useSyncExternalStore } from 'react'
import { changesOf } from './changes'
import type { StoreEngine } from './engine'
import {
  getStore,
  guarded,
  kvRemove,
  kvSetBoolean,
  kvSetNumber,
  kvSetObj,
  kvSetString,
  listIn,
  parseJson,
  type Store,
} from './store'

// One listener on a store serves all its bindings.
const listeners = new Map<Store, Map<string, Set<() => void>>>()

function listenersOf(store: Store) {
  const known = listeners.get(store)
  if (known) return known
  const created = new Map<string, Set<() => void>>()
  listeners.set(store, created)
  // Also where the store itself can't be opened yet.
  changesOf(store.id).listen(key => created.get(key)?.forEach(listener => listener()))
  return created
}

function subscribe(store: Store, key: string, listener: () => void) {
  const ofStore = listenersOf(store)
  const ofKey = ofStore.get(key) ?? new Set()
  ofStore.set(key, ofKey.add(listener))
  return () => void ofKey.delete(listener)
}

const useStored = <T>(key: string, store: Store, read: (store: StoreEngine) => T | undefined) =>
  useSyncExternalStore(
    listener => subscribe(store, key, listener),
    () => guarded(() => read(store())),
  )

const setterOf =
  <T>(key: string, store: Store, write: (key: string, value: T, store: Store) => void) =>
  (value: T | undefined) =>
    value === undefined ? kvRemove(key, store) : write(key, value, store)

const useBinding = <T>(
  key: string,
  store: Store,
  read: (store: StoreEngine) => T | undefined,
  write: (key: string, value: T, store: Store) => void,
) => [useStored(key, store, read), setterOf(key, store, write)] as const

/** The text of a key, kept current whoever writes it; setting no value deletes the key. */
export const useStoredString = (key: string, store = getStore) =>
  useBinding(key, store, ({ getString }) => getString(key), kvSetString)
export const useStoredBoolean = (key: string, store = getStore) =>
  useBinding(key, store, ({ getBoolean }) => getBoolean(key), kvSetBoolean)
export const useStoredNumber = (key: string, store = getStore) =>
  useBinding(key, store, ({ getNumber }) => getNumber(key), kvSetNumber)

// Every reader gets the same record until its text changes, so that effects can depend on it.
const parsed = new WeakMap<Store, Map<string, { text: string; value: unknown }>>()

function parseOnce<T>(key: string, store: Store, text: string) {
  const ofStore = parsed.get(store) ?? new Map<string, { text: string; value: unknown }>()
  parsed.set(store, ofStore)
  const known = ofStore.get(key)
  if (known?.text === text) return known.value as T
  const value = parseJson<T>(text) ?? undefined
  ofStore.set(key, { text, value })
  return value
}

export function useStoredJson<T>(key: string, store = getStore) {
  const text = useStored(key, store, ({ getString }) => getString(key))
  return [
    text ? parseOnce<T>(key, store, text) : undefined,
    setterOf<T>(key, store, kvSetObj),
  ] as const
}

/** The same for a list, which is empty while there is none. */
export function useStoredList<T>(key: string, store = getStore) {
  const [stored, setStored] = useStoredJson<readonly T[]>(key, store)
  return [listIn<T>(stored), setStored] as const
}
