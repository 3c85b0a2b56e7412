import {
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useRef,
  type ReactNode,
  type Ref,
} from 'react'
import { ScrollView, StyleSheet, type StyleProp, type ViewStyle } from 'react-native'
import { spacing } from '@/core/theme/theme'
import { phoneWide } from '@/ui/shared/phoneWide'
import { ZelKeyboardAvoidingView } from '@/ui/ZelKeyboardAvoidingView/ZelKeyboardAvoidingView'

type Props = {
  ref?: Ref<ScrollView>
  children: ReactNode
  /** The last field is in use: the button below it stays in view, however high the keyboard is. */
  isAtEnd?: boolean
  style?: StyleProp<ViewStyle>
}

/** The page of a form: it ends above the keyboard, and a button takes its tap while that is up. */
export function AuthForm({ ref, children, isAtEnd = false, style }: Props) {
  const page = useRef<ScrollView>(null)
  useImperativeHandle(ref, () => page.current!)

  const keepEnd = () => {
    if (isAtEnd) page.current?.scrollToEnd()
  }
  const goToEnd = useEffectEvent(keepEnd)
  useEffect(() => goToEnd(), [isAtEnd])

  return (
    <ZelKeyboardAvoidingView>
      <ScrollView
        ref={page}
        keyboardShouldPersistTaps="handled"
        onLayout={keepEnd}
        onContentSizeChange={keepEnd}
        style={style}
        contentContainerStyle={styles.content}
      >
        {children}
      </ScrollView>
    </ZelKeyboardAvoidingView>
  )
}

const styles = StyleSheet.create({
  content: { ...phoneWide, gap: spacing.spacing_20, padding: spacing.spacing_20 },
})
