/*
 * Draws the risk card with two rows, volatility and maximum drawdown, each pairing a grade with a
 * percentage. The grade is a word in the analytics record that a table turns into a message and a
 * colour, while the percentage is formatted apart from it. Either can be missing without the
 * other, and the row settles what is shown instead.
 */
import { memo, type ComponentProps } from 'react'
import { StyleSheet, View } from 'react-native'
import { displayPercent } from '@/core/display/numbers'
import type { ProfileAnalytics } from '@/core/profiles/profile'
import { spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { getMessage, textsOf, type MessageKey } from '@/i18n/getMessage'
import { Icon, type IconName } from '@/ui/Icon/Icon'
import { LabelValueRow } from '@/ui/LabelValueRow/LabelValueRow'
import { Text } from '@/ui/Text/Text'
import { guideOf, StatisticsCard } from './StatisticsCard'

const text = textsOf('Profile.ProfileRiskContainer')

/**
 * Holds the key of a message rather than its text, which the row looks up as it renders.
 */
type Look = { key: MessageKey; color: ComponentProps<typeof Text>['color'] }

// The service may grade by a word that this version doesn't know.
const NOTES: Readonly<Record<string, Look | undefined>> = {
  low: { key: 'Profile.ProfileRiskContainer.riskLevel.low', color: 'Primary_Shade' },
  normal: { key: 'Profile.ProfileRiskContainer.riskLevel.normal', color: 'Gray02' },
  high: { key: 'Profile.ProfileRiskContainer.riskLevel.high', color: 'Red_Shade' },
  very_high: { key: 'Profile.ProfileRiskContainer.riskLevel.veryHigh', color: 'Red_Shade' },
  dangerous: { key: 'Profile.ProfileRiskContainer.riskLevel.dangerous', color: 'Red_Shade' },
  very_dangerous: {
    key: 'Profile.ProfileRiskContainer.riskLevel.veryDangerous',
    color: 'Red_Shade',
  },
}

/** How far a portfolio swung and fell in the last month. */
export const Risk = memo(function Risk({ analytics = {} }: { analytics?: ProfileAnalytics }) {
  // Both rows are drawn whatever the record holds; a missing figure changes what a row says, not
  // whether it is there.
  return (
    <StatisticsCard title={text('risk.title')} period={text('risk.desc')}>
      <GradedRow
        icon="pulse"
        label={text('volatility')}
        tooltip={guideOf('profile_Volatility', 'VolatilityContainer')}
        note={analytics.volatility_note}
        percent={analytics.volatility_per_month}
      />
      <GradedRow
        icon="chart-line-down"
        label={text('mdd')}
        tooltip={guideOf('profile_MDD', 'MddContainer')}
        note={analytics.max_draw_down_note}
        percent={analytics.max_draw_down_per_month}
      />
    </StatisticsCard>
  )
})

/**
 * Label and tooltip keep the types of the row they are handed on to, so they pass through
 * untouched.
 */
type RowProps = Pick<ComponentProps<typeof LabelValueRow>, 'label' | 'tooltip'> & {
  icon: IconName
  note?: string
  percent?: number
}

function GradedRow({ icon, note = '', percent, ...row }: RowProps) {
  const { colors } = useAppTheme()
  // With "high" and 12.5 the row shows the grade, then the figure. With an unlisted grade and 12.5
  // it shows a red "-", then the figure. With "high" and no percentage it shows the grade, then
  // "-". A percentage of 0 counts as known, since the tests are against undefined.
  const look = NOTES[note]
  // Where nothing is known, one "-" says so.
  const hasNote = look !== undefined || percent !== undefined
  // The grade may shrink in width and in font size while the percentage keeps its width, so a long
  // translation gives way to the figure.
  return (
    <LabelValueRow
      {...row}
      icon={<Icon name={icon} size={14} color={colors.Gray02} />}
      value={
        <View style={styles.value}>
          {hasNote && (
            <Text
              numberOfLines={1}
              adjustsFontSizeToFit
              color={look?.color ?? 'Red_Shade'}
              style={styles.note}
            >
              {look ? getMessage(look.key) : '-'}
            </Text>
          )}
          <Text style={styles.percent}>
            {percent === undefined ? '-' : `${displayPercent(percent)}%`}
          </Text>
        </View>
      }
    />
  )
}

const styles = StyleSheet.create({
  value: { flexShrink: 1, flexDirection: 'row', gap: spacing.spacing_10 },
  note: { flexShrink: 1 },
  percent: { fontVariant: ['tabular-nums'] },
})
