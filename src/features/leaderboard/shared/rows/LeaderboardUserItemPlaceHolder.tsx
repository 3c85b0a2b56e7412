import { StyleSheet, View } from 'react-native'
import { rounded } from '@/core/theme/theme'
import { USER_ITEM_HEIGHT } from '@/features/rankings/shared/layout'
import { Shimmer } from '@/ui/Shimmer/Shimmer'
import type { RankItemType } from './rankItemType'

/** Stands where a ranking row will be. */
export const LeaderboardUserItemPlaceHolder = ({ itemType }: { itemType?: RankItemType }) => (
  <View style={styles.row}>
    {itemType === 'hot' ? (
      <View style={styles.noRank} />
    ) : (
      <View style={styles.rank}>
        <Shimmer width={30} height={16} style={styles.small} />
      </View>
    )}
    <Shimmer width={36} height={36} style={styles.picture} />
    <View style={styles.info}>
      <Shimmer width={123} height={21} style={styles.small} />
      <Shimmer width={62} height={13} style={styles.small} />
    </View>
    <Shimmer width={50} height={20} style={styles.value} />
  </View>
)

const styles = StyleSheet.create({
  row: {
    height: USER_ITEM_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    // Behind the value stands the follow button.
    paddingRight: 50,
  },
  rank: { width: 50, alignItems: 'center' },
  noRank: { width: 20 },
  picture: { borderRadius: rounded.radius_full, marginRight: 10 },
  info: { flex: 1, gap: 3 },
  small: { maxWidth: '100%', borderRadius: rounded.radius_03 },
  value: { marginLeft: 10, borderRadius: rounded.radius_05 },
})
