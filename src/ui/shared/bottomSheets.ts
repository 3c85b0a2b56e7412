import type { BottomSheetModal } from '@gorhom/bottom-sheet'
import { useEffect, useRef, type RefObject } from 'react'
import { backButton } from '@/core/device/backButton'
import type { Unsubscribe } from '@/core/device/emitter'
import { cellStore, openSheets } from '@/core/state/cells'
import { sendModalOpenLog } from '@/core/telemetry/events'

export type SheetRef = RefObject<BottomSheetModal | null>

// A sheet tells its position by an index, which is below 0 when it is closed.
const isOpen = (position: number) => position >= 0

/** A sheet's reference, and the way to open it. */
export function useBottomSheetModal() {
  const ref = useRef<BottomSheetModal>(null)
  return { ref, openModal: () => ref.current?.present() }
}

/** While a sheet is open, the back button and a new screen close it. Each opening is logged under `pageName`. */
export function useBottomSheetBackHandler(sheet: SheetRef, pageName?: string) {
  const stopListening = useRef<Unsubscribe>(undefined)

  const letGo = () => {
    stopListening.current?.()
    stopListening.current = undefined
  }
  // The screen may go away with its sheet open.
  useEffect(() => letGo, [])

  const handleSheetPositionChange = (position: number) => {
    if (!isOpen(position)) return letGo()
    if (stopListening.current) return
    const close = () => sheet.current?.dismiss()
    const stopBack = backButton.listen(() => {
      close()
      return true
    })
    cellStore.set(openSheets, open => [...open, close])
    stopListening.current = () => {
      stopBack()
      cellStore.set(openSheets, open => open.filter(other => other !== close))
    }
    if (pageName) sendModalOpenLog(pageName)
  }
  return { handleSheetPositionChange }
}

/** Calls `onOpen` each time the sheet opens, not when it moves between its open positions. */
export function useBottomSheetOpenListener(onOpen: () => void) {
  const lastPosition = useRef(-1)
  const latest = useRef(onOpen)
  useEffect(() => {
    latest.current = onOpen
  })

  const handlePositionChange = (position: number) => {
    const hasOpened = isOpen(position) && !isOpen(lastPosition.current)
    lastPosition.current = position
    if (hasOpened) latest.current()
  }
  return { handlePositionChange }
}
