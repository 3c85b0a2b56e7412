import type { ComponentProps } from 'react'
import { StyleSheet, View } from 'react-native'
import { spacing } from '@/core/theme/theme'
import { ZelTextInput } from '@/ui/ZelTextInput/ZelTextInput'
import { ZelTitle } from '@/ui/ZelTitle/ZelTitle'

type Props = ComponentProps<typeof ZelTextInput> & {
  /** Without one the field belongs to the label above it. */
  title?: string
  /** Shows how many letters are typed of as many as may be. */
  mostLetters?: number
  onFocusChange?: (isFocused: boolean) => void
}

/** A field of a form with its label. Addresses, passwords and names stay as they are typed. */
export const AuthField = ({ title, mostLetters, onFocusChange, ...field }: Props) => (
  <View
    onFocus={() => onFocusChange?.(true)}
    onBlur={() => onFocusChange?.(false)}
    style={styles.field}
  >
    <ZelTitle
      title={title}
      isCountingLetters={mostLetters !== undefined}
      countValue={field.value}
      minLength={0}
      maxLength={mostLetters}
      containerStyle={styles.title}
    />
    <ZelTextInput
      aria-label={title}
      autoCapitalize="none"
      autoCorrect={false}
      returnKeyType="done"
      {...field}
    />
  </View>
)

const styles = StyleSheet.create({
  field: { gap: spacing.spacing_07 },
  title: { paddingHorizontal: 0 },
})
