/*
 * Draws a grey pill with a round and a long shimmering shape in it, in place of a banner that is
 * still loading.
 */
import { StyleSheet, View } from 'react-native'
import { rounded, spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { Shimmer } from '@/ui/Shimmer/Shimmer'

/** Stands where the banner above a board will be. */
export function LeagueBannerItemPlaceHolder() {
  const { colors } = useAppTheme()
  // Both shapes share this look. The full radius turns the 36 by 36 one into a circle and rounds
  // the ends of the other.
  const look = { backgroundColor: colors.Gray08, borderRadius: rounded.radius_full }
  return (
    <View style={[styles.banner, { backgroundColor: colors.Gray09 }]}>
      <Shimmer width={36} height={36} style={look} />
      <Shimmer height={36} style={[styles.text, look]} />
    </View>
  )
}

/**
 * The long shape has no width of its own, so flex lets it fill what the circle and the gap leave
 * over.
 */
const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    gap: spacing.spacing_10,
    marginBottom: spacing.spacing_10,
    padding: spacing.spacing_07,
    borderRadius: rounded.radius_full,
  },
  text: { flex: 1 },
})
