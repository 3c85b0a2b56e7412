import { StyleSheet, View } from 'react-native'
import { rounded, spacing } from '@/core/theme/theme'
import { Shimmer } from '@/ui/Shimmer/Shimmer'
import { CHART_HEIGHT, innerWidthOf, SuggestedTraderFrame } from './SuggestedTraderFrame'

const ROWS = 3

/** Stands where a card will be. */
export function SuggestedTraderItemPlaceholder({ itemWidth }: { itemWidth: number }) {
  const width = innerWidthOf(itemWidth)
  return (
    <SuggestedTraderFrame>
      <View style={styles.card}>
        <Shimmer width={60} height={60} style={styles.round} />
        <Shimmer width={70} height={19} style={styles.bar} />
        <Shimmer width={100} height={14} style={styles.bar} />
        <Shimmer width={width} height={CHART_HEIGHT} style={styles.bar} />
        {Array.from({ length: ROWS }, (_, row) => (
          <View key={row} style={[styles.row, { width }]}>
            <Shimmer width={50} height={14} style={styles.bar} />
            <Shimmer width={100} height={19} style={styles.bar} />
          </View>
        ))}
        <Shimmer width={width} height={44} style={styles.button} />
      </View>
    </SuggestedTraderFrame>
  )
}

const styles = StyleSheet.create({
  card: { flexGrow: 1, alignItems: 'center', gap: 10, paddingVertical: spacing.spacing_20 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  round: { borderRadius: rounded.radius_full },
  bar: { borderRadius: rounded.radius_03 },
  button: { marginTop: 'auto', borderRadius: rounded.radius_05 },
})
