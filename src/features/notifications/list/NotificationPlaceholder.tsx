import { StyleSheet, View } from 'react-native'
import { rounded, spacing } from '@/core/theme/theme'
import { Shimmer } from '@/ui/Shimmer/Shimmer'

export const NotificationPlaceholder = () => (
  <View style={styles.row}>
    <Shimmer width={50} height={50} style={styles.round} />
    <View style={styles.column}>
      <Shimmer width={100} height={12} style={styles.line} />
      <Shimmer width={250} height={14} style={styles.line} />
      <Shimmer width={250} height={14} style={styles.line} />
    </View>
  </View>
)

export const NOTIFICATION_PLACEHOLDER_HEIGHT = 90

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.spacing_15,
    height: NOTIFICATION_PLACEHOLDER_HEIGHT,
    paddingHorizontal: spacing.spacing_20,
  },
  round: { borderRadius: rounded.radius_full },
  column: { flex: 1, gap: spacing.spacing_05 },
  line: { maxWidth: '100%', borderRadius: rounded.radius_03 },
})
