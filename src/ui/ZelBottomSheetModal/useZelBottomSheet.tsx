import { BottomSheetBackdrop, type BottomSheetBackdropProps } from '@gorhom/bottom-sheet'
import { useState } from 'react'
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native'
import Animated, { interpolate, useAnimatedStyle, type SharedValue } from 'react-native-reanimated'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { sendEventError } from '@/core/telemetry/events'
import { spacing, type AppTheme } from '@/core/theme/theme'
import { useAppTheme, useThemeStyleSheet } from '@/core/theme/useAppTheme'
import { useKeyboardHeight } from '../platform/useKeyboardHeight'
import { useBottomSheetBackHandler, type SheetRef } from '../shared/bottomSheets'

const BELOW_CONTENT = { paddingBottom: spacing.spacing_50 + spacing.spacing_30 }

// A screen reader leaves by the back button; the backdrop itself has nothing to say.
const renderBackdrop = (props: BottomSheetBackdropProps) => (
  <>
    <BottomSheetBackdrop
      {...props}
      opacity={0.65}
      appearsOnIndex={0}
      disappearsOnIndex={-1}
      accessible={false}
      accessibilityRole={null}
      accessibilityLabel={null}
    />
    <GroundOfSystemBar position={props.animatedIndex} />
  </>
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
      style={[
        { position: 'absolute', left: 0, right: 0, bottom: 0 },
        { height, backgroundColor: colors.BottomSheet },
        rising,
      ]}
    />
  )
}

/** What content that holds inputs needs below it: the height of the keyboard while that is shown. */
function useBottomSheetKeyboardAdjustment(fallbackStyle: StyleProp<ViewStyle>) {
  const keyboardHeight = useKeyboardHeight()
  return keyboardHeight ? { paddingBottom: keyboardHeight + spacing.spacing_30 } : fallbackStyle
}

/**
 * What makes every sheet look and behave alike. The screen that opens the sheet owns its reference. Each
 * opening is logged under `name`.
 */
export function useZelBottomSheet(
  sheet: SheetRef,
  name?: string,
  isBarVisible = false,
  fallbackStyle: StyleProp<ViewStyle> = BELOW_CONTENT,
) {
  const styles = useThemeStyleSheet(createStyles)
  const insets = useSafeAreaInsets()
  const adjustContainerStyle = useBottomSheetKeyboardAdjustment(fallbackStyle)
  const { handleSheetPositionChange } = useBottomSheetBackHandler(sheet, name)
  const [handleClose] = useState(() => () => {
    if (sheet.current) sheet.current.dismiss()
    else sendEventError('bottomsheet__failed_dismiss_no_ref')
  })

  return {
    renderBackdrop,
    handleSheetPositionChange,
    /** Goes last into the style of content that holds inputs. */
    adjustContainerStyle,
    handleClose,
    containerDefaultStyle: styles.background,
    indicatorDefaultStyle: isBarVisible ? styles.bar : styles.hiddenBar,
    insets,
  }
}

const createStyles = ({ colors }: AppTheme) =>
  StyleSheet.create({
    background: { backgroundColor: colors.BottomSheet },
    bar: { width: 39, height: 3, backgroundColor: colors.Gray07 },
    hiddenBar: { height: 0, padding: 0, backgroundColor: colors.BottomSheet },
  })
