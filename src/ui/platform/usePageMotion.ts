import { startTransition, useState } from 'react'
import {
  useAnimatedScrollHandler,
  useSharedValue,
  type ScrollEvent,
  type SharedValue,
} from 'react-native-reanimated'
import { scheduleOnRN } from 'react-native-worklets'

/** Brings a number of the render thread to the components, whenever it is another one. */
function useTold(initial: number, tell: (value: number) => void) {
  const last = useSharedValue(initial)
  return (value: number) => {
    'worklet'
    if (value === last.get()) return
    last.set(value)
    scheduleOnRN(tell, value)
  }
}

/** The first and the last page in view: on the way from one page to the next, both are. */
function usePagesInView(initialPage: number) {
  const first = useSharedValue(initialPage)
  const last = useSharedValue(initialPage)
  const [inView, setInView] = useState([initialPage, initialPage] as const)
  // A page takes longer to draw than a finger to move on.
  const show = (from: number, to: number) => startTransition(() => setInView([from, to]))
  const follow = (from: number, to: number) => {
    'worklet'
    if (from === first.get() && to === last.get()) return
    first.set(from)
    last.set(to)
    scheduleOnRN(show, from, to)
  }
  return [inView, follow] as const
}

type Options = {
  initialPage: number
  /** From the beginning of a page to that of the next. */
  step: number
  /** The width that the pages have taken from the pager; none where they have their own. */
  takenWidth?: number
  /** Whether anybody asks which pages are in view. */
  tellsInView: boolean
  scrollX?: SharedValue<number>
  onPageChange: (page: number) => void
  onRest: (page: number) => void
}

/** Follows a pager on the render thread, and tells the components no more than they have to know. */
export function usePageMotion({
  initialPage,
  step,
  takenWidth,
  tellsInView,
  scrollX,
  onPageChange,
  onRest,
}: Options) {
  const tellNearest = useTold(initialPage, onPageChange)
  const tellRest = useTold(initialPage, onRest)
  const [inView, followInView] = usePagesInView(initialPage)

  const follow = ({ contentOffset: { x }, layoutMeasurement }: ScrollEvent) => {
    'worklet'
    // A pager that has just grown is wider than its pages, and slides back to the first ones until they follow.
    if (takenWidth !== undefined && Math.abs(layoutMeasurement.width - takenWidth) > 1) return
    scrollX?.set(x)
    const nearest = Math.round(x / step)
    tellNearest(nearest)
    if (tellsInView) followInView(Math.floor((x + 1) / step), Math.ceil((x - 1) / step))
    // A page rests on a whole pixel, which on a coarse screen is almost a point away.
    if (Math.abs(x - nearest * step) < 1) tellRest(nearest)
  }
  return { inView, onScroll: useAnimatedScrollHandler({ onScroll: follow, onMomentumEnd: follow }) }
}
