import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native'
import { spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { Icon, type IconName } from '../Icon/Icon'
import { Pressable } from '../platform/Pressable'
import { Text } from '../Text/Text'

type Props = {
  text: string
  onPress?: () => void
  /** Stands behind the text. */
  icon?: IconName
  color?: 'Primary_Shade' | 'Gray01' | 'Gray02' | 'Red_Shade'
  style?: StyleProp<ViewStyle>
}

/** An underlined text with room for a finger: what else can be done, beside or below the buttons. */
export function TextLink({ text, onPress, icon, color = 'Primary_Shade', style }: Props) {
  const { colors } = useAppTheme()
  return (
    <Pressable
      role="link"
      hitSlop={5}
      activeOpacity={0.6}
      onPress={onPress}
      style={[styles.area, style]}
    >
      <Text color={color} style={styles.text}>
        {text}
      </Text>
      {icon && <Icon name={icon} size={12} color={colors[color]} />}
    </Pressable>
  )
}

const styles = StyleSheet.create({
  area: { minHeight: 34, flexDirection: 'row', alignItems: 'center', gap: spacing.spacing_05 },
  text: { flexShrink: 1, textDecorationLine: 'underline' },
})
