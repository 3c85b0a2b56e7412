import {
  BottomSheetHandle,
  BottomSheetModal,
  type BottomSheetBackgroundProps,
  type BottomSheetHandleProps,
  type BottomSheetModalProps,
} from '@gorhom/bottom-sheet'
import { useEffect, useEffectEvent } from 'react'
import { View } from 'react-native'
import { Easing } from 'react-native-reanimated'
import { rounded, spacing } from '@/core/theme/theme'
import type { SheetRef, ZelBottomSheetControls } from '../useZelBottomSheet/useZelBottomSheet'
import { SheetFrame } from './SheetFrame'

type Props = BottomSheetModalProps & {
  ref: SheetRef
  /** What `useZelBottomSheet` gives for the same reference. */
  controls: ZelBottomSheetControls
}

// The browser build would use a slow spring here.
const MOTION = { duration: 250, easing: Easing.out(Easing.exp) }

const Handle = (props: BottomSheetHandleProps) => (
  <BottomSheetHandle
    {...props}
    accessible={false}
    accessibilityRole={null}
    accessibilityLabel={null}
    accessibilityHint={null}
  />
)

// The library's own background speaks to screen readers.
const Background = ({ style, pointerEvents }: BottomSheetBackgroundProps) => (
  <View style={[{ borderRadius: rounded.radius_15, pointerEvents }, style]} />
)

/**
 * The back button belongs to the sheet from its first moment to its last. The sheet itself tells its
 * position at the end of a movement only, and nothing of one that was closed before.
 */
function OpenSheet({ onPositionChange }: { onPositionChange: (position: number) => void }) {
  const tell = useEffectEvent(onPositionChange)
  useEffect(() => {
    tell(0)
    return () => tell(-1)
  }, [])
  return null
}

/**
 * A modal sheet with the app's own settings, as high as its content unless it has snap points. Its
 * content is a `BottomSheetView`, `BottomSheetScrollView` or `BottomSheetFlatList`. It is drawn outside
 * the navigator: hooks of the screen belong into the component around it.
 */
export const ZelBottomSheetModal = ({ controls, onChange, children, ...props }: Props) => (
  <BottomSheetModal
    stackBehavior="push"
    enableDynamicSizing={!props.snapPoints}
    bottomInset={controls.insets.bottom}
    topInset={controls.insets.top + spacing.spacing_30}
    // The content makes room for the keyboard by its own padding.
    android_keyboardInputMode="adjustResize"
    animationConfigs={MOTION}
    backdropComponent={controls.renderBackdrop}
    backgroundComponent={Background}
    backgroundStyle={controls.containerDefaultStyle}
    handleComponent={Handle}
    handleStyle={controls.indicatorDefaultStyle.height ? undefined : { padding: 0 }}
    handleIndicatorStyle={controls.indicatorDefaultStyle}
    containerComponent={SheetFrame}
    accessible={false}
    accessibilityRole={null}
    accessibilityLabel={null}
    {...props}
    onChange={(index, position, type) => {
      controls.handleSheetPositionChange(index)
      onChange?.(index, position, type)
    }}
  >
    {({ data }: { data?: unknown }) => (
      <>
        <OpenSheet onPositionChange={controls.handleSheetPositionChange} />
        {typeof children === 'function' ? children({ data }) : children}
      </>
    )}
  </BottomSheetModal>
)
