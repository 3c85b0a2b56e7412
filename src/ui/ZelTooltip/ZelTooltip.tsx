import { memo, useEffect, useRef, useState, type ReactNode } from 'react'
import { View, type StyleProp, type ViewStyle } from 'react-native'
import { sendEvent } from '@/core/telemetry/events'
import { getMessage } from '@/i18n/getMessage'
import { FullWindow } from '../platform/FullWindow'
import { Pressable } from '../platform/Pressable'
import { useAfterResize } from '../shared/useAfterResize'
import { TooltipBubble, type CloseAction } from './TooltipBubble'

const MEASURE_AFTER = 500

type Props = {
  /** What opens the bubble when tapped, as a rule an information icon. */
  children: ReactNode
  /** The name in analytics. */
  id: string
  title?: string
  /** May hold markup. */
  content: string
  type?: string
  containerStyle?: StyleProp<ViewStyle>
  onOpen?: () => void
  onClose?: () => void
}

/** An explanation that opens over the screen when its element is tapped. */
export const ZelTooltip = memo(function ZelTooltip({
  children,
  id,
  title,
  content,
  containerStyle,
  onOpen,
  onClose,
}: Props) {
  const element = useRef<View>(null)
  const [isOpen, setIsOpen] = useState(false)
  const [area, setArea] = useState({ x: 0, y: 0, width: 0, height: 0 })

  const measure = () =>
    element.current?.measureInWindow((x, y, width, height) => setArea({ x, y, width, height }))
  useEffect(() => {
    const timer = setTimeout(measure, MEASURE_AFTER)
    return () => clearTimeout(timer)
  }, [])
  useAfterResize(measure)

  const open = () => {
    measure()
    setIsOpen(true)
    sendEvent('tooltip_open', { id, title, content })
  }
  const close = (action: CloseAction) => {
    setIsOpen(false)
    sendEvent('tooltip_close', { action })
  }

  const name = title || getMessage('Spoken.explanation')
  return (
    <View ref={element} collapsable={false}>
      <Pressable aria-label={name} hitSlop={8} onPress={open}>
        {children}
      </Pressable>
      <FullWindow
        visible={isOpen}
        animationType="fade"
        onShow={onOpen}
        onBack={() => close('touch_hardwareBackButton')}
        aria-label={name}
      >
        <TooltipBubble
          area={area}
          title={title}
          content={content}
          style={containerStyle}
          onClose={close}
          onGone={onClose}
        />
      </FullWindow>
    </View>
  )
})
