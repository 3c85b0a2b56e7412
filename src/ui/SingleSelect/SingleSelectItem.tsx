import type { ReactNode } from 'react'
import { StyleSheet, type StyleProp, type TextStyle, type ViewStyle } from 'react-native'
import { rounded, spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { Pressable } from '../platform/Pressable'
import { Text } from '../Text/Text'
import { useSelectItem, type SelectOption } from './SingleSelect'

type Props = {
  item: SelectOption
  isSelected?: boolean
  /** The label. */
  children: ReactNode
  containerStyle?: StyleProp<ViewStyle>
  /** Of the label. */
  style?: StyleProp<TextStyle>
}

/** A filled option of a `SingleSelect`. */
export function SingleSelectItem({
  item,
  isSelected = false,
  children,
  containerStyle,
  style,
}: Props) {
  const { colors } = useAppTheme()
  const [fill, pressed, label] = isSelected
    ? [colors.Primary, colors.Primary_Shade, colors.Background]
    : [colors.Gray07, colors.Gray06, colors.Gray04]
  return (
    <Pressable
      role="radio"
      aria-checked={isSelected}
      underlayColor={pressed}
      onPress={useSelectItem(item, isSelected)}
      style={[styles.box, { backgroundColor: fill }, containerStyle]}
    >
      <Text font="bodyLarge" style={[styles.label, { color: label }, style]}>
        {children}
      </Text>
    </Pressable>
  )
}

const styles = StyleSheet.create({
  box: {
    justifyContent: 'center',
    minWidth: 54,
    padding: spacing.spacing_10,
    borderRadius: rounded.radius_03,
  },
  label: { textAlign: 'center' },
})
