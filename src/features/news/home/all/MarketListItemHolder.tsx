import { View } from 'react-native'
import { rounded } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { Shimmer } from '@/ui/Shimmer/Shimmer'
import { marketTile } from './MarketListItem'

/** Stands where a coin will be, as high as one. */
export function MarketListItemHolder() {
  const { colors } = useAppTheme()
  return (
    <View style={[marketTile, { backgroundColor: colors.Gray09 }]}>
      <Shimmer width={60} height={16} style={bar} />
      <Shimmer width={80} height={20} style={bar} />
      <Shimmer width={56} height={20} style={bar} />
    </View>
  )
}

const bar = { borderRadius: rounded.radius_03 }
