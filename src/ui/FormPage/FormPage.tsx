import { useEffect, useEffectEvent, useImperativeHandle, useRef, type Ref } from 'react'
import {
  Keyboard,
  ScrollView,
  StyleSheet,
  type ScrollViewProps,
  type StyleProp,
  type ViewStyle,
} from 'react-native'
import { spacing } from '@/core/theme/theme'
import { phoneWide } from '../shared/phoneWide'
import { ZelKeyboardAvoidingView } from '../ZelKeyboardAvoidingView/ZelKeyboardAvoidingView'

type Props = Omit<ScrollViewProps, 'contentContainerStyle'> & {
  ref?: Ref<ScrollView>
  /** The last field is in use: the button below it stays in view, however high the keyboard is. */
  isAtEnd?: boolean
  /** What was entered is on its way: nothing on the page can be changed or pressed until the answer is there. */
  isSent?: boolean
  contentStyle?: StyleProp<ViewStyle>
}

/** The page of a form: it ends above the keyboard, and a button takes its tap while that is up. */
export function FormPage({ ref, isAtEnd = false, isSent = false, contentStyle, ...props }: Props) {
  const page = useRef<ScrollView>(null)
  useImperativeHandle(ref, () => page.current!)

  const keepEnd = () => {
    if (isAtEnd) page.current?.scrollToEnd()
  }
  const goToEnd = useEffectEvent(keepEnd)
  useEffect(() => goToEnd(), [isAtEnd])

  useEffect(() => {
    if (isSent) Keyboard.dismiss()
  }, [isSent])

  return (
    <ZelKeyboardAvoidingView>
      <ScrollView
        {...props}
        ref={page}
        keyboardShouldPersistTaps="handled"
        onLayout={keepEnd}
        onContentSizeChange={keepEnd}
        contentContainerStyle={[styles.content, contentStyle, isSent && styles.still]}
      />
    </ZelKeyboardAvoidingView>
  )
}

const styles = StyleSheet.create({
  still: { pointerEvents: 'none' },
  content: { ...phoneWide, gap: spacing.spacing_20, padding: spacing.spacing_20 },
})
