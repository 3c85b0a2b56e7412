import { StyleSheet, View } from 'react-native'
import { useCurrency } from '@/core/display/currencies'
import { displayBalance } from '@/core/display/money'
import { displayPercent } from '@/core/display/numbers'
import { getPriceUpDownColorMode } from '@/core/theme/colorRules'
import { spacing, type AppTheme } from '@/core/theme/theme'
import { useAppTheme, useThemeStyleSheetProvided } from '@/core/theme/useAppTheme'
import type { CopyLeaderRankRecord } from '@/features/rankings/api/rank'
import { getMessage } from '@/i18n/getMessage'
import { ExchangeTag } from '@/ui/ExchangeTag/ExchangeTag'
import { SimpleGraph } from '@/ui/SimpleGraph/SimpleGraph'
import { Text } from '@/ui/Text/Text'

type Props = Pick<CopyLeaderRankRecord, 'score' | 'simple_graph' | 'exchanges' | 'aum'>

/** On a copy leader's card: what they made, where, and how much money follows them. */
export function CopyLeaderResult({ score, simple_graph, exchanges, aum }: Props) {
  const theme = useAppTheme()
  const styles = useThemeStyleSheetProvided(theme, createStyles)
  const { currency } = useCurrency()
  return (
    <>
      <View style={[styles.line, { minHeight: GRAPH.height }]}>
        <Text style={[styles.profit, { color: getPriceUpDownColorMode(theme, score) }]}>
          {score === undefined ? '-' : `${displayPercent(score)}%`}
        </Text>
        <SimpleGraph graphData={daily(simple_graph)} {...GRAPH} />
      </View>
      <View style={styles.facts}>
        <View style={styles.line}>
          <Text style={styles.label}>
            {getMessage('CopyTrading.CopyTradingPromotion.item.exchange')}
          </Text>
          <ExchangeTag
            exchange={exchanges?.at(-1)}
            iconStyle={styles.exchange}
            textStyle={styles.value}
          />
        </View>
        <View style={styles.line}>
          <Text style={styles.label}>
            {getMessage('CopyTrading.CopyTradingPromotion.item.aum')}
          </Text>
          <Text numberOfLines={1} adjustsFontSizeToFit style={styles.value}>
            {aum === undefined ? '-' : displayBalance(currency, aum)}
          </Text>
        </View>
      </View>
    </>
  )
}

const GRAPH = { width: 30, height: 24, pathWidth: 0.76 }

// Only the order of the days counts: no date is shown.
const daily = (values: number[] = []) => values.map((value, timestamp) => ({ timestamp, value }))

const createStyles = ({ colors, typography }: AppTheme) =>
  StyleSheet.create({
    line: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      gap: spacing.spacing_05,
    },
    profit: { ...typography.bodyTitle, fontVariant: ['tabular-nums'] },
    facts: { gap: spacing.spacing_05 },
    label: { ...typography.caption2, color: colors.Gray03 },
    value: { ...typography.caption2, flexShrink: 1, color: colors.Gray02 },
    exchange: { width: 12, height: 12, marginRight: spacing.spacing_03 },
  })
