import {
  BottomSheetHandle,
  BottomSheetModal,
  type BottomSheetHandleProps,
  type BottomSheetModalProps,
} from '@gorhom/bottom-sheet'
import { Easing } from 'react-native-reanimated'
import { spacing } from '@/core/theme/theme'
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

/**
 * A modal sheet with the app's own settings, as high as its content unless it has snap points. Its
 * content is a `BottomSheetView`, `BottomSheetScrollView` or `BottomSheetFlatList`. It is drawn outside
 * the navigator: hooks of the screen belong into the component around it.
 */
export const ZelBottomSheetModal = ({ controls, onChange, onAnimate, ...props }: Props) => (
  <BottomSheetModal
    stackBehavior="push"
    enableDynamicSizing={!props.snapPoints}
    bottomInset={controls.insets.bottom}
    topInset={controls.insets.top + spacing.spacing_30}
    // The content makes room for the keyboard by its own padding.
    android_keyboardInputMode="adjustResize"
    animationConfigs={MOTION}
    backdropComponent={controls.renderBackdrop}
    backgroundStyle={controls.containerDefaultStyle}
    handleComponent={Handle}
    handleStyle={controls.indicatorDefaultStyle.height ? undefined : { padding: 0 }}
    handleIndicatorStyle={controls.indicatorDefaultStyle}
    containerComponent={SheetFrame}
    accessible={false}
    accessibilityRole={null}
    accessibilityLabel={null}
    {...props}
    onAnimate={(from, to, ...positions) => {
      // The back button belongs to the sheet from the moment it starts to open.
      if (to >= 0) controls.handleSheetPositionChange(to)
      onAnimate?.(from, to, ...positions)
    }}
    onChange={(index, position, type) => {
      controls.handleSheetPositionChange(index)
      onChange?.(index, position, type)
    }}
  />
)
