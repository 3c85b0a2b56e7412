/*
 * Lays out three labels side by side in equal columns, each with a chip below it that the caller
 * renders.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { spacing } from '@/core/theme/theme'
import { Text } from '@/ui/Text/Text'

type Props = {
  /** The lowest level first. */
  labels: readonly [string, string, string]
  /**
   * The level passed on is the index of the label, 0 for the lowest and 2 for the highest. Labels
   * also serve as keys, so they must differ.
   */
  isBold?: boolean
  chipOf: (level: number) => ReactNode
}

/** What the three levels of a chip look like. */
export const Legend = ({ labels, isBold = false, chipOf }: Props) => (
  <View style={styles.row}>
    {labels.map((label, level) => (
      <View key={label} style={styles.level}>
        <Text font={isBold ? 'bodyMedium2_Bold' : 'bodyMedium2'}>{label}</Text>
        {chipOf(level)}
      </View>
    ))}
  </View>
)

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: spacing.spacing_05 },
  level: { flex: 1, alignItems: 'center', gap: spacing.spacing_05 },
})
