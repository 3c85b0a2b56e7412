/*
 * Draws a row of seven numbered bars, an arrow and a small sheet of paper made of plain views. The
 * picture has fixed content and takes no data. It is hidden from screen readers, which would
 * otherwise read out the loose day numbers.
 */
import { StyleSheet, View } from 'react-native'
import { rounded, spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { getMessage } from '@/i18n/getMessage'
import { Icon } from '@/ui/Icon/Icon'
import { Text } from '@/ui/Text/Text'

/**
 * The values are the bar heights themselves, not amounts to be scaled, and their count sets the
 * number of days. The index starts at 0, so the first bar, 14 high, is labelled 1 and the last, 46
 * high, is labelled 7.
 */
const PROFITS = [14, 22, 18, 30, 26, 38, 46]

/** Seven days of profit, and the invoice at their end. */
export function InvoiceDateDrawing() {
  const { colors } = useAppTheme()
  return (
    <View aria-hidden style={[styles.picture, { backgroundColor: colors.Gray08 }]}>
      <View style={styles.week}>
        {PROFITS.map((height, day) => (
          <View key={day} style={styles.day}>
            <View style={[styles.profit, { height, backgroundColor: colors.Primary }]} />
            <Text font="caption3" color="Gray03">
              {day + 1}
            </Text>
          </View>
        ))}
      </View>
      <Icon name="arrow-right" size={16} color={colors.Gray03} />
      <View style={[styles.invoice, { backgroundColor: colors.BottomSheet }]}>
        <Text font="badge">
          {getMessage('components.ExplanationModal.guides.invoice.date.title')}
        </Text>
        {[40, 28].map(width => (
          <View key={width} style={[styles.line, { width, backgroundColor: colors.Gray06 }]} />
        ))}
        <View style={[styles.line, { width: 40, backgroundColor: colors.Primary }]} />
      </View>
    </View>
  )
}

/**
 * Days are aligned at their lower end, so the bars grow upward from a common base. The grey lines
 * of the invoice use their widths, 40 and 28, as keys, so those must stay different.
 */
const styles = StyleSheet.create({
  picture: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    gap: spacing.spacing_15,
    padding: spacing.spacing_20,
    borderRadius: rounded.radius_10,
  },
  week: { flexDirection: 'row', alignItems: 'flex-end', gap: spacing.spacing_05 },
  day: { alignItems: 'center', gap: spacing.spacing_03 },
  profit: { width: 12, borderRadius: 2 },
  invoice: {
    alignItems: 'flex-start',
    gap: spacing.spacing_07,
    padding: spacing.spacing_10,
    borderRadius: rounded.radius_05,
  },
  line: { height: 4, borderRadius: 2 },
})
