import { StyleSheet, View } from 'react-native'
import { getMDDColor, getPriceUpDownColorMode } from '@/core/theme/colorRules'
import { rounded, spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { getMessage } from '@/i18n/getMessage'
import { Icon } from '@/ui/Icon/Icon'
import { Text } from '@/ui/Text/Text'
import { ZelTooltip } from '@/ui/ZelTooltip/ZelTooltip'
import { useCacheGetLeaderPortfolio } from '../../queries/leaderPortfolio'
import { winRateOf } from '../winRate'

/** How deep a leader has fallen, how often they trade and how often they win. */
export function TradingStyle({ copyLeaderId }: { copyLeaderId: string }) {
  const theme = useAppTheme()
  const { colors } = theme
  const { leader } = useCacheGetLeaderPortfolio(copyLeaderId)
  const mdd = leader?.mdd
  const winRate = winRateOf(leader ?? {})
  return (
    <View style={styles.row}>
      <View style={styles.column}>
        <View style={styles.label}>
          <Text font="caption1" color="Gray03">
            {getMessage('CopyLeader.CopyLeader.progressChart.mdd.title')}
          </Text>
          <ZelTooltip
            id="copyLeader_MDD"
            title={getMessage('components.ExplanationModal.guides.MddContainer.title')}
            content={getMessage('components.ExplanationModal.guides.MddContainer.desc')}
          >
            <Icon name="info" size={12} color={colors.Gray02} />
          </ZelTooltip>
        </View>
        <Text font="bodyMedium2_Bold" style={{ color: getMDDColor(theme, mdd) }}>
          {Math.trunc(mdd ?? 0)}%
        </Text>
      </View>
      <View style={[styles.column, styles.middle]}>
        <Text font="caption1" color="Gray03">
          {getMessage('CopyLeader.CopyLeader.progressChart.traderPerDay.title')}
        </Text>
        <Text font="bodyMedium2_Bold" numberOfLines={1}>
          {leader?.tf}
        </Text>
      </View>
      <View style={[styles.column, styles.right]}>
        <Text font="caption1" color="Gray03">
          {getMessage('CopyLeader.CopyLeader.progressChart.winsLoss.title')}
        </Text>
        <Text font="bodyMedium2_Bold" style={{ color: getPriceUpDownColorMode(theme, winRate) }}>
          {winRate}%
        </Text>
        <View style={[styles.bar, { backgroundColor: colors.Red }]}>
          <View style={[styles.won, { width: `${winRate}%`, backgroundColor: colors.Primary }]} />
        </View>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    gap: spacing.spacing_10,
    paddingHorizontal: spacing.spacing_20,
  },
  column: { flex: 1, minHeight: 41, gap: spacing.spacing_02 },
  middle: { alignItems: 'center' },
  right: { alignItems: 'flex-end' },
  label: { flexDirection: 'row', alignItems: 'center', gap: spacing.spacing_03 },
  bar: { width: 80, height: 3, borderRadius: rounded.radius_full, overflow: 'hidden' },
  won: { height: 3 },
})
