import { useIsFocused } from '@react-navigation/native'
import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState, type Ref } from 'react'
import { useWindowDimensions, View } from 'react-native'
import { Easing, useSharedValue, withTiming } from 'react-native-reanimated'
import { SECOND } from '@/core/config/time'
import { isScreenCovered } from '@/core/state/cells'
import { useCell } from '@/core/state/useCell'
import { useIsNoted } from '@/core/storage/notes'
import { touchEnd } from '../platform/touchEnd'
import { setCoordinate, setLayout, useCoordinate, useLayout } from '../shared/geometry'
import { Observed, type ObservedChild } from '../shared/Observed'
import { useAfterResize } from '../shared/useAfterResize'
import { ZelToolTipAuto } from '../ZelToolTipAuto/ZelToolTipAuto'
import { ZelToolTipAuto2 } from '../ZelToolTipAuto/ZelToolTipAuto2'
import { manageToolTip, type ToolTipAutoType } from './toolTips'

const TYPES: readonly ToolTipAutoType[] = ['default', 'LP', 'simple']
const READY_AFTER = 500
const FADE = { duration: 500, easing: Easing.inOut(Easing.quad) }

export type ToolTipAutoHandle = {
  /** For a target whose action was reached without a touch on it. */
  handleTouchView: () => void
}

type Props = {
  ref?: Ref<ToolTipAutoHandle>
  /** The target: a plain view around the real one, since its handlers are replaced. */
  children: ObservedChild
  type: ToolTipAutoType
  /** Also the key under which the device keeps that it was shown. */
  id: string
  title?: string
  content: string
  isSatisfied?: boolean
  /** From the start of the fade-in to the dismissal; without it, it waits for a touch. */
  duration?: number
  /** For targets that still move after their layout. */
  layoutDuration?: number
  minWidth?: number
  /** Leaves it to the caller how often it shows. */
  isAlwaysVisible?: boolean
  isAlwaysTop?: boolean
  onDismiss?: () => void
}

/** Shows a tooltip beside its child without being asked, as a rule once on a device. */
export function ZelToolTipAutoWrapper({
  ref,
  children,
  type,
  id,
  title,
  content,
  isSatisfied = true,
  duration,
  layoutDuration = 0,
  minWidth,
  isAlwaysVisible = false,
  isAlwaysTop,
  onDismiss,
}: Props) {
  const wasShown = useIsNoted(id)
  const isDue = isSatisfied && (isAlwaysVisible || !wasShown)

  const target = useRef<View>(null)
  const targetLayout = useLayout()
  const absoluteCoordinate = useCoordinate()
  const progress = useSharedValue(0)
  const [isReady, setIsReady] = useState(false)
  const [place, setPlace] = useState({ x: 0, y: 0 })

  const timers = useRef(new Set<NodeJS.Timeout>())
  const later = (action: () => void, delay: number) => {
    timers.current.add(setTimeout(action, delay))
  }

  const dismiss = () => {
    progress.set(withTiming(0, FADE))
    if (!isAlwaysVisible) manageToolTip().saveShownHistory(id)
    onDismiss?.()
  }
  const handleTouchView = () => {
    if (progress.get() !== 0) dismiss()
  }
  useImperativeHandle(ref, () => ({ handleTouchView }))

  const measure = () =>
    target.current?.measureInWindow((x, y, width, height) => {
      // Behind another tab it has no place, and keeps the one that it had.
      if (width === 0) return
      setLayout(targetLayout, { width, height })
      setCoordinate(absoluteCoordinate, { x, y })
      setPlace(last => (last.x === x && last.y === y ? last : { x, y }))
    })
  const onLayout = () => {
    if (isDue) later(measure, layoutDuration)
  }
  useAfterResize(() => {
    if (isDue) measure()
  })

  // What becomes due later has had its layout.
  const measureLater = useEffectEvent(() => later(measure, layoutDuration))
  useEffect(() => {
    if (!isDue) return
    const pending = timers.current
    measureLater()
    pending.add(setTimeout(() => setIsReady(true), READY_AFTER))
    return () => {
      pending.forEach(clearTimeout)
      pending.clear()
      // The same tooltip may have ended on another screen, and nothing else would end this one.
      progress.set(withTiming(0, FADE))
    }
  }, [id, isDue, progress])

  // What lies further down a page counts from when it is scrolled into view, which only measuring tells.
  const { height } = useWindowDimensions()
  const isMeasured = place.x !== 0 && place.y !== 0
  const isInView = place.y > 0 && place.y < height
  const isAwaited = useIsFocused() && isDue && isMeasured && !isInView
  const look = useEffectEvent(measure)
  useEffect(() => {
    if (!isAwaited) return
    const watch = setInterval(() => look(), SECOND)
    return () => clearInterval(watch)
  }, [isAwaited])

  // What runs out under a sheet has never been seen: it waits for the sheet's end.
  const isCovered = useCell(isScreenCovered)
  const isHeld = useRef(false)
  const timeOut = useEffectEvent(() => {
    if (progress.get() !== 1) return
    if (isCovered) isHeld.current = true
    else dismiss()
  })
  const start = useEffectEvent(() => {
    if (!isDue || !id) return
    isHeld.current = isCovered
    if (isCovered) return
    progress.set(withTiming(1, FADE))
    if (duration !== undefined) later(() => timeOut(), duration)
  })
  useEffect(() => {
    if (isReady && content && isMeasured && isInView) start()
  }, [isReady, isDue, content, place, isMeasured, isInView])
  useEffect(() => {
    if (!isCovered && isHeld.current) start()
  }, [isCovered])

  const bubble = {
    id,
    progress,
    absoluteCoordinate,
    targetLayout,
    handleDismiss: dismiss,
    title,
    content,
  }
  return (
    <View>
      {type === 'default' && <ZelToolTipAuto {...bubble} isAlwaysTop={isAlwaysTop} />}
      {type === 'LP' && <ZelToolTipAuto2 {...bubble} isLP />}
      {type === 'simple' && (
        <ZelToolTipAuto2 {...bubble} minWidth={minWidth} isAlwaysTop={isAlwaysTop} />
      )}
      {TYPES.includes(type) && (
        <Observed ref={target} onLayout={onLayout} {...touchEnd(handleTouchView)}>
          {children}
        </Observed>
      )}
    </View>
  )
}
