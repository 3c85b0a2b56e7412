import { StyleSheet, View } from 'react-native'
import type { ProfileAnalytics } from '@/core/session/profile'
import { spacing } from '@/core/theme/theme'
import { getMessage } from '@/i18n/getMessage'
import { Text } from '@/ui/Text/Text'
import { Risk } from './Risk'
import { SharpRatio } from './SharpRatio'
import { TradingStyle } from './TradingStyle'

/** How somebody trades, at the foot of their profile. */
export const ProfileStatistics = ({ analytics }: { analytics: ProfileAnalytics }) => (
  <View style={styles.statistics}>
    <Text role="heading" aria-level={2} font="bodyTitle">
      {getMessage('Profile.Footer.statistics')}
    </Text>
    <SharpRatio sharpRatio={analytics.sharpe_ratio} />
    <TradingStyle analytics={analytics} />
    <Risk analytics={analytics} />
  </View>
)

const styles = StyleSheet.create({
  statistics: { gap: spacing.spacing_10, padding: spacing.spacing_20 },
})
