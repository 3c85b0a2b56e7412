/*
 * Draws a fee as one coloured bar with a legend below it, both made from the same list of pairs,
 * so that a part keeps its colour and its place in each. A share serves twice: as a flex weight in
 * the bar and as the dollar figure in the legend. The weights only set proportions, so the shares
 * have to add up to 100 for the figures to match the fee.
 */
import { StyleSheet, View } from 'react-native'
import type { ThemeColors } from '@/core/theme/colors'
import { rounded, spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { getMessage } from '@/i18n/getMessage'
import { Text } from '@/ui/Text/Text'

const looks = {
  leader: 'Brown',
  referrer: 'Primary',
  discount: 'Blue',
  service: 'Gray04',
} as const satisfies Record<string, keyof ThemeColors>

/**
 * Each key here also ends a text key under Referral.ReferralRule.split, which the legend looks up.
 */
type Party = keyof typeof looks

/** Who gets how much of a fee of $100: a bar in parts, and what each part is. */
export function FeeSplit({ parts }: { parts: [Party, number][] }) {
  // The party is the React key in both lists, so it may stand only once in `parts`. Shares of 50,
  // 10, 10 and 30 cut the bar at 50, 60 and 70 percent of the width that the gaps leave.
  const { colors } = useAppTheme()
  return (
    <View style={[styles.card, { borderColor: colors.Gray06 }]}>
      <Text font="bodyMedium2_Bold">{getMessage('Referral.ReferralRule.split.fee')}</Text>
      <View aria-hidden style={styles.bar}>
        {parts.map(([party, share]) => (
          <View key={party} style={{ flex: share, backgroundColor: colors[looks[party]] }} />
        ))}
      </View>
      {parts.map(([party, share]) => (
        <View key={party} style={styles.row}>
          <View style={[styles.dot, { backgroundColor: colors[looks[party]] }]} />
          <Text color="Gray02" style={styles.party}>
            {getMessage(`Referral.ReferralRule.split.${party}`)}
          </Text>
          <Text font="bodyMedium2_Bold">${share}</Text>
        </View>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  card: {
    gap: spacing.spacing_10,
    padding: spacing.spacing_15,
    borderWidth: 1,
    borderRadius: rounded.radius_10,
  },
  bar: {
    flexDirection: 'row',
    gap: spacing.spacing_02,
    height: 28,
    marginVertical: spacing.spacing_05,
    borderRadius: rounded.radius_05,
    overflow: 'hidden',
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.spacing_10 },
  dot: { width: 10, height: 10, borderRadius: rounded.radius_full },
  party: { flex: 1 },
})
