import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import { useCurrency } from '@/core/display/currencies'
import { formatDate } from '@/core/display/dates'
import { displayPrice } from '@/core/display/money'
import { displayAmount } from '@/core/display/numbers'
import { spacing } from '@/core/theme/theme'
import type { OrderHistoryItem } from '@/features/portfolio/api/history'
import { textsOf } from '@/i18n/getMessage'
import { Text } from '@/ui/Text/Text'
import { TokenLogo } from '@/ui/TokenLogo/TokenLogo'

const text = textsOf('components.SimpleHistory.SimpleHistory.type')

type Shown = 'type' | 'normalized_symbol' | 'market' | 'logo' | 'created_at' | 'amount'
type Props = Pick<OrderHistoryItem, Shown | 'price_in_base'>

function kindOf(type: OrderHistoryItem['type']) {
  if (type === 'buy') return { text: text('buy'), color: 'Primary_Shade' } as const
  if (type === 'sell') return { text: text('sell'), color: 'Red_Shade' } as const
  return { text: type || '-', color: 'Gray02' } as const
}

/** An order or a transfer in short. */
export const SimpleHistory = memo(function SimpleHistory({
  type,
  normalized_symbol,
  market,
  logo,
  created_at,
  amount,
  price_in_base,
}: Props) {
  const { currency } = useCurrency()
  const kind = kindOf(type)
  return (
    <View screenReaderFocusable style={styles.row}>
      <View style={styles.kind}>
        <TokenLogo logo={logo} width={16} height={16} />
        <Text numberOfLines={1} adjustsFontSizeToFit color={kind.color} style={styles.type}>
          {kind.text.toUpperCase()}
        </Text>
      </View>
      <View style={styles.coin}>
        <Text numberOfLines={1} adjustsFontSizeToFit>
          {[normalized_symbol || '-', market].filter(Boolean).join('/')}
        </Text>
        <Text font="caption1" color="Gray02">
          {formatDate(created_at)}
        </Text>
      </View>
      <View style={styles.size}>
        <Text style={styles.figure}>{displayAmount(amount, price_in_base)}</Text>
        <Text font="caption1" color="Gray02" style={styles.figure}>
          {displayPrice(currency, price_in_base)}
        </Text>
      </View>
    </View>
  )
})

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.spacing_10 },
  // As wide as the longest kind where there is room, so that the coins stand in line.
  kind: {
    width: '30%',
    maxWidth: 94,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.spacing_03,
  },
  type: { flexShrink: 1 },
  coin: { flex: 1 },
  size: { alignItems: 'flex-end' },
  figure: { fontVariant: ['tabular-nums'] },
})
