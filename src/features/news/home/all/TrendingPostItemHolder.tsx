import { View } from 'react-native'
import { rounded, spacing } from '@/core/theme/theme'
import { Shimmer } from '@/ui/Shimmer/Shimmer'
import { trendingRow } from './TrendingPostItem'

/** Stands where a post will be. */
export const TrendingPostItemHolder = () => (
  <View style={trendingRow}>
    <View style={{ flex: 1, gap: spacing.spacing_07 }}>
      <Shimmer width="90%" height={14} style={bar} />
      <Shimmer width={130} height={11} style={bar} />
    </View>
    <Shimmer width={50} height={50} style={{ borderRadius: rounded.radius_05 }} />
  </View>
)

const bar = { borderRadius: rounded.radius_03 }
