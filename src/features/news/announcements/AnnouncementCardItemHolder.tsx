import { StyleSheet, View } from 'react-native'
import { rounded, spacing } from '@/core/theme/theme'
import { Shimmer } from '@/ui/Shimmer/Shimmer'

/** Stands where an announcement will be. */
export const AnnouncementCardItemHolder = () => (
  <View style={styles.card}>
    <View style={styles.badges}>
      <Shimmer width={36} height={18} style={styles.bar} />
      <Shimmer width={48} height={18} style={styles.bar} />
    </View>
    <Shimmer width="80%" height={16} style={styles.bar} />
    <Shimmer width={140} height={11} style={styles.bar} />
  </View>
)

const styles = StyleSheet.create({
  card: {
    gap: spacing.spacing_10,
    paddingHorizontal: spacing.spacing_20,
    paddingVertical: spacing.spacing_15,
  },
  badges: { flexDirection: 'row', gap: spacing.spacing_05 },
  bar: { borderRadius: rounded.radius_03 },
})
