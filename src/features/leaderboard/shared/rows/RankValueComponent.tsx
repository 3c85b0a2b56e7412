import { StyleSheet, View } from 'react-native'
import { useCurrency } from '@/core/display/currencies'
import { displayBalance, displayBalanceShorthand } from '@/core/display/money'
import { displayPercent } from '@/core/display/numbers'
import { getPriceUpDownColorMode } from '@/core/theme/colorRules'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { RankSortType } from '@/features/rankings/api/rank'
import { Text } from '@/ui/Text/Text'

type Props = { scoreType: RankSortType; score?: number; earn?: number }

/** What a ranking is about: the percentage or the balance, and the earnings beside it. */
export function RankValueComponent({ scoreType, score = 0, earn }: Props) {
  const theme = useAppTheme()
  const { colors } = theme
  const { currency } = useCurrency()
  const earned = displayBalance(currency, earn)
  const isBalance = scoreType === RankSortType.balance
  return (
    <View style={styles.cell}>
      <Text
        font="bodyMedium2_Bold"
        style={[
          styles.figures,
          { color: isBalance ? colors.Gray01 : getPriceUpDownColorMode(theme, score) },
        ]}
      >
        {isBalance ? displayBalanceShorthand(currency, score) : `${displayPercent(score)}%`}
      </Text>
      {Boolean(earn) && (
        <Text
          font="caption2"
          style={[styles.figures, { color: getPriceUpDownColorMode(theme, earned) }]}
        >
          {earned}
        </Text>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  cell: { alignItems: 'flex-end' },
  figures: { fontVariant: ['tabular-nums'] },
})
