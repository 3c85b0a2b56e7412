import { memo, useEffect, useEffectEvent, useRef } from 'react'
import type { View } from 'react-native'
import { useAnimatedReaction, type SharedValue } from 'react-native-reanimated'
import { scheduleOnRN } from 'react-native-worklets'
import type { AppTourNode, GuideId } from '@/core/state/appTour'
import { isTourInFront } from '@/core/state/cells'
import { useCell } from '@/core/state/useCell'
import type { Area, Coordinate } from '../shared/geometry'
import { Observed, type ObservedChild } from '../shared/Observed'
import { useAfterResize } from '../shared/useAfterResize'
import { useAppTour } from './useAppTour'

type Props = {
  /** A plain view around the real element, since its handlers are replaced. */
  children: ObservedChild
  id: GuideId
  /** The shape of the hole over the element. */
  maskType?: AppTourNode['maskType']
  onPreviousPress?: () => void
  onNextPress?: () => void
  /** The offset of the scrolling form that holds the element. */
  scrollTo?: SharedValue<Coordinate> | SharedValue<Coordinate | undefined>
  /** For how long after a layout the element may still move. */
  layoutCalculateTime?: number
}

const NO_OFFSET = { x: 0, y: 0 }

/** Tells the app tour where its child is, and what to do when the tour leaves it. */
export const AppTourWrapper = memo(function AppTourWrapper({
  children,
  id,
  maskType = 'rect',
  onPreviousPress,
  onNextPress,
  scrollTo,
  layoutCalculateTime = 500,
}: Props) {
  const { addNode, addAction } = useAppTour()
  const element = useRef<View>(null)
  const frame = useRef(0)
  // Where the element stands in its form: its place in the window with the scrolling taken out.
  const unscrolled = useRef<Area>(undefined)

  useEffect(() => () => cancelAnimationFrame(frame.current), [])

  const register = (offset: Coordinate) => {
    if (!unscrolled.current) return
    const { x, y, width, height } = unscrolled.current
    addNode({ id, maskType, target: { x: x - offset.x, y: y - offset.y, width, height } })
  }

  const measure = () =>
    // The window is the whole screen, status bar included, as is the tour's backdrop.
    element.current?.measureInWindow((x, y, width, height) => {
      // On a hidden screen it has no place.
      if (width === 0) return
      const offset = scrollTo?.get() ?? NO_OFFSET
      unscrolled.current = { x: x + offset.x, y: y + offset.y, width, height }
      register(offset)
    })

  const onLayout = () => {
    const end = performance.now() + layoutCalculateTime
    const follow = () => {
      if (performance.now() > end) return
      measure()
      frame.current = requestAnimationFrame(follow)
    }
    cancelAnimationFrame(frame.current)
    frame.current = requestAnimationFrame(follow)
    addAction({ id, onPreviousPress, onNextPress })
  }
  useAfterResize(onLayout)
  // The element may have been scrolled away from where its last layout has left it.
  const follow = useEffectEvent(() => onLayout())
  const isTourOn = useCell(isTourInFront)
  useEffect(() => {
    if (isTourOn) follow()
  }, [isTourOn])

  useAnimatedReaction(
    () => scrollTo?.get(),
    offset => {
      if (offset) scheduleOnRN(register, offset)
    },
  )

  return (
    <Observed ref={element} onLayout={onLayout}>
      {children}
    </Observed>
  )
})
