import { useState, type ReactNode } from 'react'
import { StyleSheet, useWindowDimensions, View, type StyleProp, type ViewStyle } from 'react-native'
import Animated, {
  interpolate,
  useAnimatedReaction,
  useAnimatedStyle,
  useDerivedValue,
  useReducedMotion,
  type SharedValue,
} from 'react-native-reanimated'
import { scheduleOnRN } from 'react-native-worklets'
import { setLayout, withAnimation, type Coordinate, type Layout } from '../shared/geometry'
import { toAndFro } from '../shared/toAndFro'
import { widestBubble } from '../ZelTooltip/placeBubble'
import { TriangleSVG } from '../ZelTooltip/TriangleSVG'
import type { Placement } from './placement'

/** What the wrapper hands to each kind of bubble. */
export type BubbleProps = {
  id: string
  /** From 0, hidden, to 1, fully shown. */
  progress: SharedValue<number>
  /** The target's top left corner in the window. */
  absoluteCoordinate: SharedValue<Coordinate>
  targetLayout: SharedValue<Layout>
  handleDismiss: () => void
  title?: string
  content: string
}

/** Brings an answer of the render thread to the components. */
function useAnswer(answer: SharedValue<boolean>) {
  const [isTrue, setIsTrue] = useState(false)
  useAnimatedReaction(
    () => answer.get(),
    (isOn, wasOn) => {
      if (isOn !== wasOn) scheduleOnRN(setIsTrue, isOn)
    },
  )
  return isTrue
}

/** Whether the progress has left 0. */
export const useIsShown = (progress: SharedValue<number>) =>
  useAnswer(useDerivedValue(() => progress.get() !== 0))

// Declared whole: a bubble can stay for long, and neither the phone nor the browser should work for each frame.
const bobBy = (distance: number) =>
  ({
    animationName: {
      from: { transform: [{ translateY: 0 }] },
      to: { transform: [{ translateY: distance }] },
    },
    animationDuration: 600,
    ...toAndFro,
  }) as const
const bobDown = bobBy(5)
const bobUp = bobBy(-5)

/** Moves a bubble towards its target and back, again and again. */
function Bobbing({ placement, children }: Pick<Props, 'placement' | 'children'>) {
  const isAbove = useAnswer(useDerivedValue(() => placement.get().isAbove))
  const isStill = useReducedMotion()
  return (
    <Animated.View style={[styles.position, !isStill && (isAbove ? bobDown : bobUp)]}>
      {children}
    </Animated.View>
  )
}

type Props = {
  progress: SharedValue<number>
  /** Is told the bubble's own size. */
  size: SharedValue<Layout>
  placement: SharedValue<Placement>
  pointer: { fillColor: string; borderColor?: string; springsUp: boolean }
  style: StyleProp<ViewStyle>
  /** Moves towards the target and back, again and again. */
  bobs?: boolean
  children: ReactNode
}

/** Moves a bubble beside its target, the pointer with it, and lets it grow in. */
export function BubbleFrame({
  progress,
  size,
  placement,
  pointer,
  style,
  bobs = false,
  children,
}: Props) {
  const { width: windowWidth } = useWindowDimensions()

  const position = useAnimatedStyle(() => {
    const { x, y } = placement.get()
    return { transform: [{ translateX: withAnimation(x) }, { translateY: withAnimation(y) }] }
  })
  const appearance = useAnimatedStyle(() => ({
    opacity: interpolate(progress.get(), [0, 0.9, 1], [0, 0, 1]),
    transform: [{ scale: interpolate(progress.get(), [0, 1], [0.6, 1]) }],
  }))
  const { fillColor, borderColor, springsUp } = pointer
  const pointerPosition = useAnimatedStyle(() => {
    const { isAbove, pointerX, pointerY } = placement.get()
    return {
      transform: [
        { translateX: withAnimation(pointerX) },
        { translateY: withAnimation(pointerY, springsUp) },
        { rotate: isAbove ? '180deg' : '0deg' },
      ],
    }
  })

  const bubble = (
    <Animated.View
      aria-live="polite"
      style={[style, { maxWidth: widestBubble(windowWidth) }, appearance]}
    >
      {children}
      <Animated.View style={[styles.pointer, pointerPosition]}>
        <TriangleSVG fillColor={fillColor} borderColor={borderColor} />
      </Animated.View>
    </Animated.View>
  )
  return (
    // As wide as the window, or a text would break into lines as narrow as its target. Android looks for
    // what is touched where the layout has put it, so the area has to reach to where the bubble is moved.
    <View hitSlop={windowWidth} style={[styles.room, { width: windowWidth }]}>
      <Animated.View
        style={[styles.position, position]}
        onLayout={({ nativeEvent }) => setLayout(size, nativeEvent.layout)}
      >
        {bobs ? <Bobbing placement={placement}>{bubble}</Bobbing> : bubble}
      </Animated.View>
    </View>
  )
}

const styles = StyleSheet.create({
  room: {
    position: 'absolute',
    top: 0,
    left: 0,
    zIndex: 1,
    alignItems: 'flex-start',
    pointerEvents: 'box-none',
  },
  position: { pointerEvents: 'box-none' },
  pointer: { position: 'absolute', top: 0, left: 0 },
})
