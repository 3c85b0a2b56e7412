import { StyleSheet, View } from 'react-native'
import { rounded, spacing } from '@/core/theme/theme'
import { Shimmer } from '@/ui/Shimmer/Shimmer'
import { CopyLeaderFrame } from './CopyLeaderFrame'

/** Stands where a copy leader's card will be. */
export const LeaderboardCopyLeaderItemPlaceHolder = ({ isLeft }: { isLeft: boolean }) => (
  <CopyLeaderFrame isLeft={isLeft}>
    <View style={styles.card}>
      <View style={styles.header}>
        <Shimmer width={24} height={24} style={styles.picture} />
        <Shimmer width={70} height={16} style={styles.bar} />
      </View>
      <View style={styles.line}>
        <Shimmer width={100} height={22} style={styles.bar} />
        <Shimmer width={45} height={24} style={styles.bar} />
      </View>
      <View style={styles.facts}>
        <Shimmer width={40} height={13} style={styles.bar} />
        <Shimmer width={90} height={13} style={styles.bar} />
      </View>
      <Shimmer width={145} height={28} style={styles.button} />
    </View>
  </CopyLeaderFrame>
)

const styles = StyleSheet.create({
  card: { padding: spacing.spacing_10, gap: 8 },
  header: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  picture: { borderRadius: rounded.radius_full },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 10 },
  facts: { alignItems: 'flex-end', gap: spacing.spacing_05 },
  bar: { flexShrink: 1, borderRadius: rounded.radius_03 },
  button: {
    maxWidth: '100%',
    alignSelf: 'center',
    marginTop: 2,
    borderRadius: rounded.radius_05,
  },
})
