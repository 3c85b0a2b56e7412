/*
 * Shows the ring with several shares, with a single full one and with a total of 0. In that last
 * case the chart skips the share before dividing by the total, and without a centerText it draws
 * no text either.
 */
import { StyleSheet, View } from 'react-native'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { Look } from '../gallery/Look'
import { DonutChart } from './DonutChart'

/**
 * The outer diameter, 2 * 53.86 = 107.72, equals size, so the ring reaches the edges of its box.
 */
const RING = { size: 107.72, innerRadius: 34.5, outerRadius: 53.86 }
/**
 * The values add up to 96.5, not 100: the 50 takes 50 / 96.5, about 51.8% of the ring.
 */
const TOKENS = [
  { value: 50, color: '#14B67E' },
  { value: 20, color: '#95D8FF' },
  { value: 12, color: '#6D44D1' },
  { value: 8, color: '#FFD731' },
  { value: 6, color: '#D0D0D0' },
  { value: 0.5, color: '#808080' },
]

export function Gallery() {
  const { colors } = useAppTheme()
  const textStyle = { fontSize: 13, fontWeight: '700', color: colors.Gray02 } as const
  return (
    <>
      <Look name="six shares; a long text">
        <View style={styles.row}>
          <DonutChart {...RING} data={TOKENS} centerText="$12.3K" textStyle={textStyle} />
          <DonutChart {...RING} data={TOKENS} centerText="≈₩1,234,567M" textStyle={textStyle} />
        </View>
      </Look>
      <Look name="one share; nothing at all">
        <View style={styles.row}>
          <DonutChart
            {...RING}
            data={[{ value: 1, color: colors.Gray08 }]}
            centerText="$0"
            textStyle={textStyle}
          />
          <DonutChart {...RING} data={[{ value: 0, color: colors.Red }]} />
        </View>
      </Look>
    </>
  )
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', gap: 20 } })
