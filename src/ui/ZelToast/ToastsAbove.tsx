import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useState, type ReactNode } from 'react'
import { View } from 'react-native'
import { lowerBarHeight } from '@/core/feedback/showToast'
import { cellStore } from '@/core/state/cells'

/** A bar at the lower edge of a screen. While the screen is in front, toasts keep clear of it. */
export function ToastsAbove({ children }: { children: ReactNode }) {
  const [height, setHeight] = useState(0)
  useFocusEffect(
    useCallback(() => {
      cellStore.set(lowerBarHeight, height)
      return () => cellStore.set(lowerBarHeight, 0)
    }, [height]),
  )
  return (
    <View onLayout={({ nativeEvent: { layout } }) => setHeight(layout.height)}>{children}</View>
  )
}
