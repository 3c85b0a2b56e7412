import { useLayoutEffect, useRef } from 'react'
import type { View } from 'react-native'
import type { useInert as native } from './useInert'

/** In a browser the keyboard would still reach what is in the view. */
export const useInert: typeof native = isInert => {
  const view = useRef<View>(null)
  useLayoutEffect(() => {
    if (view.current) (view.current as unknown as HTMLElement).inert = isInert
  }, [isInert])
  return view
}
