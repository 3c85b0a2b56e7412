import { getRandomBytes } from 'expo-crypto'
import * as SecureStore from 'expo-secure-store'
import { createMMKV } from 'react-native-mmkv'

export type StoreEngine = {
  getString(key: string): string | undefined
  getBoolean(key: string): boolean | undefined
  getNumber(key: string): number | undefined
  set(key: string, value: string | boolean | number): void
  remove(key: string): void
  addOnValueChangedListener(listener: (key: string) => void): { remove(): void }
}

const KEY_NAME = 'store-key'

// 24 random bytes are 32 characters, the longest key that the cipher takes.
function makeKey() {
  const key = btoa(String.fromCharCode(...getRandomBytes(24)))
  SecureStore.setItem(KEY_NAME, key)
  return key
}

/** Opens an encrypted store. Raises when the platform's key storage doesn't answer. */
export const openStore = (id: string): StoreEngine =>
  createMMKV({
    id,
    encryptionKey: SecureStore.getItem(KEY_NAME) ?? makeKey(),
    encryptionType: 'AES-256',
  })

/** Runs `start` once the stores can be read, which on Android is at once. */
export const whenStoresOpen = (start: () => void) => start()
