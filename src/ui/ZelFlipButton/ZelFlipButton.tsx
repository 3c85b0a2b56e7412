import { memo, type ReactNode } from 'react'
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native'
import { rounded, spacing, type AppTheme } from '@/core/theme/theme'
import { useAppTheme, useThemeStyleSheetProvided } from '@/core/theme/useAppTheme'
import { Loading } from '../Loading/Loading'
import { Pressable } from '../platform/Pressable'
import { Text } from '../Text/Text'

type Props = {
  isActive: boolean
  defaultText?: string
  /** The label while active, where it differs. */
  activeText?: string
  icon?: ReactNode
  /** While set, the button takes no presses. */
  isLoading?: boolean
  onPress?: (isActive: boolean) => void
  containerStyle?: StyleProp<ViewStyle>
  textStyle?: StyleProp<TextStyle>
  /** For a button that tells its state by the icon alone, and never looks active. */
  'aria-checked'?: boolean
  /** What is on or off, where the label says what a press does. */
  'aria-label'?: string
}

/** A filter that is on or off. */
export const ZelFlipButton = memo(function ZelFlipButton({
  isActive,
  defaultText,
  activeText,
  icon,
  isLoading = false,
  onPress,
  containerStyle,
  textStyle,
  'aria-checked': isChecked = isActive,
  'aria-label': label,
}: Props) {
  const theme = useAppTheme()
  const { colors } = theme
  const styles = useThemeStyleSheetProvided(theme, createStyles)
  return (
    <Pressable
      role="switch"
      aria-label={label}
      hitSlop={{ top: spacing.spacing_05, bottom: spacing.spacing_05 }}
      aria-checked={isChecked}
      aria-busy={isLoading}
      disabled={isLoading}
      onPress={() => onPress?.(!isActive)}
      underlayColor={isActive ? colors.Primary_Shade : colors.Gray07}
      style={[styles.body, isActive ? styles.active : styles.inactive, containerStyle]}
    >
      {icon && <View style={isLoading && styles.waiting}>{icon}</View>}
      <Text
        font="bodySmall"
        style={[isActive && styles.activeLabel, textStyle, isLoading && styles.waiting]}
      >
        {(isActive && activeText) || defaultText}
      </Text>
      {isLoading && (
        <View style={styles.spinner}>
          <Loading isLoading size={18} color={isActive ? colors.White : colors.Gray02} />
        </View>
      )}
    </Pressable>
  )
})

const createStyles = ({ colors }: AppTheme) =>
  StyleSheet.create({
    body: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      gap: spacing.spacing_05,
      paddingVertical: spacing.spacing_07,
      paddingHorizontal: spacing.spacing_10,
      borderRadius: rounded.radius_05,
      borderWidth: 1,
    },
    // The body reaches under its border, also in the colour of a press.
    active: { backgroundColor: colors.Primary, borderColor: 'transparent' },
    inactive: { borderColor: colors.Gray07 },
    waiting: { opacity: 0.3 },
    spinner: { ...StyleSheet.absoluteFill, justifyContent: 'center' },
    activeLabel: { color: colors.White },
  })
