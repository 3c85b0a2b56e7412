import type { ReactNode } from 'react'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { rounded, spacing, type AppTheme } from '@/core/theme/theme'
import { useThemeStyleSheet } from '@/core/theme/useAppTheme'

type Props = {
  style?: StyleProp<ViewStyle>
  children: ReactNode
}

/** The box that holds the date and the value of a point. */
export function ValueBox({ style, children }: Props) {
  const styles = useThemeStyleSheet(createStyles)
  return <View style={[styles.box, style]}>{children}</View>
}

const createStyles = ({ colors, isDark }: AppTheme) =>
  StyleSheet.create({
    box: {
      padding: spacing.spacing_10,
      borderRadius: rounded.radius_05,
      borderWidth: 1,
      borderColor: colors.BottomSheet,
      backgroundColor: isDark ? '#252528CC' : '#FFFFFFCC',
      boxShadow: '0px 3px 6px #00000033',
    },
  })
