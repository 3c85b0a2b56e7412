import { useSyncExternalStore } from 'react'
import { openStore, type StoreEngine } from './engine'

const stores = new Map<string, StoreEngine>()

/** What the device keeps for one user lies in a store of its own. */
function storeOf(userId: string) {
  const store = stores.get(userId) ?? openStore(`user_${userId}_storage`)
  stores.set(userId, store)
  return store
}

// A store that can't be opened is an empty one.
function guarded<T>(action: () => T) {
  try {
    return action()
  } catch {
    return undefined
  }
}

/** A text that is kept for one user, current whoever writes it. */
export function useUserStoredString(userId: string, key: string) {
  const value = useSyncExternalStore(
    listener => {
      const stop = guarded(() => storeOf(userId).listen(listener))
      return () => stop?.()
    },
    () => guarded(() => storeOf(userId).getString(key)),
  )
  const setValue = (text: string) => guarded(() => storeOf(userId).set(key, text))
  return [value, setValue] as const
}
