/*
 * Lays out the statistics block of a profile: a heading, then the cards for the ratio, the trading
 * style and the risk. One analytics record comes in; the ratio card gets its own part of it, the
 * other two get the whole. No figure is checked here, so each card settles by itself what stands
 * in for a missing one.
 */
import { StyleSheet, View } from 'react-native'
import type { ProfileAnalytics } from '@/core/profiles/profile'
import { spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { getMessage } from '@/i18n/getMessage'
import { Icon } from '@/ui/Icon/Icon'
import { Text } from '@/ui/Text/Text'
import { Risk } from './Risk'
import { SharpRatio } from './SharpRatio'
import { TradingStyle } from './TradingStyle'

/** How somebody trades, at the foot of their profile. */
export function ProfileStatistics({ analytics }: { analytics: ProfileAnalytics }) {
  const { colors } = useAppTheme()
  return (
    <View style={[styles.statistics, { borderColor: colors.Gray07 }]}>
      <View style={styles.title}>
        <Icon name="chart-bar" size={14} color={colors.Gray02} />
        <Text role="heading" aria-level={2} font="bodyMedium2_Bold">
          {getMessage('Profile.Footer.statistics')}
        </Text>
      </View>
      <SharpRatio sharpRatio={analytics.sharpe_ratio} />
      <TradingStyle analytics={analytics} />
      <Risk analytics={analytics} />
    </View>
  )
}

const styles = StyleSheet.create({
  statistics: { gap: spacing.spacing_10, padding: spacing.spacing_20, borderTopWidth: 1 },
  title: { flexDirection: 'row', alignItems: 'center', gap: spacing.spacing_05 },
})
