import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Gesture, GestureDetector, PointerType } from 'react-native-gesture-handler'
import Animated, {
  useAnimatedReaction,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
  type SharedValue,
} from 'react-native-reanimated'
import { scheduleOnRN } from 'react-native-worklets'
import { haptics } from '@/core/device/haptics'
import { rounded, spacing, type AppTheme } from '@/core/theme/theme'
import { useAppTheme, useThemeStyleSheetProvided } from '@/core/theme/useAppTheme'
import { Icon } from '../Icon/Icon'
import { clamp } from '../shared/clamp'
import { Text } from '../Text/Text'

type Item = { id: string; label: string }

type Props = {
  /** In their order at the start; from then on the list keeps it. */
  items: readonly Item[]
  /** Tells the order of the ids after each move, also when all stand where they stood. */
  onMove: (order: string[]) => void
}

/** A few cards that are dragged into another order after a short hold, or moved with the arrow keys. */
export function SortableList({ items, onMove }: Props) {
  // Cards that changed places in the tree would lose the keyboard's focus.
  const [cards] = useState(items)
  const order = useSharedValue(cards.map(({ id }) => id))
  return (
    <View style={{ height: cards.length * STEP - GAP }}>
      {cards.map((item, place) => (
        <Card
          key={item.id}
          item={item}
          place={place}
          count={cards.length}
          order={order}
          onMove={onMove}
        />
      ))}
    </View>
  )
}

const HEIGHT = 50
const GAP = spacing.spacing_10
const STEP = HEIGHT + GAP
const HOLD_MS = 100
const MOTION = { duration: 150 }

function moved(order: string[], id: string, place: number) {
  'worklet'
  const others = order.filter(other => other !== id)
  return [...others.slice(0, place), id, ...others.slice(place)]
}

type CardProps = {
  item: Item
  /** Where the card stands at the start. */
  place: number
  count: number
  order: SharedValue<string[]>
  onMove: Props['onMove']
}

function Card({ item: { id, label }, place: firstPlace, count, order, onMove }: CardProps) {
  const theme = useAppTheme()
  const { Gray08, BottomSheet } = theme.colors
  const styles = useThemeStyleSheetProvided(theme, createStyles)
  const [place, setPlace] = useState(firstPlace)
  const y = useSharedValue(firstPlace * STEP)
  const heldAt = useSharedValue<number | undefined>(undefined)
  const isAbove = useSharedValue(false)

  useAnimatedReaction(
    () => order.get().indexOf(id),
    (next, last) => {
      if (last === null || next === last) return
      scheduleOnRN(setPlace, next)
      if (heldAt.get() === undefined) y.set(withTiming(next * STEP, MOTION))
    },
  )

  const tick = () => haptics.tick()
  const drag = () =>
    Gesture.Pan()
      .onStart(() => {
        heldAt.set(y.get())
        isAbove.set(true)
        scheduleOnRN(tick)
      })
      .onUpdate(({ translationY }) => {
        const next = clamp((heldAt.get() ?? 0) + translationY, 0, (count - 1) * STEP)
        y.set(next)
        const nearest = Math.round(next / STEP)
        if (order.get()[nearest] !== id) order.set(moved(order.get(), id, nearest))
      })
      .onEnd(() => {
        heldAt.set(undefined)
        const rest = order.get().indexOf(id) * STEP
        y.set(withTiming(rest, MOTION, () => isAbove.set(false)))
        scheduleOnRN(onMove, order.get())
      })
  // A mouse needn't wait: nothing scrolls by it.
  const byMouse = drag()
    .minDistance(2)
    .onTouchesDown(({ pointerType }, gesture) => {
      'worklet'
      if (pointerType !== PointerType.MOUSE) gesture.fail()
    })
  const gesture = Gesture.Race(byMouse, drag().activateAfterLongPress(HOLD_MS))

  const standing = useAnimatedStyle(() => ({
    zIndex: isAbove.get() ? 1 : 0,
    backgroundColor: heldAt.get() === undefined ? BottomSheet : Gray08,
    transform: [{ translateY: y.get() }],
  }))

  const stepTo = (next: number) => {
    if (next < 0 || next >= count) return
    const nextOrder = moved(order.get(), id, next)
    order.set(nextOrder)
    onMove(nextOrder)
  }
  const keyboardProps = {
    tabIndex: 0 as const,
    onKeyDown: (event: KeyboardEvent) => {
      const step = { ArrowUp: -1, ArrowDown: 1 }[event.key]
      if (!step) return
      event.preventDefault()
      stepTo(place + step)
    },
  }

  return (
    <GestureDetector gesture={gesture} touchAction="none">
      <Animated.View
        {...keyboardProps}
        accessible
        role="slider"
        aria-label={label}
        aria-valuemin={1}
        aria-valuemax={count}
        aria-valuenow={place + 1}
        aria-valuetext={`${place + 1} / ${count}`}
        accessibilityActions={STEPS}
        onAccessibilityAction={({ nativeEvent }) =>
          stepTo(place + (nativeEvent.actionName === 'increment' ? 1 : -1))
        }
        style={[styles.card, standing]}
      >
        <Text font="bodyMedium2_Bold">{label}</Text>
        <Icon name="dots-six-vertical" size={16} color={theme.colors.Gray03} />
      </Animated.View>
    </GestureDetector>
  )
}

const STEPS = [{ name: 'increment' }, { name: 'decrement' }]

const createStyles = ({ colors }: AppTheme) =>
  StyleSheet.create({
    card: {
      position: 'absolute',
      left: 0,
      right: 0,
      height: HEIGHT,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      paddingHorizontal: spacing.spacing_15,
      borderWidth: 1,
      borderColor: colors.Gray07,
      borderRadius: rounded.radius_05,
    },
  })
