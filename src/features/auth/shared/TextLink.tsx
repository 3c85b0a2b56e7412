import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native'
import type { AppTheme } from '@/core/theme/theme'
import { useThemeStyleSheet } from '@/core/theme/useAppTheme'
import { Pressable } from '@/ui/platform/Pressable'
import { Text } from '@/ui/Text/Text'

type Props = { text: string; onPress: () => void; style?: StyleProp<ViewStyle> }

/** A way out of a form: an underlined text with room for a finger. */
export function TextLink({ text, onPress, style }: Props) {
  const styles = useThemeStyleSheet(createStyles)
  return (
    <Pressable
      role="link"
      hitSlop={5}
      activeOpacity={0.6}
      onPress={onPress}
      style={[styles.area, style]}
    >
      <Text style={styles.text}>{text}</Text>
    </Pressable>
  )
}

const createStyles = ({ colors }: AppTheme) =>
  StyleSheet.create({
    area: { minHeight: 34, justifyContent: 'center' },
    text: { color: colors.Primary_Shade, textDecorationLine: 'underline' },
  })
