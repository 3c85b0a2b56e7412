import { StyleSheet, View } from 'react-native'
import { rounded, spacing } from '@/core/theme/theme'
import { Shimmer } from '@/ui/Shimmer/Shimmer'
import { columns } from './columns'
import { MARKET_ROW_HEIGHT } from './MarketPriceItem'

/** Stands where a token will be. */
export const MarketPriceItemHolder = () => (
  <View style={[columns.row, styles.row]}>
    <View style={columns.left}>
      <View style={styles.name}>
        <Shimmer width={80} height={14} style={styles.bar} />
        <Shimmer width={44} height={10} style={styles.bar} />
      </View>
      <Shimmer width={56} height={14} style={styles.bar} />
    </View>
    <View style={columns.right}>
      <Shimmer width={44} height={14} style={styles.bar} />
      <Shimmer width={46} height={34} style={styles.bar} />
    </View>
  </View>
)

const styles = StyleSheet.create({
  row: { height: MARKET_ROW_HEIGHT },
  name: { gap: spacing.spacing_05 },
  bar: { borderRadius: rounded.radius_03 },
})
