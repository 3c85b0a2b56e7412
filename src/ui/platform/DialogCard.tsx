import type { ReactNode } from 'react'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { rounded, type AppTheme } from '@/core/theme/theme'
import { useThemeStyleSheet } from '@/core/theme/useAppTheme'

type Props = { children: ReactNode; style?: StyleProp<ViewStyle> }

/** The card that a dialog stands on, never higher than its window. */
export function DialogCard({ children, style }: Props) {
  const styles = useThemeStyleSheet(createStyles)
  return <View style={[styles.card, style]}>{children}</View>
}

const createStyles = ({ colors }: AppTheme) =>
  StyleSheet.create({
    card: {
      flexShrink: 1,
      overflow: 'hidden',
      borderRadius: rounded.radius_10,
      backgroundColor: colors.BottomSheet,
      boxShadow: '0 4px 16px #0000001f',
    },
  })
