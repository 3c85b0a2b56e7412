/*
 * Lays out a holding as one row: logo, amount and symbol on the left, its worth on the right. The
 * worth is price times amount, multiplied as decimals and handed with the user's currency to
 * `displayBalance`, while the amount's text is made from amount and price together. The row is a
 * single stop for a screen reader. Equal props skip a render, but a new theme or currency still
 * arrives through the hooks.
 */
import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import { useCurrency } from '@/core/display/currencies'
import { decimalOf, type Figure } from '@/core/display/decimals'
import { displayBalance } from '@/core/display/money'
import { displayAmount } from '@/core/display/numbers'
import { spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { Text } from '../Text/Text'
import { TokenLogo } from '../TokenLogo/TokenLogo'

type Props = {
  symbol: string
  amount: Figure
  /** Of one unit, in US dollars. */
  currentPrice: Figure
  logo?: string
  width?: number
  height?: number
}

/** A holding in one line: what and how much of it, and what it is worth. */
export const Asset = memo(function Asset({
  symbol,
  amount,
  currentPrice,
  logo,
  width = 24,
  height = 24,
}: Props) {
  const { colors, typography } = useAppTheme()
  const { currency } = useCurrency()
  // `toFixed()` without a number of places writes the whole product without an exponent:
  // 0.00000764 times 98,000,000 gives "748.72".
  const total = decimalOf(currentPrice).times(decimalOf(amount)).toFixed()
  const figure = [typography.bodyMedium2, styles.figure, { color: colors.Gray01 }]
  return (
    <View screenReaderFocusable style={styles.row}>
      <View style={styles.holding}>
        <TokenLogo logo={logo} width={width} height={height} />
        <Text numberOfLines={1} adjustsFontSizeToFit style={[figure, styles.amount]}>
          {displayAmount(amount, currentPrice)}
        </Text>
        <Text font="caption1" color="Gray02">
          {symbol}
        </Text>
      </View>
      <Text style={[figure, styles.value]}>{displayBalance(currency, total)}</Text>
    </View>
  )
})

/**
 * `holding` and `amount` may shrink and `value` may not, so in a narrow row the amount gives way
 * and the worth keeps its width.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: spacing.spacing_10,
  },
  holding: {
    flexDirection: 'row',
    alignItems: 'center',
    flexShrink: 1,
    gap: spacing.spacing_05,
  },
  figure: { fontVariant: ['tabular-nums'] },
  amount: { flexShrink: 1 },
  value: { textAlign: 'right' },
})
