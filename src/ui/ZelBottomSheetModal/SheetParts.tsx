import {
  BottomSheetFlatList,
  BottomSheetScrollView,
  useBottomSheet,
  useBottomSheetInternal,
  type BottomSheetFlatListMethods,
  type BottomSheetScrollViewMethods,
} from '@gorhom/bottom-sheet'
import {
  createContext,
  useEffect,
  useEffectEvent,
  useRef,
  type ComponentProps,
  type PropsWithChildren,
  type Ref,
} from 'react'
import {
  AccessibilityInfo,
  Platform,
  StyleSheet,
  useWindowDimensions,
  View,
  type FlatListProps,
  type FocusEvent,
} from 'react-native'
import { useAnimatedReaction, useSharedValue } from 'react-native-reanimated'
import { scheduleOnRN } from 'react-native-worklets'
import { LiveArea } from '../platform/LiveArea'
import { useKeyboardHeight } from '../platform/useKeyboardHeight'
import { useListFromTop } from '../shared/useListFromTop'

export {
  BottomSheetModalProvider as SheetHost,
  BottomSheetTextInput as SheetTextInput,
} from '@gorhom/bottom-sheet'

/** Whether something is drawn in a sheet. */
export const SheetContext = createContext(false)

/** Brings the sheet to its full height, unless it closes: it would come back, and the app takes it for closed. */
function useRise() {
  const { expand } = useBottomSheet()
  const { animatedAnimationState } = useBottomSheetInternal()
  return () => {
    if (animatedAnimationState.get().nextIndex !== -1) expand()
  }
}

/**
 * The content of a sheet that opens at the lowest of several heights. Keyboard, mouse wheel and screen reader can't
 * drag it up, and would never come to its end.
 */
export function RisingContent({ children }: PropsWithChildren) {
  const rise = useRise()
  const window = useWindowDimensions()
  const riseForReader = useEffectEvent(rise)
  useEffect(() => {
    // A browser never tells.
    if (Platform.OS === 'web') return
    void AccessibilityInfo.isScreenReaderEnabled().then(isOn => isOn && riseForReader())
  }, [])
  const follow = ({ target }: FocusEvent) => {
    const riseTo = () =>
      target.measureInWindow((_x, y, _width, height) => {
        if (y + height > window.height) rise()
      })
    // A browser scrolls there first, and is set back at the next frame.
    setTimeout(riseTo, 100)
  }
  // Only a browser tells of the wheel.
  const wheel: object = { onWheel: ({ deltaY }: WheelEvent) => deltaY > 0 && rise() }
  return (
    <View onFocus={follow} {...wheel} style={styles.fill}>
      {children}
    </View>
  )
}

const styles = StyleSheet.create({ fill: { flex: 1 } })

/** News in a sheet that rests at several heights: it goes up for them, since they may lie below its edge. */
export function SheetNews({ children }: PropsWithChildren) {
  const { animatedIndex } = useBottomSheet()
  const rise = useRise()
  const height = useSharedValue(0)
  // A sheet that hasn't begun to open isn't measured yet, and would stay where it is.
  useAnimatedReaction(
    () => (animatedIndex.get() > -1 ? height.get() : 0),
    (now, before) => {
      if (now > 0 && now !== before) scheduleOnRN(rise)
    },
  )
  return (
    <LiveArea onLayout={({ nativeEvent }) => height.set(nativeEvent.layout.height)}>
      {children}
    </LiveArea>
  )
}

type ScrollViewProps = ComponentProps<typeof BottomSheetScrollView> & {
  ref?: Ref<BottomSheetScrollViewMethods>
}

/** What scrolls in a sheet with `snapPoints`. It ends above the keyboard, or the field in use would lie behind. */
export function SheetScrollView({ style, ...props }: ScrollViewProps) {
  const keyboardHeight = useKeyboardHeight()
  const grow = useRoomBelow(keyboardHeight)
  return (
    <BottomSheetScrollView
      keyboardShouldPersistTaps="handled"
      {...props}
      onContentSizeChange={(_width, height) => grow(height)}
      style={[style, { marginBottom: keyboardHeight }]}
    />
  )
}

/** Lets a sheet that is as high as its content rise by the room below that. */
function useRoomBelow(room: number) {
  const { enableDynamicSizing, animatedLayoutState } = useBottomSheetInternal()
  const contentHeight = useRef(0)
  const resize = () => {
    if (!enableDynamicSizing || !contentHeight.current) return
    const height = contentHeight.current + room
    animatedLayoutState.modify(layout => {
      'worklet'
      layout.contentHeight = height
      return layout
    })
  }
  const follow = useEffectEvent(resize)
  useEffect(() => follow(), [room])
  return (height: number) => {
    contentHeight.current = height
    resize()
  }
}

type ListProps<Item> = Omit<FlatListProps<Item>, 'CellRendererComponent'> & {
  /** What the rows were chosen by: another choice begins at its top. */
  chosenBy?: string
}

/** A long list in a sheet with `snapPoints`. */
export function SheetList<Item>({ style, chosenBy, ...props }: ListProps<Item>) {
  const marginBottom = useKeyboardHeight()
  return (
    <BottomSheetFlatList
      ref={useListFromTop<BottomSheetFlatListMethods>(chosenBy)}
      keyboardShouldPersistTaps="handled"
      {...props}
      style={[style, { marginBottom }]}
    />
  )
}
