import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Gesture, GestureDetector, PointerType } from 'react-native-gesture-handler'
import Animated, {
  useAnimatedReaction,
  useAnimatedStyle,
  useSharedValue,
} from 'react-native-reanimated'
import { scheduleOnRN } from 'react-native-worklets'
import { haptics } from '@/core/device/haptics'
import type { AppTheme } from '@/core/theme/theme'
import { useThemeStyleSheet } from '@/core/theme/useAppTheme'
import { getMessage } from '@/i18n/getMessage'
import { useLanguage } from '@/i18n/language'
import { yOf, type Plot } from '../LinePlot/plotValues'
import { clamp } from '../shared/clamp'
import { cursorDate, valueText } from './lib/texts'
import { Tooltip } from './Tooltip'
import type { Chart } from './types'
import { chartPart } from './ZelLineChartContext'

const NOWHERE = -1
const SIZE = 10
const STEPS = [{ name: 'increment' }, { name: 'decrement' }]

// A finger that rests or moves sideways takes the cursor; one that moves up or down scrolls the page.
const REST_MS = 120
const SIDEWAYS = 8
const UP_OR_DOWN = 12

type Props = { chart: Chart; plot: Plot; onActiveChange: (isActive: boolean) => void }

function PointCursor({ chart, plot, onActiveChange }: Props) {
  const styles = useThemeStyleSheet(createStyles)
  const { language } = useLanguage()
  const index = useSharedValue(NOWHERE)
  const last = plot.values.length - 1
  // The arrow keys and a screen reader step from here; a finger leaves it alone.
  const [chosen, setChosen] = useState<number>()
  const current = Math.min(chosen ?? last, last)

  const changeActive = (isActive: boolean) => {
    haptics.tick()
    onActiveChange(isActive)
  }
  useAnimatedReaction(
    () => index.get() !== NOWHERE,
    (isActive, wasActive) => {
      if (isActive !== (wasActive ?? false)) scheduleOnRN(changeActive, isActive)
    },
  )

  const follow = ({ x }: { x: number }) => {
    'worklet'
    index.set(clamp(Math.round(x / plot.step), 0, last))
  }
  const leave = () => {
    'worklet'
    index.set(NOWHERE)
  }
  const pan = () => Gesture.Pan().onStart(follow).onUpdate(follow).onEnd(leave)
  const hover = Gesture.Hover()
    .onUpdate(event => {
      if (event.pointerType === PointerType.MOUSE) follow(event)
    })
    .onEnd(leave)
  const gesture = Gesture.Simultaneous(
    hover,
    Gesture.Race(
      pan().activateAfterLongPress(REST_MS),
      pan().activeOffsetX([-SIDEWAYS, SIDEWAYS]).failOffsetY([-UP_OR_DOWN, UP_OR_DOWN]),
    ),
  )

  const line = useAnimatedStyle(() => ({
    opacity: index.get() === NOWHERE ? 0 : 1,
    transform: [{ translateX: index.get() * plot.step }],
  }))
  const crosshair = useAnimatedStyle(() => ({
    transform: [{ translateY: yOf(plot, plot.values[index.get()] ?? plot.low) }],
  }))

  const stepTo = (next: number) => {
    const chosen = clamp(next, 0, last)
    setChosen(chosen)
    index.set(chosen)
  }
  const keyboardProps = {
    tabIndex: 0 as const,
    onBlur: leave,
    onKeyDown: (event: KeyboardEvent) => {
      const next = { ArrowLeft: current - 1, ArrowRight: current + 1, Home: 0, End: last }[
        event.key
      ]
      if (next === undefined) return
      event.preventDefault()
      stepTo(next)
    },
  }
  const point = chart.chartData[current]!

  return (
    <>
      <Animated.View style={[styles.line, line]}>
        <Animated.View style={[styles.crosshair, { borderColor: chart.chartColor }, crosshair]} />
      </Animated.View>
      <Tooltip plot={plot} index={index} />
      <GestureDetector gesture={gesture} touchAction="pan-y">
        <View
          {...keyboardProps}
          accessible
          role="slider"
          aria-label={getMessage('Spoken.chartCursor')}
          aria-valuemin={0}
          aria-valuemax={last}
          aria-valuenow={current}
          aria-valuetext={`${cursorDate(point.timestamp, language)}, ${valueText(chart, point.value)}`}
          accessibilityActions={STEPS}
          onAccessibilityAction={({ nativeEvent }) =>
            stepTo(current + (nativeEvent.actionName === 'increment' ? 1 : -1))
          }
          style={StyleSheet.absoluteFill}
        />
      </GestureDetector>
    </>
  )
}

/** Follows a finger, the mouse or the arrow keys from point to point. */
export const Cursor = chartPart(PointCursor)

const createStyles = ({ colors }: AppTheme) =>
  StyleSheet.create({
    line: {
      position: 'absolute',
      top: 0,
      bottom: 0,
      left: -0.5,
      width: 1,
      backgroundColor: colors.Gray06,
    },
    crosshair: {
      position: 'absolute',
      top: -SIZE / 2,
      left: (1 - SIZE) / 2,
      width: SIZE,
      height: SIZE,
      borderRadius: SIZE / 2,
      borderWidth: 2,
      backgroundColor: colors.Background,
    },
  })
