/*
 * Imitates the layout of an invoice page with shimmering bars: a centred head, then panels of
 * label and value pairs. It uses the same panel style as the real amounts, so the page keeps its
 * shape when the invoice arrives.
 */
import { StyleSheet, View } from 'react-native'
import { spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { Shimmer } from '@/ui/Shimmer/Shimmer'
import { panel } from './panel'

/**
 * The number of rows in each panel, in order. The numbers also serve as React keys, so no two may
 * be equal.
 */
const PANELS = [3, 5]

/** Stands in place of an invoice until it is there: a zero would read as nothing to pay. */
export function InvoicePlaceholder() {
  const { colors } = useAppTheme()
  return (
    <>
      <View style={styles.head}>
        <Shimmer width={70} height={18} />
        <Shimmer width={160} height={40} />
        <Shimmer width={120} height={14} />
      </View>
      {PANELS.map(rows => (
        <View key={rows} style={[panel, { backgroundColor: colors.Gray08 }]}>
          {Array.from({ length: rows }, (_, row) => (
            <View key={row} style={styles.row}>
              <Shimmer width={110} height={14} />
              <Shimmer width={70} height={14} />
            </View>
          ))}
        </View>
      ))}
    </>
  )
}

const styles = StyleSheet.create({
  head: { alignItems: 'center', gap: spacing.spacing_10 },
  row: { flexDirection: 'row', justifyContent: 'space-between', paddingVertical: 3 },
})
