import type { ComponentProps, ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { spacing } from '@/core/theme/theme'
import { Text } from '@/ui/Text/Text'

/** The three columns of assets and their titles. */
export const AssetColumns = ({ children }: { children: [ReactNode, ReactNode, ReactNode] }) => {
  const [first, middle, last] = children
  return (
    <View style={styles.row}>
      <View style={styles.first}>{first}</View>
      <View style={styles.figures}>{middle}</View>
      <View style={styles.figures}>{last}</View>
    </View>
  )
}

/** What fits into a column even of a small phone. */
const SHORT = 9

type FigureProps = Omit<ComponentProps<typeof Text>, 'children'> & { text: string }

/** A figure shrinks before it is cut: a sum without its last digits would be another one. */
export const FigureText = ({ text, style, ...props }: FigureProps) => (
  <Text
    numberOfLines={1}
    // Measuring costs, and dozens of figures move at once.
    adjustsFontSizeToFit={text.length > SHORT}
    {...props}
    style={[styles.figure, style]}
  >
    {text}
  </Text>
)

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.spacing_10,
    paddingHorizontal: spacing.spacing_20,
  },
  first: { flex: 1.3, gap: spacing.spacing_02 },
  figures: { flex: 1, alignItems: 'flex-end', gap: spacing.spacing_02 },
  figure: { maxWidth: '100%', fontVariant: ['tabular-nums'] },
})
