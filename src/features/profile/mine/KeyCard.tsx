/*
 * Draws its children in a centered, rounded card with even gaps. The background follows the
 * current theme and is therefore set on each render, while the rest of the style is fixed.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { rounded, spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'

/** Stands where the portfolio would be. */
export function KeyCard({ children }: { children: ReactNode }) {
  const { colors } = useAppTheme()
  return <View style={[styles.card, { backgroundColor: colors.Gray09 }]}>{children}</View>
}

const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    gap: spacing.spacing_15,
    margin: spacing.spacing_20,
    paddingVertical: spacing.spacing_30,
    paddingHorizontal: spacing.spacing_20,
    borderRadius: rounded.radius_10,
  },
})
