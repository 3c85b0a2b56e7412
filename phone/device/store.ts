import type { Native } from './engine'

export type StoredValues = Record<string, string | number | boolean>

/** What react-native-mmkv finds natively, with a store that holds `values` from the start. */
export function createStores(values: StoredValues) {
  const stores = new Map<string, Map<string, unknown>>()
  stores.set('default', new Map(Object.entries(values)))
  const open = ({ id }: { id: string }) => {
    const store = stores.get(id) ?? new Map<string, unknown>()
    stores.set(id, store)
    const read = (type: string) => (key: string) => {
      const value = store.get(key)
      return typeof value === type ? value : undefined
    }
    return {
      getString: read('string'),
      getNumber: read('number'),
      getBoolean: read('boolean'),
      set: (key: string, value: unknown) => void store.set(key, value),
      checkContentChanged: () => {},
      remove: (key: string) => store.delete(key),
    }
  }
  const objects: Native = {
    MMKVFactory: { createMMKV: open, deleteMMKV: () => {}, initializeMMKV: () => {} },
    MMKVPlatformContext: { getBaseDirectory: () => '/mmkv' },
  }
  return { createHybridObject: (name: string) => objects[name] }
}

export type Stores = ReturnType<typeof createStores>
