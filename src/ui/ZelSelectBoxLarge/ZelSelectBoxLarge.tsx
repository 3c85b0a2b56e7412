import { memo, type ReactNode } from 'react'
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native'
import { rounded, spacing, type AppTheme } from '@/core/theme/theme'
import { useAppTheme, useThemeStyleSheetProvided } from '@/core/theme/useAppTheme'
import { Icon } from '../Icon/Icon'
import { Pressable } from '../platform/Pressable'
import { Text } from '../Text/Text'

type Props = {
  text?: string
  /** The text only says what to choose. */
  isPlaceholder?: boolean
  /** Stands before the text. */
  icon?: ReactNode
  /** Whether the choice that the box stands for is open. */
  isOptionVisible?: boolean
  onSelect?: (isOptionVisible: boolean) => void
  disabled?: boolean
  containerStyle?: StyleProp<ViewStyle>
}

/** A box over the full width that shows a choice; the screen opens the way to change it. */
export const ZelSelectBoxLarge = memo(function ZelSelectBoxLarge({
  text,
  isPlaceholder = false,
  icon,
  isOptionVisible = false,
  onSelect,
  disabled = false,
  containerStyle,
}: Props) {
  const theme = useAppTheme()
  const { colors } = theme
  const styles = useThemeStyleSheetProvided(theme, createStyles)
  return (
    <Pressable
      aria-expanded={isOptionVisible}
      disabled={disabled}
      underlayColor={colors.Gray07}
      onPress={() => onSelect?.(!isOptionVisible)}
      style={[styles.box, disabled && styles.disabled, containerStyle]}
    >
      {icon}
      <Text
        numberOfLines={1}
        font="bodyMedium1"
        style={[styles.text, isPlaceholder && styles.placeholder]}
      >
        {text}
      </Text>
      <Icon name={isOptionVisible ? 'caret-up' : 'caret-down'} size={16} />
    </Pressable>
  )
})

const createStyles = ({ colors }: AppTheme) =>
  StyleSheet.create({
    box: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.spacing_10,
      padding: spacing.spacing_15,
      borderWidth: 1,
      borderColor: colors.Gray05,
      borderRadius: rounded.radius_05,
      backgroundColor: colors.Background,
    },
    disabled: { backgroundColor: colors.Gray08 },
    text: { flex: 1 },
    placeholder: { color: colors.Gray04 },
  })
