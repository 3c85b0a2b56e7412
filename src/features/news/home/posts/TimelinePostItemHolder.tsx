import { View } from 'react-native'
import { rounded, spacing } from '@/core/theme/theme'
import { Shimmer } from '@/ui/Shimmer/Shimmer'

/** Stands where a post will be. */
export const TimelinePostItemHolder = () => (
  <View style={{ gap: spacing.spacing_07, padding: spacing.spacing_15, paddingLeft: 40 }}>
    <Shimmer width={36} height={14} style={bar} />
    <Shimmer width="85%" height={15} style={bar} />
    <Shimmer width={90} height={11} style={bar} />
  </View>
)

const bar = { borderRadius: rounded.radius_03 }
