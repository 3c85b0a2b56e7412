import { useSyncExternalStore } from 'react'
import {
  getStore,
  guarded,
  kvRemove,
  kvSetBoolean,
  kvSetNumber,
  kvSetObj,
  kvSetString,
  parseJson,
} from './store'

const listeners = new Map<string, Set<() => void>>()

function subscribe(key: string, listener: () => void) {
  if (listeners.size === 0) watchStore()
  const ofKey = listeners.get(key) ?? new Set()
  listeners.set(key, ofKey.add(listener))
  return () => void ofKey.delete(listener)
}

// One listener on the store serves all bindings.
const watchStore = () =>
  guarded(() => getStore().listen(key => listeners.get(key)?.forEach(listener => listener())))

const useStored = <T>(key: string, read: () => T | undefined) =>
  useSyncExternalStore(
    listener => subscribe(key, listener),
    () => guarded(read),
  )

const setterOf =
  <T>(key: string, write: (key: string, value: T) => void) =>
  (value: T | undefined) =>
    value === undefined ? kvRemove(key) : write(key, value)

/** The text of a key, kept current whoever writes it; setting no value deletes the key. */
export const useStoredString = (key: string) =>
  [useStored(key, () => getStore().getString(key)), setterOf(key, kvSetString)] as const

export const useStoredBoolean = (key: string) =>
  [useStored(key, () => getStore().getBoolean(key)), setterOf(key, kvSetBoolean)] as const

export const useStoredNumber = (key: string) =>
  [useStored(key, () => getStore().getNumber(key)), setterOf(key, kvSetNumber)] as const

// Every reader gets the same record until its text changes, so that effects can depend on it.
const parsed = new Map<string, { text: string; value: unknown }>()

function parseOnce<T>(key: string, text: string) {
  const known = parsed.get(key)
  if (known?.text === text) return known.value as T
  const value = parseJson<T>(text) ?? undefined
  parsed.set(key, { text, value })
  return value
}

export function useStoredJson<T>(key: string) {
  const text = useStored(key, () => getStore().getString(key))
  return [text ? parseOnce<T>(key, text) : undefined, setterOf<T>(key, kvSetObj)] as const
}
