import { StyleSheet, View } from 'react-native'
import { rounded, spacing } from '@/core/theme/theme'
import { Shimmer } from '@/ui/Shimmer/Shimmer'

export const DailyReportPlaceholder = () => (
  <View style={styles.card}>
    <Shimmer width={60} height={60} style={styles.round} />
    <Shimmer width={180} height={14} style={styles.line} />
    <Shimmer width={240} height={28} style={styles.line} />
    <Shimmer width={200} height={28} style={styles.line} />
    <Shimmer width="100%" height={84} style={styles.box} />
  </View>
)

const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    gap: spacing.spacing_10,
    minHeight: 330,
    padding: spacing.spacing_20,
  },
  round: { borderRadius: rounded.radius_full },
  line: { maxWidth: '100%', borderRadius: rounded.radius_05 },
  box: { marginTop: spacing.spacing_10, borderRadius: rounded.radius_10 },
})
