import { Children, useImperativeHandle, useRef, useState, type ReactNode, type Ref } from 'react'
import { useWindowDimensions, View, type StyleProp, type ViewStyle } from 'react-native'
import Animated, { useAnimatedRef, type SharedValue } from 'react-native-reanimated'
import { useDesktopPaging } from './useDesktopPaging'
import { useHiddenPages } from './useHiddenPages'
import { usePageMotion } from './usePageMotion'
import { usePagePlace } from './usePagePlace'

export type PagerHandle = { scrollToPage: (page: number, isAnimated?: boolean) => void }

type Props = {
  ref?: Ref<PagerHandle>
  /** One child a page. */
  children: ReactNode
  /** So many of the first pages stay mounted, of the others only what is in view. All of them unless given. */
  keeps?: number
  /** The pager's own width unless given. */
  pageWidth?: number
  gap?: number
  /** Room before the first and behind the last page. */
  inset?: number
  initialPage?: number
  /** For heavy pages that are reached by other means too: in the browser, those out of sight cost little. */
  hidesOthers?: boolean
  /** Follows the offset on the render thread. */
  scrollX?: SharedValue<number>
  /** Tells the page that covers more than half of the pager, as soon as another one does. */
  onPageChange?: (page: number) => void
  /** Tells the page that the pager has come to rest on. */
  onRest?: (page: number) => void
  style?: StyleProp<ViewStyle>
}

/** Pages side by side that are swiped, dragged or moved with the arrow keys, one at a time. */
export function Pager({
  ref,
  children,
  keeps = Infinity,
  pageWidth,
  gap = 0,
  inset = 0,
  initialPage = 0,
  hidesOthers = false,
  scrollX,
  onPageChange,
  onRest,
  style,
}: Props) {
  const window = useWindowDimensions()
  const [ownWidth, setOwnWidth] = useState(window.width)
  const width = pageWidth ?? ownWidth
  const step = width + gap
  const [firstOffset] = useState({ x: initialPage * step, y: 0 })

  const scrollView = useAnimatedRef<Animated.ScrollView>()
  const page = useRef(initialPage)
  const { inView, onScroll } = usePageMotion({
    initialPage,
    step,
    takenWidth: pageWidth ? undefined : width,
    tellsInView: keeps < Infinity,
    scrollX,
    onPageChange(next) {
      page.current = next
      onPageChange?.(next)
    },
    onRest: next => onRest?.(next),
  })
  const lastPage = Children.count(children) - 1
  const { scrollToPage, makeRoom } = usePagePlace(scrollView, page, step, lastPage)
  useImperativeHandle(ref, () => ({ scrollToPage }))
  useDesktopPaging(scrollView, step)
  useHiddenPages(scrollView, hidesOthers)

  return (
    <Animated.ScrollView
      ref={scrollView}
      horizontal
      pagingEnabled
      // On Android another pager around this one would take its swipes.
      nestedScrollEnabled
      // Android would round an interval, and be further off with each page.
      snapToOffsets={pageWidth ? Children.map(children, (_page, at) => at * step)! : undefined}
      disableIntervalMomentum
      overScrollMode="never"
      // Also with the keyboard up, a press is for the page.
      keyboardShouldPersistTaps="handled"
      showsHorizontalScrollIndicator={false}
      scrollEventThrottle={16}
      onScroll={onScroll}
      onContentSizeChange={makeRoom}
      onLayout={({ nativeEvent }) => setOwnWidth(nativeEvent.layout.width)}
      contentOffset={firstOffset}
      contentContainerStyle={{ gap, paddingHorizontal: inset }}
      style={[{ scrollPaddingLeft: inset } as ViewStyle, style]}
    >
      {Children.map(children, (child, at) => (
        // The browser puts each page into a box of its own, which it has to fill.
        <View style={{ width, flexGrow: 1, flexShrink: 1 }}>
          {(at < keeps || (at >= inView[0] && at <= inView[1])) && child}
        </View>
      ))}
    </Animated.ScrollView>
  )
}
