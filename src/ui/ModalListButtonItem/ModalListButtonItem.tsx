import { StyleSheet, type StyleProp, type TextStyle, type ViewStyle } from 'react-native'
import { spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { CheckIcon } from '../CheckIcon/CheckIcon'
import { Pressable } from '../platform/Pressable'
import { Text } from '../Text/Text'

type Props = {
  label: string
  onPress?: () => void
  isSelected?: boolean
  containerStyle?: StyleProp<ViewStyle>
  textStyle?: StyleProp<TextStyle>
}

/** A row of a sheet that offers a choice. */
export function ModalListButtonItem({
  label,
  onPress,
  isSelected = false,
  containerStyle,
  textStyle,
}: Props) {
  const theme = useAppTheme()
  return (
    <Pressable
      role="radio"
      aria-checked={isSelected}
      focusInside
      underlayColor={theme.colors.Gray06}
      onPress={onPress}
      style={[styles.row, containerStyle]}
    >
      <Text font="bodyLarge" style={[styles.label, textStyle]}>
        {label}
      </Text>
      {isSelected && <CheckIcon isSelected />}
    </Pressable>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: spacing.spacing_20 },
  label: { flex: 1, paddingVertical: spacing.spacing_15 },
})
