/*
 * Shows gauges over the whole range of shares, larger ones with two corner radii, and one whose
 * values sum to 0, where ArcChart draws the background arc alone.
 */
import { StyleSheet, View } from 'react-native'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { Look } from '../gallery/Look'
import { ArcChart } from './ArcChart'

/**
 * Half of the sweep, in radians from straight up: π / 1.75 is about 103°, so a gauge covers some
 * 206° and stays open at the bottom.
 */
const OPENING = Math.PI / 1.75

export function Gallery() {
  const { colors } = useAppTheme()
  // The two values sum to 1, so `share` is the first colour's part of the sweep. At 0 or 1 one
  // value is 0, and ArcChart skips that segment.
  const gauge = (share: number, scale = 1, cornerRadius?: number) => (
    <ArcChart
      key={`${share} ${scale} ${cornerRadius}`}
      data={[
        { value: share, color: colors.Primary },
        { value: 1 - share, color: colors.Red },
      ]}
      size={40 * scale}
      innerRadius={12 * scale}
      outerRadius={20 * scale}
      startAngle={-OPENING}
      endAngle={OPENING}
      cornerRadius={cornerRadius}
      backgroundColor={colors.Primary}
    />
  )
  return (
    <>
      <Look name="wins: 0, 1, 33, 67, 99 and 100 %">
        <View style={styles.row}>{[0, 0.01, 0.33, 0.67, 0.99, 1].map(one => gauge(one))}</View>
      </Look>
      <Look name="large; small corners; no values">
        <View style={styles.row}>
          {gauge(0.33, 2.5, 20)}
          {gauge(0.33, 2.5, 4)}
          <ArcChart
            data={[{ value: 0, color: colors.Red }]}
            size={60}
            innerRadius={20}
            outerRadius={30}
            backgroundColor={colors.Gray07}
          />
        </View>
      </Look>
    </>
  )
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', gap: 15 } })
