import { StyleSheet, View } from 'react-native'
import { rounded, spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { Shimmer } from '@/ui/Shimmer/Shimmer'

/** So high is one of them. */
export const HOLDER_HEIGHT = 330

/** Stands where a post will be. */
export function TimelineListItemHolder() {
  const { colors } = useAppTheme()
  return (
    <View style={[styles.item, { borderBottomColor: colors.Gray07 }]}>
      <View style={styles.top}>
        <Shimmer width={30} height={30} style={styles.thumbnail} />
        <View style={styles.column}>
          <Shimmer width={120} height={14} style={styles.line} />
          <Shimmer width={80} height={10} style={styles.line} />
          <Shimmer width="100%" height={14} style={styles.line} />
          <Shimmer width="70%" height={14} style={styles.line} />
          <Shimmer width="100%" height={140} style={styles.picture} />
        </View>
      </View>
      <View style={styles.bar}>
        {['like', 'comment', 'share'].map(feature => (
          <View key={feature} style={styles.feature}>
            <Shimmer width={60} height={14} style={styles.line} />
          </View>
        ))}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  item: {
    height: HOLDER_HEIGHT,
    gap: spacing.spacing_20,
    padding: spacing.spacing_20,
    borderBottomWidth: 1,
  },
  top: { flexDirection: 'row', gap: spacing.spacing_10 },
  thumbnail: { borderRadius: rounded.radius_full },
  column: { flex: 1, gap: spacing.spacing_10 },
  line: { borderRadius: rounded.radius_03 },
  picture: { borderRadius: rounded.radius_05 },
  // The menu stands at its right.
  bar: { flexDirection: 'row', paddingRight: spacing.spacing_30 },
  feature: { flex: 1 },
})
