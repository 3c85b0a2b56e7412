import { useEffect, type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Gesture, GestureDetector } from 'react-native-gesture-handler'
import Animated, {
  useAnimatedStyle,
  useDerivedValue,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated'
import { scheduleOnRN } from 'react-native-worklets'
import { rounded, spacing } from '@/core/theme/theme'
import { swallowNextClick } from '@/ui/platform/swallowNextClick'
import { useInert } from '@/ui/platform/useInert'
import { usePhoneWidth } from '@/ui/shared/usePhoneWidth'

type Props = {
  /** What a swipe to the left uncovers. */
  actions: ReactNode
  isOpen: boolean
  onOpenChange: (isOpen: boolean) => void
  /** The row folds away, and comes back when it stays after all. */
  isGoing: boolean
  children: ReactNode
}

const HEIGHT = 70
const GAP = spacing.spacing_10

/** The room that the actions take from an open row: on a small phone their texts need more of it. */
export const useActionsWidth = () => Math.max(140, 0.35 * usePhoneWidth())

/**
 * A row with buttons that come in over its right end, drawn by the finger or by its owner. What it is about
 * stays in view beside them.
 */
export function SwipeRow({ actions, isOpen, onOpenChange, isGoing, children }: Props) {
  const width = usePhoneWidth()
  const openAt = -useActionsWidth()
  /** A shorter drag closes the row, or leaves it closed. */
  const shortest = -0.1 * width
  const x = useSharedValue(0)
  const from = useSharedValue(0)
  const height = useSharedValue(HEIGHT)
  const fold = useDerivedValue(() => withTiming(isGoing ? 0 : 1))
  const covered = useInert(!isOpen)

  useEffect(() => {
    x.set(withTiming(isGoing ? -width : isOpen ? openAt : 0))
  }, [x, isOpen, isGoing, width, openAt])

  const settle = (opens: boolean) => {
    swallowNextClick(true)
    onOpenChange(opens)
  }
  const swipe = Gesture.Pan()
    .enabled(!isGoing)
    .activeOffsetX([-10, 10])
    // Whoever scrolls the list seldom does it straight.
    .failOffsetY([-10, 10])
    .onStart(() => from.set(x.get()))
    .onUpdate(({ translationX }) => x.set(from.get() + translationX))
    .onEnd(({ translationX }) => {
      const opens = translationX < shortest
      x.set(withTiming(opens ? openAt : 0))
      scheduleOnRN(settle, opens)
    })

  const folding = useAnimatedStyle(() => ({
    height: fold.get() < 1 ? height.get() * fold.get() : ('auto' as const),
    marginBottom: GAP * fold.get(),
    opacity: fold.get(),
  }))
  const uncovered = useAnimatedStyle(() => ({ width: Math.max(0, -x.get()) }))

  return (
    <Animated.View style={[styles.row, folding]}>
      <GestureDetector gesture={swipe} touchAction="pan-y">
        <View
          onLayout={({ nativeEvent }) => height.set(nativeEvent.layout.height)}
          style={styles.card}
        >
          {children}
        </View>
      </GestureDetector>
      <Animated.View style={[styles.panel, uncovered]}>
        <View
          ref={covered}
          aria-hidden={!isOpen}
          importantForAccessibility={isOpen ? 'auto' : 'no-hide-descendants'}
          style={[styles.actions, { pointerEvents: isOpen ? 'auto' : 'none' }]}
        >
          {actions}
        </View>
      </Animated.View>
    </Animated.View>
  )
}

const styles = StyleSheet.create({
  row: { overflow: 'hidden', borderRadius: rounded.radius_05 },
  card: { minHeight: HEIGHT },
  panel: { position: 'absolute', top: 0, right: 0, bottom: 0, overflow: 'hidden' },
  actions: { flex: 1, flexDirection: 'row' },
})
