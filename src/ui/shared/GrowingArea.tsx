import { useIsFocused } from '@react-navigation/native'
import { useRef, type ReactNode } from 'react'
import { StyleSheet, View, type LayoutChangeEvent } from 'react-native'
import { spacing } from '@/core/theme/theme'
import { breakTouches } from '@/ui/platform/TouchBreak'

/** Holds what comes and goes by itself, and what it moves: a finger may just be on its way there. */
export function GrowingArea({ children }: { children: ReactNode }) {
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
    <View onLayout={onLayout} style={styles.area}>
      {children}
    </View>
  )
}

const styles = StyleSheet.create({ area: { gap: spacing.spacing_30 } })
