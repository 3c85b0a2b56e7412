import { useLayoutEffect, useRef } from 'react'
import type { View } from 'react-native'
import { nodeOf } from './nodeOf'
import type { useInert as native } from './useInert'

/** In a browser the keyboard would still reach what is in the view. */
export const useInert: typeof native = isInert => {
  const view = useRef<View>(null)
  useLayoutEffect(() => {
    if (view.current) nodeOf(view).inert = isInert
  }, [isInert])
  return view
}
