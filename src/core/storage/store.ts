import { openStore, type StoreEngine } from './engine'

let defaultStore: StoreEngine | undefined

/** The app's one default store, opened on first use. */
export const getStore = () => (defaultStore ??= openStore('default'))

// Nothing that the device does to a store may stop the app: a failed read is an absent value, a
// failed write leaves the value as it was.
export function guarded<T>(action: () => T): T | undefined {
  try {
    return action()
  } catch {
    return undefined
  }
}

// Callers rely on null for an empty text, a stored false and a stored 0, and bring their own default.
export const kvGetString = (key: string) => guarded(() => getStore().getString(key)) || null
export const kvGetBoolean = (key: string) => guarded(() => getStore().getBoolean(key)) || null
export const kvGetNumber = (key: string) => guarded(() => getStore().getNumber(key)) || null

export const kvSetString = (key: string, value: string) => write(key, value)
export const kvSetBoolean = (key: string, value: boolean) => write(key, value)
export const kvSetNumber = (key: string, value: number) => write(key, value)

function write(key: string, value: string | boolean | number) {
  guarded(() => getStore().set(key, value))
}

export function kvGetObj<T>(key: string): T | null {
  const text = kvGetString(key)
  return text === null ? null : parseJson<T>(text)
}

export function kvSetObj(key: string, value: unknown) {
  const text = guarded(() => JSON.stringify(value))
  if (text !== undefined) write(key, text)
}

export function kvRemove(key: string) {
  guarded(() => getStore().remove(key))
}

export const parseJson = <T>(text: string) => guarded(() => JSON.parse(text) as T) ?? null
