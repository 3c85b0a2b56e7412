import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import { useCurrency } from '@/core/display/currencies'
import { formatDate } from '@/core/display/dates'
import { decimalOf } from '@/core/display/decimals'
import { displayBalance, displayPrice } from '@/core/display/money'
import { displayAmount } from '@/core/display/numbers'
import type { UserApiKeyRecord } from '@/core/exchanges/apiKeys'
import { rounded, spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { getMessage, getMessageOr } from '@/i18n/getMessage'
import { ExchangeLogo } from '@/ui/ExchangeLogo/ExchangeLogo'
import { Text } from '@/ui/Text/Text'
import type { OrderHistoryItem } from '../api/history'
import { historyColumns, historyRow } from './historyColumns'

type Props = {
  item: OrderHistoryItem
  /** Those whose names may be shown. */
  keys?: readonly UserApiKeyRecord[]
  /** All rows of the list belong to one key, which none of them names. */
  isSelectedKey?: boolean
}

/** An order or a transfer. */
export const HistoryItem = memo(function HistoryItem({ item, keys, isSelectedKey = false }: Props) {
  const { colors } = useAppTheme()
  const { currency } = useCurrency()
  const isIncoming = item.type === 'buy' || item.type === 'deposit'
  const total = decimalOf(item.price_in_base).times(decimalOf(item.amount)).toNumber()
  return (
    <View screenReaderFocusable style={[historyRow, { borderColor: colors.Gray08 }]}>
      <View style={historyColumns.line}>
        <View style={[historyColumns.left, styles.names, isSelectedKey && styles.wide]}>
          <View style={[styles.tag, { backgroundColor: isIncoming ? colors.Primary : colors.Red }]}>
            <Text font="badge" color="White">
              {getMessageOr(`constants.order.type.${item.type}`)}
            </Text>
          </View>
          <Text adjustsFontSizeToFit numberOfLines={1} font="bodyMedium2_Bold" style={styles.name}>
            {item.normalized_symbol}
          </Text>
        </View>
        {!isSelectedKey && (
          <View style={[historyColumns.middle, styles.names, styles.key]}>
            <ExchangeLogo exchange={item.exchange} iconStyle={styles.logo} />
            <Text numberOfLines={1} font="caption1" color="Gray02" style={styles.name}>
              {keys?.find(({ id }) => id === item.key_id)?.name}
            </Text>
          </View>
        )}
        <Text
          adjustsFontSizeToFit
          numberOfLines={1}
          font="caption2"
          color="Gray02"
          style={historyColumns.right}
        >
          {formatDate(item.created_at, getMessage('HistoryList.HistoryItem.date.format'))}
        </Text>
      </View>
      <View style={historyColumns.line}>
        <Text adjustsFontSizeToFit numberOfLines={1} font="bodySmall" style={historyColumns.left}>
          {displayPrice(currency, item.price_in_base)}
        </Text>
        <Text adjustsFontSizeToFit numberOfLines={1} font="bodySmall" style={historyColumns.middle}>
          {displayAmount(item.amount, item.price)}
        </Text>
        <Text adjustsFontSizeToFit numberOfLines={1} font="bodySmall" style={historyColumns.right}>
          {displayBalance(currency, total)}
        </Text>
      </View>
    </View>
  )
})

const styles = StyleSheet.create({
  names: { flexDirection: 'row', alignItems: 'center', gap: spacing.spacing_05 },
  name: { flexShrink: 1 },
  wide: { flex: 2 },
  key: { justifyContent: 'flex-end' },
  logo: { width: 12, height: 12, marginRight: 0 },
  tag: {
    paddingVertical: 2,
    paddingHorizontal: spacing.spacing_03,
    borderRadius: rounded.radius_03,
  },
})
