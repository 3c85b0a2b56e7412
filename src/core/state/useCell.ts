import type { Atom } from 'jotai'
import { useSyncExternalStore } from 'react'
import { cellStore } from './cells'

/** The value of a cell, as it is now. The library's own hook draws each of its users a second time. */
export const useCell = <Value>(cell: Atom<Value>) =>
  useSyncExternalStore(
    listener => cellStore.sub(cell, listener),
    () => cellStore.get(cell),
  )
