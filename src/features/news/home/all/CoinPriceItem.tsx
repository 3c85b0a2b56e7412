import { StyleSheet } from 'react-native'
import { useCurrency } from '@/core/display/currencies'
import { displayPrice } from '@/core/display/money'
import { displayPercent } from '@/core/display/numbers'
import { getPriceUpDownColorMode } from '@/core/theme/colorRules'
import { spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { Pressable } from '@/ui/platform/Pressable'
import { Text } from '@/ui/Text/Text'
import type { CoinPriceRecord } from '../../api/prices'

type Props = { token: CoinPriceRecord; onClick: () => void }

export function CoinPriceItem({ token: { symbol, price, change_24 }, onClick }: Props) {
  const theme = useAppTheme()
  const { currency, displayCurrency } = useCurrency()
  return (
    <Pressable focusInside activeOpacity={0.6} onPress={onClick} style={styles.entry}>
      <Text font="caption1" style={styles.symbol}>
        {symbol}
      </Text>
      <Text font="caption1">
        {displayPrice(currency, price, true)} {displayCurrency}
      </Text>
      <Text font="caption1" style={{ color: getPriceUpDownColorMode(theme, change_24) }}>
        {displayPercent(change_24)}%
      </Text>
    </Pressable>
  )
}

const styles = StyleSheet.create({
  entry: {
    height: 34,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.spacing_05,
    paddingHorizontal: spacing.spacing_10,
  },
  symbol: { fontWeight: '700' },
})
