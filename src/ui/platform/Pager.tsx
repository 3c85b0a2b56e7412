import { Children, startTransition, useEffect, useImperativeHandle, useRef, useState } from 'react'
import type { ReactNode, Ref } from 'react'
import { useWindowDimensions, View, type StyleProp, type ViewStyle } from 'react-native'
import Animated, {
  useAnimatedRef,
  useAnimatedScrollHandler,
  useSharedValue,
  type ScrollEvent,
  type SharedValue,
} from 'react-native-reanimated'
import { scheduleOnRN } from 'react-native-worklets'
import { useDesktopPaging } from './useDesktopPaging'
import { useHiddenPages } from './useHiddenPages'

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
  const nearest = useSharedValue(initialPage)
  const rested = useSharedValue(initialPage)
  // On the way from one page to the next, both are in view.
  const firstInView = useSharedValue(initialPage)
  const lastInView = useSharedValue(initialPage)
  const [inView, setInView] = useState([initialPage, initialPage] as const)

  const changePage = (next: number) => {
    page.current = next
    onPageChange?.(next)
  }
  const rest = (next: number) => onRest?.(next)
  // A page takes longer to draw than a finger to move on.
  const show = (first: number, last: number) => startTransition(() => setInView([first, last]))

  const follow = ({ contentOffset: { x }, layoutMeasurement }: ScrollEvent) => {
    'worklet'
    // A pager that has just grown is wider than its pages, and slides back to the first ones until they follow.
    if (!pageWidth && Math.abs(layoutMeasurement.width - width) > 1) return
    scrollX?.set(x)
    const next = Math.round(x / step)
    if (next !== nearest.get()) {
      nearest.set(next)
      scheduleOnRN(changePage, next)
    }
    const [first, last] = [Math.floor((x + 1) / step), Math.ceil((x - 1) / step)]
    if (keeps < Infinity && (first !== firstInView.get() || last !== lastInView.get())) {
      firstInView.set(first)
      lastInView.set(last)
      scheduleOnRN(show, first, last)
    }
    // A page rests on a whole pixel, which on a coarse screen is almost a point away.
    if (next !== rested.get() && Math.abs(x - next * step) < 1) {
      rested.set(next)
      scheduleOnRN(rest, next)
    }
  }
  const onScroll = useAnimatedScrollHandler({ onScroll: follow, onMomentumEnd: follow })

  // A phone scrolls no further than it has room, and a page that has only just been added has none yet.
  const room = useRef(0)
  const awaitsRoom = useRef<() => void>(undefined)
  const scrollToPage = (next: number, isAnimated = true) => {
    const scroll = () => scrollView.current?.scrollTo({ x: next * step, animated: isAnimated })
    awaitsRoom.current = next * step < room.current ? undefined : scroll
    if (!awaitsRoom.current) scroll()
  }
  const makeRoom = (contentWidth: number) => {
    room.current = contentWidth
    awaitsRoom.current?.()
    awaitsRoom.current = undefined
  }
  useImperativeHandle(ref, () => ({ scrollToPage }))
  useDesktopPaging(scrollView, step)
  useHiddenPages(scrollView, hidesOthers)

  // Android would go on showing the place of a page that has gone.
  const lastPage = Children.count(children) - 1
  useEffect(() => {
    if (page.current > lastPage)
      scrollView.current?.scrollTo({ x: lastPage * step, animated: false })
  }, [scrollView, step, lastPage])

  // A page stays where it is when the window turns or grows.
  useEffect(() => {
    scrollView.current?.scrollTo({ x: page.current * step, animated: false })
  }, [scrollView, step])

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
