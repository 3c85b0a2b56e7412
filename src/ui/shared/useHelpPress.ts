import { useState } from 'react'
import { awaitedHelp, cellStore } from '@/core/state/cells'
import { useCell } from '@/core/state/useCell'

/**
 * The press of a button that may open Help, wherever that is asked for. While the messenger is on its way the button
 * shows it, and takes no other press.
 */
export function useHelpPress(onPress?: () => void) {
  const [own, setOwn] = useState<object>()
  const isOpening = useCell(awaitedHelp, press => press !== undefined && press === own)
  const press = () => {
    const last = cellStore.get(awaitedHelp)
    if (last && last === own) return
    onPress?.()
    const next = cellStore.get(awaitedHelp)
    if (next !== last) setOwn(next)
  }
  return { isOpening, onPress: onPress && press }
}
