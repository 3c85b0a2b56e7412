import { changesOf } from './changes'
import type { StoreEngine } from './engine'

// The stores are synchronous, the browser's cipher isn't: all values are decrypted before the app
// starts, then read from memory, and each write is encrypted behind it. The key can be used by this
// page but not read out, so what lies in the browser's storage is worth nothing without the browser.
type Value = string | boolean | number
type Entry = { store: string; key: string }

const PREFIX = 'quillorn:'
const values = new Map<string, Map<string, Value>>()
const writes = new Map<string, Promise<void>>()
let cipherKey: CryptoKey

const nameOf = ({ store, key }: Entry) => `${PREFIX}${store}:${key}`

function entryOf(name: string): Entry | undefined {
  const [, store, key] = /^quillorn:([^:]*):(.*)$/s.exec(name) ?? []
  return store === undefined || key === undefined ? undefined : { store, key }
}

function valuesOf(store: string) {
  const known = values.get(store)
  if (known) return known
  const created = new Map<string, Value>()
  values.set(store, created)
  return created
}

function change({ store, key }: Entry, value: Value | undefined) {
  if (value === undefined) valuesOf(store).delete(key)
  else valuesOf(store).set(key, value)
  changesOf(store).emit(key)
}

async function encrypt(value: Value) {
  const iv = crypto.getRandomValues(new Uint8Array(12))
  const text = new TextEncoder().encode(JSON.stringify(value))
  const hidden = await crypto.subtle.encrypt({ name: 'AES-GCM', iv }, cipherKey, text)
  let bytes = ''
  for (const byte of [...iv, ...new Uint8Array(hidden)]) bytes += String.fromCharCode(byte)
  return btoa(bytes)
}

async function decrypt(stored: string): Promise<Value | undefined> {
  try {
    const bytes = Uint8Array.from(atob(stored), letter => letter.charCodeAt(0))
    const iv = bytes.slice(0, 12)
    const text = await crypto.subtle.decrypt({ name: 'AES-GCM', iv }, cipherKey, bytes.slice(12))
    return JSON.parse(new TextDecoder().decode(text))
  } catch {
    return undefined
  }
}

// Writes of one key follow each other; the last one reads the value as it is by then.
function persist(entry: Entry) {
  const name = nameOf(entry)
  const write = async () => {
    const value = valuesOf(entry.store).get(entry.key)
    try {
      if (value === undefined) localStorage.removeItem(name)
      else localStorage.setItem(name, await encrypt(value))
    } catch {
      // A full or forbidden storage keeps the value for this run only.
    }
  }
  writes.set(name, (writes.get(name) ?? Promise.resolve()).then(write))
}

export function openStore(id: string): StoreEngine {
  const own = valuesOf(id)
  const read = <T extends Value>(key: string, type: string) => {
    const value = own.get(key)
    return typeof value === type ? (value as T) : undefined
  }
  return {
    getString: key => read<string>(key, 'string'),
    getBoolean: key => read<boolean>(key, 'boolean'),
    getNumber: key => read<number>(key, 'number'),
    set(key, value) {
      change({ store: id, key }, value)
      persist({ store: id, key })
    },
    remove(key) {
      change({ store: id, key }, undefined)
      persist({ store: id, key })
    },
  }
}

const settled = <T>(request: IDBRequest<T>) =>
  new Promise<T>((resolve, reject) => {
    request.onsuccess = () => resolve(request.result)
    request.onerror = () => reject(request.error)
  })

const makeCipherKey = () =>
  crypto.subtle.generateKey({ name: 'AES-GCM', length: 256 }, false, ['encrypt', 'decrypt'])

async function readCipherKey() {
  const opening = indexedDB.open('quillorn', 1)
  opening.onupgradeneeded = () => opening.result.createObjectStore('keys')
  const database = await settled(opening)
  const keys = (mode: IDBTransactionMode) => database.transaction('keys', mode).objectStore('keys')
  const stored: CryptoKey | undefined = await settled(keys('readonly').get('store'))
  if (stored) return stored
  const made = await makeCipherKey()
  // Another tab may have been faster: `add` keeps the first key, which then serves both.
  await settled(keys('readwrite').add(made, 'store')).catch(() => undefined)
  return (await settled(keys('readonly').get('store'))) as CryptoKey
}

/** Runs `start` once every stored value has been decrypted. */
export async function whenStoresOpen(start: () => void) {
  try {
    cipherKey = await readCipherKey()
  } catch {
    // A browser without its own database (a private window) forgets at the end of the visit.
    cipherKey = await makeCipherKey()
  }
  await Promise.all(
    Object.keys(localStorage).map(async name => {
      const entry = entryOf(name)
      if (!entry) return
      const value = await decrypt(localStorage.getItem(name) ?? '')
      if (value !== undefined) valuesOf(entry.store).set(entry.key, value)
    }),
  )
  // What another tab writes is seen here too.
  addEventListener('storage', async ({ key: name, newValue }) => {
    const entry = name ? entryOf(name) : undefined
    if (entry) change(entry, newValue === null ? undefined : await decrypt(newValue))
  })
  start()
}
