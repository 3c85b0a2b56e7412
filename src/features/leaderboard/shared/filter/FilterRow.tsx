import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { spacing } from '@/core/theme/theme'

/** Holds the filters above a list. */
export const FilterRow = ({ children }: { children: ReactNode }) => (
  <View style={styles.row}>{children}</View>
)

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.spacing_10,
    paddingVertical: spacing.spacing_10,
    paddingHorizontal: spacing.spacing_20,
  },
})
