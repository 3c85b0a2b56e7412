import { useEffect, useRef, useState } from 'react'
import { ScrollView, StyleSheet, View, type Text as NativeText } from 'react-native'
import Animated, {
  interpolate,
  useAnimatedReaction,
  useAnimatedStyle,
  useReducedMotion,
  useSharedValue,
  withTiming,
  type SharedValue,
} from 'react-native-reanimated'
import { scheduleOnRN } from 'react-native-worklets'
import { APP_DEFAULT_MAX_WIDTH } from '@/core/config/constants'
import { SECOND } from '@/core/config/time'
import type { AppTourNode } from '@/core/state/appTour'
import { rounded, spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { CloseButton } from '@/ui/platform/CloseButton'
import { moveSpokenFocus } from '@/ui/platform/spokenFocus'
import { breakTouches, SHORT_PAUSE } from '@/ui/platform/TouchBreak'
import { timingConfig, useLayout, type Layout } from '@/ui/shared/geometry'
import { Text } from '@/ui/Text/Text'
import { TRIANGLE, TriangleSVG } from '@/ui/ZelTooltip/TriangleSVG'
import { AppTourMenuButtons } from './AppTourMenuButtons'
import { AppTourStepView } from './AppTourStepView'
import { areaOf, nodeOf } from './areaOf'
import { placeToolTip, type Room } from './placeToolTip'
import type { AppTourScene } from './scenes'

const BORDER_WIDTH = 1
const LEAST_MARGIN = 40
/** An element that hasn't come by then won't: without the tooltip nobody gets out. */
const LONGEST_WAIT = 4 * SECOND

type Props = {
  nodes: SharedValue<AppTourNode[]>
  scenes: readonly AppTourScene[]
  step: number
  room: Room
  /** The tour is on its way to another scene. */
  isLeaving: boolean
  onPrevious: () => void
  onNext: () => void
  onFinish: () => void
  onClose: () => void
}

/** What a scene has to say, beside its element. It comes with that, and goes before the tour moves on. */
export function AppTourToolTip(props: Props) {
  const { nodes, scenes, step, room, isLeaving, onClose, ...moves } = props
  const { id, title, describe, closeDisable, isAlwaysTooltipBelow = false } = scenes[step]!
  const { colors, isDark } = useAppTheme()
  const isStill = useReducedMotion()
  const isAwaited = useIsAwaited(nodes, id)
  const isShown = !isAwaited && !isLeaving
  const widest = Math.min(room.width, APP_DEFAULT_MAX_WIDTH)

  const size = useLayout()
  const progress = useSharedValue(0)
  useEffect(() => {
    progress.set(isShown ? withTiming(1, timingConfig) : 0)
    // Until it can be seen, nobody means its buttons.
    if (isShown) breakTouches(SHORT_PAUSE)
  }, [isShown, progress])

  const heading = useRef<NativeText>(null)
  useEffect(() => {
    if (!isShown) return
    const timer = setTimeout(() => moveSpokenFocus(heading.current), timingConfig.duration)
    return () => clearTimeout(timer)
  }, [isShown])

  // Each style names the nodes and the size by itself: it follows only what it reads directly.
  const placeIn = (list: readonly AppTourNode[], box: Layout) => {
    'worklet'
    const isCircle = nodeOf(list, id)?.maskType === 'circle'
    return placeToolTip(areaOf(list, id), box, room, isAlwaysTooltipBelow, isCircle)
  }
  const place = useAnimatedStyle(() => {
    const { left, top } = placeIn(nodes.get(), size.get())
    return {
      left,
      top,
      opacity: size.get().height ? interpolate(progress.get(), [0.7, 1], [0, 1], 'clamp') : 0,
      transform: [{ scale: isStill ? 1 : interpolate(progress.get(), [0, 1], [0.8, 1]) }],
    }
  })
  const arrowAt = (list: readonly AppTourNode[], box: Layout, pointsDown: boolean) => {
    'worklet'
    const { isAbove, arrowLeft, hasArrow } = placeIn(list, box)
    return { left: arrowLeft, opacity: hasArrow && isAbove === pointsDown ? 1 : 0 }
  }
  const up = useAnimatedStyle(() => arrowAt(nodes.get(), size.get(), false))
  const down = useAnimatedStyle(() => arrowAt(nodes.get(), size.get(), true))
  const arrowColors = {
    fillColor: isDark ? colors.Gray09 : colors.Background,
    borderColor: colors.Gray06,
  }

  return (
    <Animated.View
      role="dialog"
      aria-modal
      aria-label={title}
      aria-hidden={!isShown}
      onLayout={({ nativeEvent: { layout } }) =>
        size.set({ width: layout.width, height: layout.height })
      }
      style={[
        styles.box,
        {
          minWidth: widest * 0.6,
          maxWidth: widest * 0.8,
          maxHeight: room.height - room.top - room.bottom - LEAST_MARGIN,
          backgroundColor: colors.BottomSheet,
          borderColor: colors.Gray06,
          pointerEvents: isShown ? 'auto' : 'none',
        },
        place,
      ]}
    >
      <View style={styles.head}>
        <Text ref={heading} font="bodyTitle" role="heading" aria-level={2} style={styles.title}>
          {title}
        </Text>
        {!closeDisable && <CloseButton size={12} onPress={onClose} />}
      </View>
      <AppTourStepView count={scenes.length} current={step} />
      <ScrollView style={styles.text}>
        <Text color="Gray02">{describe}</Text>
      </ScrollView>
      <AppTourMenuButtons isFirst={step === 0} isLast={step === scenes.length - 1} {...moves} />
      <Animated.View style={[styles.up, up]}>
        <TriangleSVG {...arrowColors} />
      </Animated.View>
      <Animated.View style={[styles.down, down]}>
        <TriangleSVG {...arrowColors} pointsDown />
      </Animated.View>
    </Animated.View>
  )
}

function useIsAwaited(nodes: SharedValue<AppTourNode[]>, id: AppTourScene['id']) {
  const [isThere, setIsThere] = useState(false)
  const [hasWaited, setHasWaited] = useState(false)
  useAnimatedReaction(
    () => areaOf(nodes.get(), id).width > 0,
    isNow => {
      if (isNow) scheduleOnRN(setIsThere, true)
    },
    [id],
  )
  useEffect(() => {
    const timer = setTimeout(() => setHasWaited(true), LONGEST_WAIT)
    return () => clearTimeout(timer)
  }, [])
  return !isThere && !hasWaited
}

const styles = StyleSheet.create({
  box: {
    position: 'absolute',
    padding: 15,
    borderWidth: BORDER_WIDTH,
    borderRadius: rounded.radius_03,
  },
  head: { flexDirection: 'row', gap: spacing.spacing_10, marginBottom: 10 },
  title: { flex: 1 },
  text: { flexGrow: 0, flexShrink: 1 },
  up: { position: 'absolute', top: -TRIANGLE.height },
  down: { position: 'absolute', bottom: -TRIANGLE.height },
})
