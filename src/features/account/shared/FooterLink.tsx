/*
 * Draws a small underlined text link that calls the given handler when pressed.
 */
import { StyleSheet } from 'react-native'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { Pressable } from '@/ui/platform/Pressable'
import { Text } from '@/ui/Text/Text'

export function FooterLink({ text, onPress }: { text: string; onPress: () => void }) {
  const { colors, typography } = useAppTheme()
  return (
    <Pressable hitSlop={5} activeOpacity={0.6} onPress={onPress} style={styles.link}>
      <Text style={[typography.bodySmall, styles.text, { color: colors.Gray02 }]}>{text}</Text>
    </Pressable>
  )
}

/**
 * The link is 34 high, and the hitSlop of 5 above and below brings the area for a press to 44.
 */
const styles = StyleSheet.create({
  link: { height: 34, justifyContent: 'center' },
  text: { textDecorationLine: 'underline' },
})
