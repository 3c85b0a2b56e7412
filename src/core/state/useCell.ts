import type { Atom } from 'jotai'
import { useSyncExternalStore } from 'react'
import { cellStore } from './cells'

/**
 * The value of a cell, as it is now, or what `select` takes from it: nothing is drawn again while that
 * stays the same. The library's own hook draws each of its users a second time.
 */
export const useCell = <Value, Selected = Value>(
  cell: Atom<Value>,
  select = (value: Value) => value as unknown as Selected,
) =>
  useSyncExternalStore(
    listener => cellStore.sub(cell, listener),
    () => select(cellStore.get(cell)),
  )
