import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { Icon, type IconName } from '../Icon/Icon'
import { Loading } from '../Loading/Loading'
import { Pressable } from '../platform/Pressable'
import { useHelpPress } from '../shared/useHelpPress'
import { Text, type TextWeight } from '../Text/Text'

type Props = {
  text: string
  onPress?: () => void
  /** What was pressed is on its way. */
  isLoading?: boolean
  /** Stands behind the text. */
  icon?: IconName
  color?: 'Primary_Shade' | 'Gray01' | 'Gray02' | 'Red_Shade'
  weight?: TextWeight
  style?: StyleProp<ViewStyle>
}

/** An underlined text with room for a finger: what else can be done, beside or below the buttons. */
export function TextLink({
  text,
  onPress,
  isLoading = false,
  icon,
  color = 'Primary_Shade',
  weight,
  style,
}: Props) {
  const { colors } = useAppTheme()
  const help = useHelpPress(onPress)
  const isBusy = isLoading || help.isOpening
  return (
    <Pressable
      role="link"
      hitSlop={5}
      activeOpacity={0.6}
      onPress={help.onPress}
      aria-busy={isBusy}
      style={[styles.area, style]}
    >
      <Text color={color} weight={weight} style={[styles.text, isBusy && styles.unseen]}>
        {text}
      </Text>
      {isBusy && (
        <View style={styles.opening}>
          <Loading isLoading size={16} color={colors[color]} />
        </View>
      )}
      {icon && <Icon name={icon} size={12} color={colors[color]} />}
    </Pressable>
  )
}

const styles = StyleSheet.create({
  area: { minHeight: 34, flexDirection: 'row', alignItems: 'center', gap: spacing.spacing_05 },
  text: { flexShrink: 1, textDecorationLine: 'underline' },
  unseen: { opacity: 0 },
  opening: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
})
