import type { ReactNode } from 'react'
import { StyleSheet, type StyleProp, type TextStyle, type ViewStyle } from 'react-native'
import type { ThemeColors } from '@/core/theme/colors'
import { rounded, spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { Pressable } from '../platform/Pressable'
import { useLabelLines } from '../shared/useLabelLines'
import { Text } from '../Text/Text'
import { useSelectItem, type SelectOption } from './SingleSelect'

type Props = {
  item: SelectOption
  isSelected?: boolean
  disable?: boolean
  /** The label. */
  children: ReactNode
  containerStyle?: StyleProp<ViewStyle>
  textStyle?: StyleProp<TextStyle>
}

function lookOf(colors: ThemeColors, isDisabled: boolean, isSelected: boolean) {
  if (isDisabled) return { border: colors.Gray06, fill: colors.Gray08, label: colors.Gray04 }
  return isSelected
    ? { border: colors.Primary, fill: colors.Primary_Tint02, label: colors.Primary_Shade }
    : { border: colors.Gray06, fill: undefined, label: colors.Gray03 }
}

/** An outlined option of a `SingleSelect`. */
export function SingleSelectBorderItem({
  item,
  isSelected = false,
  disable = false,
  children,
  containerStyle,
  textStyle,
}: Props) {
  const { colors } = useAppTheme()
  const lines = useLabelLines(typeof children === 'string' ? children : undefined)
  const { border, fill, label } = lookOf(colors, disable, isSelected)
  return (
    <Pressable
      role="radio"
      aria-checked={isSelected}
      disabled={disable}
      activeOpacity={0.5}
      onPress={useSelectItem(item, isSelected)}
      style={[styles.box, { borderColor: border, backgroundColor: fill }, containerStyle]}
    >
      <Text
        {...lines}
        adjustsFontSizeToFit
        font="bodyLarge"
        style={[styles.label, textStyle, { color: label }]}
      >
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
    borderWidth: 1,
    borderRadius: rounded.radius_05,
  },
  label: { textAlign: 'center' },
})
