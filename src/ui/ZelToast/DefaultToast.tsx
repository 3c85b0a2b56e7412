import { useEffect, useEffectEvent, useRef } from 'react'
import Animated from 'react-native-reanimated'
import type { ToastOptions } from '@/core/feedback/showToast'
import { sendEvent, sendToastOpenLog } from '@/core/telemetry/events'
import { FloatingLook } from './FloatingLook'
import { PlainLook } from './PlainLook'
import { PointLook } from './PointLook'
import { FALL_TIME, useToastMotion } from './useToastMotion'

type Props = ToastOptions & {
  isVisible: boolean
  hide: () => void
  position: 'bottom' | 'top'
}

const openLog = ({ contentType, id, text, point, buttonText }: ToastOptions) => {
  if (contentType === 'point') return { content: text, point }
  return contentType === 'floating'
    ? { id, content: text, buttonText }
    : { content: text, buttonText }
}

/** A toast in one of its three looks, from its rise to its end. */
export function DefaultToast({ isVisible, hide, position, ...toast }: Props) {
  const { contentType = 'default', text, buttonText, onPress, onDismiss } = toast
  const isFloating = contentType === 'floating'
  const motion = useToastMotion(isFloating, position)
  const hiding = useRef<ReturnType<typeof setTimeout>>(undefined)

  const open = useEffectEvent(() => {
    sendToastOpenLog(contentType, openLog(toast))
    motion.rise()
  })
  const close = useEffectEvent(() => {
    motion.fall()
    clearTimeout(hiding.current)
    onDismiss?.()
  })
  useEffect(() => {
    if (!isVisible) return
    open()
    return () => close()
  }, [isVisible])

  const press = () => {
    // A second tap, while it falls already.
    if (hiding.current) return
    sendEvent('Toast_button_press', { content: text, buttonText })
    if (isFloating && motion.isUp()) {
      motion.fall()
      hiding.current = setTimeout(hide, FALL_TIME)
    } else {
      hide()
    }
    onPress?.()
  }

  const Look = { default: PlainLook, floating: FloatingLook, point: PointLook }[contentType]
  return (
    <Animated.View style={motion.style} pointerEvents={isVisible ? 'auto' : 'none'}>
      <Look {...toast} isVisible={isVisible} onPressButton={press} />
    </Animated.View>
  )
}
