import { StyleSheet } from 'react-native'
import { spacing } from '@/core/theme/theme'

/** The three columns of an order history, in which its rows stand under their titles. */
export const historyColumns = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: spacing.spacing_05, minHeight: 20 },
  left: { flex: 1 },
  right: { flex: 1, textAlign: 'right' },
})

export const historyRow = {
  gap: spacing.spacing_05,
  paddingVertical: spacing.spacing_10,
  paddingHorizontal: spacing.spacing_20,
  borderBottomWidth: 1,
} as const
