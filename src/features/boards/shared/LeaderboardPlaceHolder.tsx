import { StyleSheet, View } from 'react-native'
import { rounded, spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { Shimmer } from '@/ui/Shimmer/Shimmer'

/** Stands where a row of a board will be. */
export function LeaderboardPlaceHolder() {
  const { colors } = useAppTheme()
  const look = { backgroundColor: colors.Gray08 }
  return (
    <View style={[styles.row, { backgroundColor: colors.Gray09 }]}>
      <Shimmer width={50} height={20} style={[styles.shape, look]} />
      <Shimmer width={50} height={50} style={[styles.shape, look]} />
      <Shimmer height={59} style={[styles.shape, styles.text, look]} />
    </View>
  )
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.spacing_10,
    marginTop: spacing.spacing_10,
    marginHorizontal: spacing.spacing_20,
    borderRadius: rounded.radius_10,
    overflow: 'hidden',
  },
  shape: { borderRadius: rounded.radius_05 },
  text: { flex: 1 },
})
