import { getRandomBytes } from 'expo-crypto'
import * as SecureStore from 'expo-secure-store'
import { createMMKV, deleteMMKV } from 'react-native-mmkv'
import { changesOf } from './changes'

export type StoreEngine = {
  getString(key: string): string | undefined
  getBoolean(key: string): boolean | undefined
  getNumber(key: string): number | undefined
  set(key: string, value: string | boolean | number): void
  remove(key: string): void
}

function keyOf(id: string) {
  const name = `store-key.${id}`
  const known = SecureStore.getItem(name)
  if (known) return known
  // A move to a new phone may bring the store's file without its key. No other key can read it.
  deleteMMKV(id)
  // 24 random bytes are 32 characters, the longest key that the cipher takes.
  const made = btoa(String.fromCharCode(...getRandomBytes(24)))
  SecureStore.setItem(name, made)
  return made
}

/** Opens an encrypted store. Raises when the platform's key storage doesn't answer. */
export function openStore(id: string): StoreEngine {
  const store = createMMKV({ id, encryptionKey: keyOf(id), encryptionType: 'AES-256' })
  // The library's own listeners hear of a change only after the caller has gone on.
  const changes = changesOf(id)
  return {
    getString: key => store.getString(key),
    getBoolean: key => store.getBoolean(key),
    getNumber: key => store.getNumber(key),
    set(key, value) {
      store.set(key, value)
      changes.emit(key)
    },
    remove(key) {
      store.remove(key)
      changes.emit(key)
    },
  }
}

/** Runs `start` once the stores can be read, which on Android is at once. */
export const whenStoresOpen = (start: () => void) => start()
