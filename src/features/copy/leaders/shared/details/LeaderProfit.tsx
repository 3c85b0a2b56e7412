import { StyleSheet, View } from 'react-native'
import { useCurrency } from '@/core/display/currencies'
import { displayBalance } from '@/core/display/money'
import { displayPercent } from '@/core/display/numbers'
import { getPriceUpDownColorMode } from '@/core/theme/colorRules'
import { spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { getMessage } from '@/i18n/getMessage'
import { Text } from '@/ui/Text/Text'
import { useCacheGetLeaderPortfolio } from '../../queries/leaderPortfolio'
import { RiskLevel } from '../RiskLevel'

const columns = [
  { days: '1', title: 'CopyLeader.CopyLeader.profitStatus.24h.title' },
  { days: '30', title: 'CopyLeader.CopyLeader.profitStatus.30d.title' },
  { days: '1000', title: 'CopyLeader.CopyLeader.profitStatus.all.title' },
] as const

/** What a leader made of their money, in all and lately. */
export function LeaderProfit({ copyLeaderId }: { copyLeaderId: string }) {
  const theme = useAppTheme()
  const { currency } = useCurrency()
  const { leader } = useCacheGetLeaderPortfolio(copyLeaderId)
  const allTime = leader?.asset_summary?.['1000']?.profit
  const colored = (figure?: number | string) => ({ color: getPriceUpDownColorMode(theme, figure) })
  return (
    <View style={styles.section}>
      <View style={styles.risk}>
        <RiskLevel level={leader?.risk_level} />
      </View>
      <View style={styles.column}>
        <Text color="Gray02">{getMessage('CopyLeader.CopyLeader.profit.all')}</Text>
        <Text
          font="display1"
          numberOfLines={1}
          adjustsFontSizeToFit
          style={[styles.figure, colored(allTime)]}
        >
          {displayPercent(allTime)}%
        </Text>
      </View>
      <View style={styles.columns}>
        {columns.map(({ days, title }) => {
          const { profit, earning } = leader?.asset_summary?.[days] ?? {}
          const earned = displayBalance(currency, earning)
          return (
            <View key={days} style={[styles.column, styles.third]}>
              <Text font="caption1" color="Gray03">
                {getMessage(title)}
              </Text>
              <Text font="bodyMedium2_Bold" style={[styles.figure, colored(profit)]}>
                {displayPercent(profit)}%
              </Text>
              <Text
                font="caption1"
                numberOfLines={1}
                adjustsFontSizeToFit
                style={[styles.figure, colored(earned)]}
              >
                {earned}
              </Text>
            </View>
          )
        })}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  section: { gap: spacing.spacing_20, paddingHorizontal: spacing.spacing_20 },
  risk: { position: 'absolute', top: 0, right: spacing.spacing_10, zIndex: 1 },
  columns: { flexDirection: 'row', gap: spacing.spacing_10 },
  column: { alignItems: 'center', gap: spacing.spacing_03 },
  third: { flex: 1 },
  figure: { textAlign: 'center', fontVariant: ['tabular-nums'] },
})
