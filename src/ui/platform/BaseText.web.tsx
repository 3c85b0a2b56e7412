import { useEffectEvent, useImperativeHandle, useLayoutEffect, useRef } from 'react'
import { StyleSheet, Text, type TextLayoutEvent } from 'react-native'
import type { BaseTextProps } from './BaseText'
import { nodeOf } from './nodeOf'
import { fitText, linesOf } from './textLayout'

const DEFAULT_FONT_SIZE = 14

/** A browser's text with what it lacks: it shrinks to fit, tells its lines and takes the Enter key. */
export function BaseText(props: BaseTextProps) {
  const { onPress } = props
  const keyboardProps = onPress && {
    role: 'link' as const,
    tabIndex: 0 as const,
    onKeyDown: (event: KeyboardEvent) => {
      if (event.key === 'Enter') (onPress as (event: unknown) => void)(event)
    },
  }
  // Long lists are full of texts, and few have to be measured.
  const Drawn = props.adjustsFontSizeToFit || props.onTextLayout ? MeasuredText : Text
  return <Drawn {...keyboardProps} {...props} />
}

function MeasuredText({ ref, adjustsFontSizeToFit, onTextLayout, ...props }: BaseTextProps) {
  const text = useRef<Text>(null)
  const lastLines = useRef('')
  const { numberOfLines, style } = props
  useImperativeHandle(ref, () => text.current!)

  const layOut = useEffectEvent((node: HTMLElement) => {
    if (adjustsFontSizeToFit && numberOfLines) {
      const { fontSize = DEFAULT_FONT_SIZE } = StyleSheet.flatten(style) ?? {}
      fitText(node, numberOfLines, fontSize)
    }
    if (!onTextLayout) return
    const lines = linesOf(node)
    const written = JSON.stringify(lines)
    if (written === lastLines.current) return
    lastLines.current = written
    onTextLayout({ nativeEvent: { lines } } as TextLayoutEvent)
  })

  useLayoutEffect(() => layOut(nodeOf(text)))
  useLayoutEffect(() => {
    const node = nodeOf(text)
    const observer = new ResizeObserver(() => layOut(node))
    observer.observe(node)
    return () => observer.disconnect()
  }, [])

  return <Text {...props} ref={text} />
}
