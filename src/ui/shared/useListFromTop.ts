import { useRef } from 'react'
import { useEffectAfterMount } from './useEffectAfterMount'

type Scrollable = { scrollToOffset: (to: { offset: number; animated: boolean }) => void }

/** The handle of a list. What its rows were chosen by may change: another choice begins at its top. */
export function useListFromTop<List extends Scrollable>(chosenBy?: string) {
  const list = useRef<List>(null)
  useEffectAfterMount(
    () => list.current?.scrollToOffset({ offset: 0, animated: false }),
    [chosenBy],
  )
  return list
}
