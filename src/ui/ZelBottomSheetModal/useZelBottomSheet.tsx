import { BottomSheetBackdrop, type BottomSheetBackdropProps } from '@gorhom/bottom-sheet'
import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import Animated, {
  interpolate,
  useAnimatedReaction,
  useAnimatedStyle,
  type SharedValue,
} from 'react-native-reanimated'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { scheduleOnRN } from 'react-native-worklets'
import { sendEventError } from '@/core/telemetry/events'
import type { AppTheme } from '@/core/theme/theme'
import { useAppTheme, useThemeStyleSheet } from '@/core/theme/useAppTheme'
import { useBottomSheetBackHandler, type SheetRef } from '../shared/bottomSheets'
import { phoneWide } from '../shared/phoneWide'

const FIRST_TAPS = 300

/** Whether the sheet has been up for a moment: the second tap of two would close what the first has opened. */
function useTakesTaps(position: SharedValue<number>) {
  const [isUp, setIsUp] = useState(false)
  const [takesTaps, setTakesTaps] = useState(false)
  useAnimatedReaction(
    () => position.get() > -0.01,
    (isNow, was) => {
      if (isNow !== was) scheduleOnRN(setIsUp, isNow)
    },
  )
  useEffect(() => {
    if (!isUp) return
    const timer = setTimeout(() => setTakesTaps(true), FIRST_TAPS)
    return () => clearTimeout(timer)
  }, [isUp])
  return takesTaps
}

type BackdropLook = { opacity: number; hasGround: boolean }

function Backdrop({ opacity, hasGround, ...props }: BottomSheetBackdropProps & BackdropLook) {
  const takesTaps = useTakesTaps(props.animatedIndex)
  return (
    <>
      {/* A screen reader leaves by the back button; the backdrop itself has nothing to say. */}
      <BottomSheetBackdrop
        {...props}
        opacity={opacity}
        appearsOnIndex={0}
        disappearsOnIndex={-1}
        accessible={false}
        accessibilityRole={null}
        accessibilityLabel={null}
      />
      {!takesTaps && <View style={styles.guard} />}
      {hasGround && <GroundOfSystemBar position={props.animatedIndex} />}
    </>
  )
}

const backdropOf = (look: BackdropLook) => (props: BottomSheetBackdropProps) => (
  <Backdrop {...props} {...look} />
)

/** A sheet ends above the system's lower bar, which looks as if it lay on the sheet. */
function GroundOfSystemBar({ position }: { position: SharedValue<number> }) {
  const { colors } = useAppTheme()
  const { bottom: height } = useSafeAreaInsets()
  const rising = useAnimatedStyle(() => ({
    transform: [{ translateY: interpolate(position.get(), [-1, -0.9], [height, 0], 'clamp') }],
  }))
  return (
    <Animated.View
      style={[styles.ground, { height, backgroundColor: colors.BottomSheet }, rising]}
    />
  )
}

type Options = {
  isBarVisible?: boolean
  backdropOpacity?: number
  /** Without it, only what the sheet holds is to be seen. */
  hasGround?: boolean
  isLasting?: boolean
}

/**
 * What makes every sheet look and behave alike. The screen that opens the sheet owns its reference. Each
 * opening is logged under `name`.
 */
export function useZelBottomSheet(
  sheet: SheetRef,
  name?: string,
  {
    isBarVisible = false,
    backdropOpacity = 0.65,
    hasGround = true,
    isLasting = false,
  }: Options = {},
) {
  const looks = useThemeStyleSheet(createStyles)
  const insets = useSafeAreaInsets()
  const { handleSheetPositionChange } = useBottomSheetBackHandler(sheet, name, isLasting)
  const [renderBackdrop] = useState(() => backdropOf({ opacity: backdropOpacity, hasGround }))
  const [handleClose] = useState(() => () => {
    if (sheet.current) sheet.current.dismiss()
    else sendEventError('bottomsheet__failed_dismiss_no_ref')
  })

  return {
    renderBackdrop,
    handleSheetPositionChange,
    handleClose,
    containerDefaultStyle: hasGround && looks.background,
    indicatorDefaultStyle: isBarVisible ? looks.bar : looks.hiddenBar,
    insets,
  }
}

const styles = StyleSheet.create({
  // On Android a gesture passes through what has no colour at all.
  guard: { ...StyleSheet.absoluteFill, backgroundColor: '#00000001' },
  ground: { ...phoneWide, position: 'absolute', bottom: 0 },
})

const createStyles = ({ colors }: AppTheme) =>
  StyleSheet.create({
    background: { backgroundColor: colors.BottomSheet },
    bar: { width: 39, height: 3, backgroundColor: colors.Gray07 },
    hiddenBar: { height: 0, padding: 0, backgroundColor: colors.BottomSheet },
  })
