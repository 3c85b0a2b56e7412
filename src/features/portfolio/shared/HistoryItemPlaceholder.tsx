import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import { spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { Shimmer } from '@/ui/Shimmer/Shimmer'
import { historyColumns, historyRow } from './historyColumns'

const HEIGHT = 14

/** Stands in place of an order until the first ones are there. */
export const HistoryItemPlaceholder = memo(function HistoryItemPlaceholder() {
  const { colors } = useAppTheme()
  return (
    <View style={[historyRow, { borderColor: colors.Gray08 }]}>
      <View style={[historyColumns.line, styles.line]}>
        <View style={styles.names}>
          <Shimmer width={30} height={HEIGHT} />
          <Shimmer width={50} height={HEIGHT} />
        </View>
        <Shimmer width={50} height={HEIGHT} />
        <Shimmer width={50} height={HEIGHT} />
      </View>
      <View style={[historyColumns.line, styles.line]}>
        <Shimmer width={70} height={HEIGHT} />
        <Shimmer width={100} height={HEIGHT} />
      </View>
    </View>
  )
})

const styles = StyleSheet.create({
  line: { justifyContent: 'space-between' },
  names: { flexDirection: 'row', gap: spacing.spacing_05 },
})
