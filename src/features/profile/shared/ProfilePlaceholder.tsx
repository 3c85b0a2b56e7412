import { StyleSheet, View } from 'react-native'
import { rounded, spacing } from '@/core/theme/theme'
import { phoneWide } from '@/ui/shared/phoneWide'
import { Shimmer } from '@/ui/Shimmer/Shimmer'

/** The shape of a profile that is still being loaded. */
export const ProfilePlaceholder = () => (
  <View style={styles.profile}>
    <View style={styles.line}>
      <Shimmer style={styles.picture} />
      <View style={styles.scores}>
        <Shimmer style={styles.score} />
        <Shimmer style={styles.score} />
        <Shimmer style={styles.score} />
      </View>
    </View>
    <Shimmer style={styles.text} />
    <Shimmer style={styles.button} />
    <Shimmer style={styles.button} />
    <Shimmer style={styles.chart} />
  </View>
)

const styles = StyleSheet.create({
  profile: { ...phoneWide, gap: spacing.spacing_15, paddingHorizontal: spacing.spacing_20 },
  line: { flexDirection: 'row', alignItems: 'center', gap: spacing.spacing_15 },
  picture: { width: 80, height: 80, borderRadius: rounded.radius_full },
  scores: { flex: 1, flexDirection: 'row', gap: spacing.spacing_20 },
  score: { flex: 1, height: 40, borderRadius: rounded.radius_05 },
  text: { width: '60%', height: 16, borderRadius: rounded.radius_05 },
  button: { height: 34, borderRadius: rounded.radius_05 },
  chart: { height: 200, borderRadius: rounded.radius_10 },
})
