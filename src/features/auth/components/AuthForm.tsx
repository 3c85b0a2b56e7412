import type { ReactNode, Ref } from 'react'
import { ScrollView, StyleSheet, type StyleProp, type ViewStyle } from 'react-native'
import { APP_DEFAULT_MAX_WIDTH } from '@/core/config/constants'
import { spacing } from '@/core/theme/theme'
import { ZelKeyboardAvoidingView } from '@/ui/ZelKeyboardAvoidingView/ZelKeyboardAvoidingView'

type Props = { ref?: Ref<ScrollView>; children: ReactNode; style?: StyleProp<ViewStyle> }

/** The page of a form: it ends above the keyboard, and a button takes its tap while that is up. */
export const AuthForm = ({ ref, children, style }: Props) => (
  <ZelKeyboardAvoidingView>
    <ScrollView
      ref={ref}
      keyboardShouldPersistTaps="handled"
      style={style}
      contentContainerStyle={styles.content}
    >
      {children}
    </ScrollView>
  </ZelKeyboardAvoidingView>
)

const styles = StyleSheet.create({
  content: {
    width: '100%',
    maxWidth: APP_DEFAULT_MAX_WIDTH,
    alignSelf: 'center',
    gap: spacing.spacing_20,
    padding: spacing.spacing_20,
  },
})
