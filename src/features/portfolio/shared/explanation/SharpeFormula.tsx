/*
 * Sets a fraction out of plain text and views, without a maths renderer. A screen reader meets it
 * as one image with a spoken label, so the label has to be changed along with the drawn symbols.
 */
import { StyleSheet, View } from 'react-native'
import { spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { Text } from '@/ui/Text/Text'

/**
 * Aligning at the lower end lets the smaller index sit at the foot of its letter.
 */
const Letter = ({ text, index }: { text: string; index?: string }) => (
  <View style={styles.letter}>
    <Text style={styles.text}>{text}</Text>
    {index && <Text style={styles.index}>{index}</Text>}
  </View>
)

/** The excess return over its standard deviation, as mathematics writes it. */
export function SharpeFormula() {
  const { colors } = useAppTheme()
  return (
    <View accessible role="img" aria-label="Sharpe Ratio = (Rp - Rf) / σ" style={styles.formula}>
      <Text style={styles.text}>Sharpe Ratio =</Text>
      <View>
        <View style={[styles.above, { borderColor: colors.Gray01 }]}>
          <Letter text="R" index="p" />
          <Text style={styles.text}>−</Text>
          <Letter text="R" index="f" />
        </View>
        <Text style={[styles.text, styles.below]}>σ</Text>
      </View>
    </View>
  )
}

/**
 * The fraction bar is the bottom border of the numerator, so it is as wide as that plus its
 * padding. Unscaled, the stack is 20 + 1 + 20 = 41 high and fits the fixed 45.
 */
const styles = StyleSheet.create({
  formula: {
    height: 45,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.spacing_07,
  },
  text: { fontSize: 16, lineHeight: 20, fontStyle: 'italic' },
  letter: { flexDirection: 'row', alignItems: 'flex-end' },
  index: { fontSize: 10, lineHeight: 12, fontStyle: 'italic' },
  above: {
    flexDirection: 'row',
    gap: spacing.spacing_05,
    paddingHorizontal: spacing.spacing_05,
    borderBottomWidth: 1,
  },
  below: { textAlign: 'center' },
})
