import { createContext, type RefCallback } from 'react'
import type { HostInstance } from 'react-native'

/** Hears of the headings in a sheet: Android's screen reader begins at the first one. */
export const SheetHeading = createContext<RefCallback<HostInstance> | undefined>(undefined)
