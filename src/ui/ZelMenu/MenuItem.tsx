/*
 * Draws one pressable row of a menu, with a label and perhaps an icon. The menu around it tells
 * through MenuContentContext whether it holds actions or options, and the row takes its role from
 * that. ZelMenu hands the same two role names to useArrowKeys, so both places have to change
 * together.
 */
import { createContext, use, type ReactNode } from 'react'
import { Platform, StyleSheet, type StyleProp, type TextStyle } from 'react-native'
import { spacing, type AppTheme } from '@/core/theme/theme'
import { boldWeight } from '@/core/theme/typography'
import { useAppTheme, useThemeStyleSheetProvided } from '@/core/theme/useAppTheme'
import { Pressable, type PressableProps } from '../platform/Pressable'
import { Text } from '../Text/Text'

/**
 * ZelMenu looks up its role and its spoken name by these values, so a new one needs an entry in
 * both tables.
 */
export type MenuContent = 'actions' | 'options'

/** What the menu around a row holds. */
export const MenuContentContext = createContext<MenuContent>('actions')

type Props = PressableProps & {
  /** The label. */
  children: ReactNode
  /** Stands before the label. */
  icon?: ReactNode
  /**
   * Marks the label in either kind of menu, but sets "aria-selected" on options only.
   */
  isSelected?: boolean
  /**
   * Comes last among the label's styles, so its color wins over those of a selected or disabled
   * row.
   */
  textStyle?: StyleProp<TextStyle>
}

/** A row of a `ZelMenu`. */
export function MenuItem({
  children,
  icon,
  isSelected = false,
  disabled = false,
  style,
  textStyle,
  ...props
}: Props) {
  const theme = useAppTheme()
  const { Gray08 } = theme.colors
  // A row outside a `ZelMenu` gets the context's default and is a menuitem.
  const isOption = use(MenuContentContext) === 'options'
  const styles = useThemeStyleSheetProvided(theme, createStyles)
  // The caller's props follow the defaults and can replace them, the role included. The style
  // stands behind the spread, so a caller's style adds to the row's own.
  return (
    <Pressable
      role={isOption ? 'option' : 'menuitem'}
      aria-selected={isOption ? isSelected : undefined}
      disabled={disabled}
      focusInside
      android_ripple={{ color: Gray08 }}
      underlayColor={Platform.OS === 'web' ? Gray08 : undefined}
      {...props}
      style={[styles.row, icon !== undefined && styles.withIcon, style]}
    >
      {icon}
      <Text
        numberOfLines={1}
        font="bodySmall"
        style={[
          styles.label,
          isSelected && styles.selected,
          disabled && styles.disabled,
          textStyle,
        ]}
      >
        {children}
      </Text>
    </Pressable>
  )
}

/**
 * justifyContent works along the main axis: in a column it centers the label in the height, but in
 * the row of withIcon it would center icon and label in the width, hence flex-start there.
 */
const createStyles = ({ colors }: AppTheme) =>
  StyleSheet.create({
    row: {
      justifyContent: 'center',
      paddingVertical: spacing.spacing_10 + spacing.spacing_03,
      paddingHorizontal: spacing.spacing_15,
    },
    withIcon: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'flex-start',
      gap: spacing.spacing_10,
    },
    label: { flexShrink: 1 },
    selected: { fontWeight: boldWeight, color: colors.Primary_Shade },
    disabled: { color: colors.Gray04 },
  })
