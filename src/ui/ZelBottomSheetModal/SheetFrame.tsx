import { useEffect, useRef, type ComponentType, type PropsWithChildren } from 'react'
import { StyleSheet, TextInput, View } from 'react-native'
import { currentRouteKey } from '@/core/navigation/navigation'
import { getMessage } from '@/i18n/getMessage'
import { lastPressed, moveSpokenFocus } from '../platform/spokenFocus'

/** Until what lies behind the sheet is hidden from the screen reader, or to be heard again. */
const PAUSE = 300

/** An open sheet takes the screen reader, and gives it back at its end. The app's frame keeps it to the sheet. */
export const SheetFrame: ComponentType<PropsWithChildren> = ({ children }) => {
  const frame = useRef<View>(null)
  useEffect(() => {
    const opener = lastPressed()
    const screen = currentRouteKey()
    const timer = setTimeout(() => {
      // A field that is ready to be filled in has it already.
      if (!TextInput.State.currentlyFocusedInput()) moveSpokenFocus(frame.current)
    }, PAUSE)
    return () => {
      clearTimeout(timer)
      setTimeout(() => {
        if (currentRouteKey() === screen) moveSpokenFocus(opener)
      }, PAUSE)
    }
  }, [])
  return (
    <View
      ref={frame}
      // Android leaves out a view that only holds others, and its name with it.
      collapsable={false}
      aria-label={getMessage('Spoken.sheet')}
      style={styles.frame}
    >
      {children}
    </View>
  )
}

const styles = StyleSheet.create({
  frame: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' },
})
