import type { ReactNode } from 'react'
import { StyleSheet, useWindowDimensions, View, type StyleProp, type ViewStyle } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { rounded, type AppTheme } from '@/core/theme/theme'
import { useThemeStyleSheet } from '@/core/theme/useAppTheme'

type Props = { children: ReactNode; style?: StyleProp<ViewStyle> }

/** The card that a dialog stands on. In the middle of the window it stays clear of the system's bars. */
export function DialogCard({ children, style }: Props) {
  const styles = useThemeStyleSheet(createStyles)
  const { height } = useWindowDimensions()
  const { top, bottom } = useSafeAreaInsets()
  const maxHeight = height - 2 * Math.max(top, bottom)
  return <View style={[styles.card, { maxHeight }, style]}>{children}</View>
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
