import { useEffect, useRef, type RefObject } from 'react'
import type Animated from 'react-native-reanimated'
import type { AnimatedRef } from 'react-native-reanimated'

/** Moves a pager to a page, and keeps it on the current one when the window or the pages change. */
export function usePagePlace(
  scrollView: AnimatedRef<Animated.ScrollView>,
  current: RefObject<number>,
  step: number,
  lastPage: number,
) {
  // A phone scrolls no further than it has room, and a page that has only just been added has none yet.
  const room = useRef(0)
  const awaitsRoom = useRef<() => void>(undefined)
  const scrollToPage = (page: number, isAnimated = true) => {
    const scroll = () => scrollView.current?.scrollTo({ x: page * step, animated: isAnimated })
    awaitsRoom.current = page * step < room.current ? undefined : scroll
    if (!awaitsRoom.current) scroll()
  }
  const makeRoom = (contentWidth: number) => {
    room.current = contentWidth
    awaitsRoom.current?.()
    awaitsRoom.current = undefined
  }

  // Android would go on showing the place of a page that has gone.
  useEffect(() => {
    if (current.current > lastPage)
      scrollView.current?.scrollTo({ x: lastPage * step, animated: false })
  }, [scrollView, current, step, lastPage])

  // A page stays where it is when the window turns or grows.
  useEffect(() => {
    scrollView.current?.scrollTo({ x: current.current * step, animated: false })
  }, [scrollView, current, step])

  return { scrollToPage, makeRoom }
}
