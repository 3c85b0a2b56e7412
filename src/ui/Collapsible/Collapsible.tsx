import { useEffect, useRef, useState, type ReactNode } from 'react'
import { View } from 'react-native'
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated'

type Props = { isOpen: boolean; closedHeight?: number; children: ReactNode }

/** As high as its content while open. */
export function Collapsible({ isOpen, closedHeight = 0, children }: Props) {
  const [contentHeight, setContentHeight] = useState<number>()
  const target = isOpen ? contentHeight : closedHeight
  const height = useSharedValue(target)
  const isPlaced = useRef(false)

  useEffect(() => {
    if (target === undefined) return
    height.set(isPlaced.current ? withTiming(target, { duration: 250 }) : target)
    isPlaced.current = true
  }, [height, target])

  const style = useAnimatedStyle(() => ({ height: height.get() }))
  return (
    <Animated.View style={[{ overflow: 'hidden' }, style]}>
      <View onLayout={({ nativeEvent }) => setContentHeight(nativeEvent.layout.height)}>
        {children}
      </View>
    </Animated.View>
  )
}
