import { useIsFocused } from '@react-navigation/native'
import { useRef, type ReactNode } from 'react'
import { View, type LayoutChangeEvent, type ViewStyle } from 'react-native'
import { breakTouches } from '../platform/TouchBreak'

/** Holds what comes and goes by itself: a finger may just be on its way to what that moves. */
export function GrowingArea({ style, children }: { style?: ViewStyle; children: ReactNode }) {
  const isFocused = useIsFocused()
  const height = useRef(0)
  const onLayout = ({ nativeEvent }: LayoutChangeEvent) => {
    const now = nativeEvent.layout.height
    // In a browser, what is out of view has no height.
    if (now === 0) return
    if (isFocused && height.current !== 0 && height.current !== now) breakTouches()
    height.current = now
  }
  return (
    <View onLayout={onLayout} style={style}>
      {children}
    </View>
  )
}
