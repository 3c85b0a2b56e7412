import type { ComponentProps } from 'react'
import { StyleSheet, View } from 'react-native'
import { spacing } from '@/core/theme/theme'
import { ZelTextInput } from '@/ui/ZelTextInput/ZelTextInput'
import { ZelTitle } from '@/ui/ZelTitle/ZelTitle'

type Props = ComponentProps<typeof ZelTextInput> & { title: string; isCountingLetters?: boolean }

/** A field of a form with its label. Addresses, passwords and names stay as they are typed. */
export const AuthField = ({ title, isCountingLetters, ...field }: Props) => (
  <View style={styles.field}>
    <ZelTitle title={title} isCountingLetters={isCountingLetters} countValue={field.value} />
    <ZelTextInput aria-label={title} autoCapitalize="none" returnKeyType="done" {...field} />
  </View>
)

const styles = StyleSheet.create({ field: { gap: spacing.spacing_07 } })
