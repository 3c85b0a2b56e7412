import { StyleSheet } from 'react-native'
import { spacing } from '@/core/theme/theme'

/** The three columns of an order history, in which its rows stand under their titles. */
export const historyColumns = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: spacing.spacing_05, minHeight: 20 },
  left: { flex: 1 },
  // A date fills its column on a small phone, and would run into the name of a key.
  middle: { flex: 1, textAlign: 'right', marginRight: spacing.spacing_05 },
  right: { flex: 1, textAlign: 'right' },
})

export const historyRow = {
  gap: spacing.spacing_05,
  paddingVertical: spacing.spacing_10,
  paddingHorizontal: spacing.spacing_20,
  borderBottomWidth: 1,
} as const
