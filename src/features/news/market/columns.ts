import { StyleSheet } from 'react-native'
import { spacing } from '@/core/theme/theme'

/** The two parts of a row and of the headings above it. */
export const columns = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.spacing_10,
    paddingHorizontal: spacing.spacing_20,
  },
  left: {
    flex: 1.2,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: spacing.spacing_05,
  },
  right: {
    flex: 0.8,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: spacing.spacing_07,
  },
})
