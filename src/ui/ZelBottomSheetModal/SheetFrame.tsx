import { useEffect, type ComponentType, type PropsWithChildren } from 'react'
import { cellStore, openSheetCount } from '@/core/state/cells'

const count = (change: 1 | -1) => cellStore.set(openSheetCount, open => open + change)

/** Android reads out what lies behind an open sheet too, unless the app's frame knows of the sheet. */
export const SheetFrame: ComponentType<PropsWithChildren> = ({ children }) => {
  useEffect(() => {
    count(1)
    return () => count(-1)
  }, [])
  return children
}
