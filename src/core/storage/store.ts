import { changesOf } from './changes'
import { openStore, type StoreEngine } from './engine'

/** A store of the device, opened on first use. */
export type Store = (() => StoreEngine) & { id: string }

type Value = string | boolean | number

function storeNamed(id: string): Store {
  let opened: StoreEngine | undefined
  const engine = () => (opened ??= openStore(id))

  // What the device refuses to keep, with no space left or a failing key storage, holds for this run: a password
  // that was right would otherwise lead nowhere, without a word. A removal is kept as `undefined`.
  const refused = new Map<string, Value | undefined>()
  const change = (key: string, value: Value | undefined, keep: () => void) => {
    refused.delete(key)
    try {
      keep()
    } catch {
      refused.set(key, value)
      changesOf(id).emit(key)
    }
  }
  const read = <T extends Value>(key: string, type: string, ask: () => T | undefined) => {
    if (!refused.has(key)) return ask()
    const value = refused.get(key)
    return typeof value === type ? (value as T) : undefined
  }

  const store: StoreEngine = {
    getString: key => read(key, 'string', () => engine().getString(key)),
    getBoolean: key => read(key, 'boolean', () => engine().getBoolean(key)),
    getNumber: key => read(key, 'number', () => engine().getNumber(key)),
    set: (key, value) => change(key, value, () => engine().set(key, value)),
    remove: key => change(key, undefined, () => engine().remove(key)),
  }
  return Object.assign(() => store, { id })
}

/** The app's one default store. */
export const getStore = storeNamed('default')

const userStores = new Map<string, Store>()

/** What the device keeps for one user. Whatever reads or writes the default store takes this one as well. */
export function userStore(userId: string) {
  const store = userStores.get(userId) ?? storeNamed(`user_${userId}_storage`)
  userStores.set(userId, store)
  return store
}

// Nothing that the device does to a store may stop the app: a failed read is an absent value.
export function guarded<T>(action: () => T): T | undefined {
  try {
    return action()
  } catch {
    return undefined
  }
}

// Callers rely on null for an empty text, a stored false and a stored 0, and bring their own default.
export const kvGetString = (key: string, store = getStore) =>
  guarded(() => store().getString(key)) || null
export const kvGetBoolean = (key: string, store = getStore) =>
  guarded(() => store().getBoolean(key)) || null
export const kvGetNumber = (key: string, store = getStore) =>
  guarded(() => store().getNumber(key)) || null

function kvSet(key: string, value: string | boolean | number, store = getStore) {
  guarded(() => store().set(key, value))
}
export const kvSetString: (key: string, value: string, store?: Store) => void = kvSet
export const kvSetBoolean: (key: string, value: boolean, store?: Store) => void = kvSet
export const kvSetNumber: (key: string, value: number, store?: Store) => void = kvSet

export function kvGetObj<T>(key: string, store = getStore): T | null {
  const text = kvGetString(key, store)
  return text === null ? null : parseJson<T>(text)
}

const NONE: never[] = []
const isThere = (entry: unknown): boolean => entry !== null

/**
 * The list in what was stored, which may be damaged or from another version of the app. A whole list stays the
 * same one, so that effects can depend on it.
 */
export function listIn<T>(stored: unknown, isEntry = isThere): readonly T[] {
  if (!Array.isArray(stored)) return NONE
  return stored.every(isEntry) ? stored : stored.filter(isEntry)
}

export const kvGetList = <T>(key: string, store = getStore) => listIn<T>(kvGetObj(key, store))

export function kvSetObj(key: string, value: unknown, store = getStore) {
  const text = guarded(() => JSON.stringify(value))
  if (text !== undefined) kvSet(key, text, store)
}

export function kvRemove(key: string, store = getStore) {
  guarded(() => store().remove(key))
}

export const parseJson = <T>(text: string) => guarded(() => JSON.parse(text) as T) ?? null
