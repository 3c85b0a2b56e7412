import { StyleSheet, View } from 'react-native'
import { useCurrency } from '@/core/display/currencies'
import { displayBalance, displayPrice } from '@/core/display/money'
import { displayAmount, displayPercent } from '@/core/display/numbers'
import { getPriceUpDownColorMode } from '@/core/theme/colorRules'
import { rounded, spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { getMessage } from '@/i18n/getMessage'
import { Text } from '@/ui/Text/Text'
import { TokenLogo } from '@/ui/TokenLogo/TokenLogo'
import type { LeaderPosition } from '../api/positions'

type Props = {
  position: LeaderPosition
  /** Shows how much it is, and its prices too. */
  isCopyBot?: boolean
}

/** An open position, and what it has brought so far. */
export function OpenPosition({ position, isCopyBot = false }: Props) {
  const { symbol, logo, amount, current_price, unrealised_pnl } = position
  const theme = useAppTheme()
  const { currency } = useCurrency()
  const pnl = displayBalance(currency, unrealised_pnl)
  const figure = [styles.figure, { color: getPriceUpDownColorMode(theme, pnl) }]
  return (
    <View screenReaderFocusable style={styles.row}>
      <View style={[styles.column, styles.coin]}>
        <TokenLogo logo={logo} width={16} height={16} />
        <View style={styles.name}>
          <View style={styles.line}>
            <Text numberOfLines={1} adjustsFontSizeToFit style={styles.symbol}>
              {symbol}
            </Text>
            <SideTag side={amount > 0 ? 'long' : 'short'} />
          </View>
          {isCopyBot && (
            <Text font="caption1" color="Gray02" numberOfLines={1} adjustsFontSizeToFit>
              {displayAmount(Math.abs(amount), current_price)}
            </Text>
          )}
        </View>
      </View>
      {isCopyBot && (
        <View style={[styles.column, styles.prices]}>
          <Price
            label={getMessage('components.OpenPosition.open')}
            price={displayPrice(currency, position.avg_buy_price, true)}
          />
          <Price
            label={getMessage('components.OpenPosition.now')}
            price={displayPrice(currency, current_price, true)}
          />
        </View>
      )}
      <View style={styles.column}>
        <Text numberOfLines={1} adjustsFontSizeToFit style={figure}>
          {pnl}
        </Text>
        <Text font="caption1" style={figure}>
          {displayPercent(position.profit)}%
        </Text>
      </View>
    </View>
  )
}

function SideTag({ side }: { side: 'long' | 'short' }) {
  const { colors } = useAppTheme()
  const backgroundColor = side === 'long' ? colors.Primary_Shade : colors.Red_Shade
  return (
    <View style={[styles.tag, { backgroundColor }]}>
      <Text
        font="badge"
        color="White"
        aria-label={getMessage(`Spoken.${side}`)}
        style={styles.letter}
      >
        {side.charAt(0).toUpperCase()}
      </Text>
    </View>
  )
}

const Price = ({ label, price }: { label: string; price: string }) => (
  <View style={styles.line}>
    <Text font="caption3" color="Gray02">
      {label}
    </Text>
    <Text font="caption1" numberOfLines={1} adjustsFontSizeToFit style={styles.figure}>
      {price}
    </Text>
  </View>
)

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.spacing_05 },
  column: { flex: 1, alignItems: 'flex-end' },
  // Prices in won stay legible on a small phone.
  prices: { flex: 1.25 },
  coin: { flexDirection: 'row', alignItems: 'center', gap: spacing.spacing_05 },
  name: { flexShrink: 1 },
  line: {
    maxWidth: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.spacing_03,
  },
  symbol: { flexShrink: 1 },
  tag: { paddingHorizontal: spacing.spacing_05, borderRadius: rounded.radius_full },
  letter: { fontWeight: '700' },
  figure: { flexShrink: 1, textAlign: 'right', fontVariant: ['tabular-nums'] },
})
