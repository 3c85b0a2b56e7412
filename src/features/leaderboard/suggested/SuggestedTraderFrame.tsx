import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { rounded, spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'

export const CHART_HEIGHT = 70
export const innerWidthOf = (itemWidth: number) => itemWidth - 2 * spacing.spacing_20

/** The outline of a card in the carousel. All of them are as high as the highest. */
export function SuggestedTraderFrame({ children }: { children: ReactNode }) {
  const { colors } = useAppTheme()
  return (
    <View
      style={[styles.frame, { borderColor: colors.Gray07, backgroundColor: colors.Background }]}
    >
      {children}
    </View>
  )
}

const styles = StyleSheet.create({
  frame: {
    flexGrow: 1,
    minHeight: 390,
    marginVertical: spacing.spacing_30,
    borderWidth: 1,
    borderRadius: rounded.radius_10,
    boxShadow: '0 1px 4px #0000001F',
  },
})
