import { atom, type PrimitiveAtom } from 'jotai'
import { useEffect, useRef, useState } from 'react'
import { backButton } from '@/core/device/backButton'
import type { Unsubscribe } from '@/core/device/emitter'
import { cellStore, openSheets } from '@/core/state/cells'
import { sendModalOpenLog } from '@/core/telemetry/events'

export type Opening<Value> = { id: number; value: Value; isClosing: boolean }

/** Opens one `ZelBottomSheetModal`, and closes it. */
export type Sheet<Value = void> = {
  /** The value goes to the sheet's content: the id of what was pressed, say. */
  open: (value: Value) => void
  /** Does nothing when the sheet isn't open. */
  close: () => void
  /** For answers that come late: by then the sheet may show something else, which stays. */
  closeIf: (isMeant: (value: Value) => boolean) => void
  /** Whether it is open, and not about to close. */
  isOpen: () => boolean
  /** Only for the sheet itself. */
  opening: PrimitiveAtom<Opening<Value> | undefined>
}

let openings = 0

/** For a sheet that belongs to no screen; any other has its `useBottomSheetModal`. */
export function createSheet<Value>(): Sheet<Value> {
  const opening = atom<Opening<Value> | undefined>(undefined)
  const close = () => cellStore.set(opening, current => current && { ...current, isClosing: true })
  return {
    opening,
    isOpen: () => cellStore.get(opening)?.isClosing === false,
    open: value =>
      cellStore.set(opening, current =>
        // The second press of two.
        current && !current.isClosing && Object.is(current.value, value)
          ? current
          : { id: ++openings, value, isClosing: false },
      ),
    close,
    closeIf(isMeant) {
      const current = cellStore.get(opening)
      if (current && isMeant(current.value)) close()
    },
  }
}

/** For whoever opens a sheet. It may be opened before the sheet is drawn for the first time. */
export const useBottomSheetModal = <Value = void>() => useState(createSheet<Value>)[0]

export type SheetRef = { readonly current: { dismiss: () => void } | null }

// A sheet tells its position by an index, which is below 0 when it is closed.
const isOpen = (position: number) => position >= 0

/**
 * While a sheet is open, the back button closes it, and a new screen unless the sheet is `isLasting`. Each
 * opening is logged under `pageName`.
 */
export function useBottomSheetBackHandler(sheet: SheetRef, pageName?: string, isLasting = false) {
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
    const leave = isLasting ? () => {} : () => close()
    cellStore.set(openSheets, open => [...open, leave])
    stopListening.current = () => {
      stopBack()
      cellStore.set(openSheets, open => open.filter(other => other !== leave))
    }
    if (pageName) sendModalOpenLog(pageName)
  }
  return { handleSheetPositionChange }
}

/** Calls `onOpen` each time the sheet opens, not when it moves between its open positions. */
export function useBottomSheetOpenListener(onOpen?: () => void) {
  const lastPosition = useRef(-1)
  const latest = useRef(onOpen)
  useEffect(() => {
    latest.current = onOpen
  })

  const handlePositionChange = (position: number) => {
    const hasOpened = isOpen(position) && !isOpen(lastPosition.current)
    lastPosition.current = position
    if (hasOpened) latest.current?.()
  }
  return { handlePositionChange }
}
