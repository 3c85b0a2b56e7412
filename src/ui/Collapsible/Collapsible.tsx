import { useEffect, useRef, useState, type ReactNode } from 'react'
import { Platform, StyleSheet, View } from 'react-native'
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated'
import { scheduleOnRN } from 'react-native-worklets'

type Props = { isOpen: boolean; closedHeight?: number; children: ReactNode }

/** As high as its content while open. Content that is closed altogether isn't there for anybody. */
export function Collapsible({ isOpen, closedHeight = 0, children }: Props) {
  const [contentHeight, setContentHeight] = useState<number>()
  const [isGone, setIsGone] = useState(!isOpen && !closedHeight)
  if (isGone && (isOpen || closedHeight)) setIsGone(false)
  const target = isOpen ? contentHeight : closedHeight
  const height = useSharedValue(target)
  const isPlaced = useRef(false)

  useEffect(() => {
    if (target === undefined) return
    const end = (isFinished?: boolean) => {
      'worklet'
      if (isFinished && target === 0) scheduleOnRN(setIsGone, true)
    }
    height.set(isPlaced.current ? withTiming(target, { duration: 250 }, end) : target)
    isPlaced.current = true
  }, [height, target])

  const style = useAnimatedStyle(() => ({ height: height.get() }))
  return (
    <Animated.View style={[styles.box, style]}>
      {!isGone && (
        <View onLayout={({ nativeEvent }) => setContentHeight(nativeEvent.layout.height)}>
          {children}
        </View>
      )}
    </Animated.View>
  )
}

const styles = StyleSheet.create({
  // On Android nothing scrolls by that, but the content keeps its own height: it is never higher than a
  // box that hides what is too much.
  box: { overflow: Platform.OS === 'web' ? 'hidden' : 'scroll' },
})
