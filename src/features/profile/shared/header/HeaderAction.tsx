import { StyleSheet } from 'react-native'
import { spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { Icon, type IconName } from '@/ui/Icon/Icon'
import { Pressable } from '@/ui/platform/Pressable'
import { Text } from '@/ui/Text/Text'

type Props = { icon: IconName; text: string; onPress: () => void; isDimmed?: boolean }

/** A small button in the head of a profile. */
export function HeaderAction({ icon, text, onPress, isDimmed = false }: Props) {
  const { colors } = useAppTheme()
  const color = isDimmed ? 'Gray04' : 'Gray01'
  return (
    <Pressable hitSlop={REACH} activeOpacity={0.6} onPress={onPress} style={styles.action}>
      <Icon name={icon} size={16} color={colors[color]} />
      <Text font="bodySmall" color={color}>
        {text}
      </Text>
    </Pressable>
  )
}

const REACH = { top: 5, bottom: 5, left: 5, right: 5 }

const styles = StyleSheet.create({
  action: { height: 34, flexDirection: 'row', alignItems: 'center', gap: spacing.spacing_03 },
})
