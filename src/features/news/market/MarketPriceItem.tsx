import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import { SCREEN } from '@/app/routes'
import { IS_NARROW } from '@/core/config/constants'
import type { CurrencyRecord } from '@/core/display/currency'
import { displayBalanceShorthand, displayPrice } from '@/core/display/money'
import { displayPercent } from '@/core/display/numbers'
import { navigate } from '@/core/navigation/navigation'
import { sendEvent } from '@/core/telemetry/events'
import { getPriceUpDownColorMode } from '@/core/theme/colorRules'
import { boldWeight } from '@/core/theme/typography'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { getMessage } from '@/i18n/getMessage'
import { MarketSymbol } from '@/ui/MarketSymbol/MarketSymbol'
import { Text } from '@/ui/Text/Text'
import type { CoinPriceRecord } from '../api/prices'
import { AlertButton } from './AlertButton'
import { columns } from './columns'

type Props = {
  token: CoinPriceRecord
  exchange?: string
  /** Read once for all rows. */
  currency: CurrencyRecord
}

/** A pair that needs two lines breaks before the coin that it is paid with. */
const inTwoParts = (pair: string) => pair.replace(/(?<=.)(?=(FDUSD|USDT|USDC|BTC|ETH)$)/, '\u200B')

/** What a token costs at the exchange, and the way to an alarm for it. */
export const MarketPriceItem = memo(function MarketPriceItem({ token, exchange, currency }: Props) {
  const theme = useAppTheme()
  const { symbol, logo, price, original_price, change_24, volume_24 } = token
  const openAlarms = () => {
    sendEvent('market_item__price_alert_pressed')
    navigate(SCREEN.PriceAlarmList, { exchange, symbol })
  }
  return (
    <View screenReaderFocusable style={[columns.row, styles.row]}>
      <View style={columns.left}>
        <MarketSymbol uri={logo} style={styles.logo} />
        <View style={styles.name}>
          <Text font={IS_NARROW ? 'caption1' : 'bodySmall'} numberOfLines={2} style={styles.symbol}>
            {inTwoParts(symbol)}
          </Text>
          <Text font="caption2" color="Gray03" numberOfLines={1}>
            {displayBalanceShorthand(currency, volume_24)}
          </Text>
        </View>
        <View style={styles.price}>
          <Text font="bodySmall" style={styles.number}>
            {displayPrice(currency, price, true)}
          </Text>
          {original_price ? (
            <Text font="caption2" color="Gray03" style={styles.number}>
              {displayPrice(currency, original_price, true)}
            </Text>
          ) : null}
        </View>
      </View>
      <View style={columns.right}>
        <Text
          font="bodySmall"
          numberOfLines={1}
          style={[
            styles.number,
            styles.change,
            { color: getPriceUpDownColorMode(theme, change_24) },
          ]}
        >
          {displayPercent(change_24)}%
        </Text>
        <AlertButton
          label={`${symbol}: ${getMessage('Market.Market.header.price.alert.btn')}`}
          onPress={openAlarms}
        />
      </View>
    </View>
  )
})

const styles = StyleSheet.create({
  row: { height: 56 },
  logo: { width: 16, height: 16, borderRadius: 8 },
  name: { flex: 1 },
  symbol: { fontWeight: boldWeight },
  price: { alignItems: 'flex-end' },
  number: { fontVariant: ['tabular-nums'] },
  // A figure that is cut short would be another one: a long one reaches into the room between the columns.
  change: { flexShrink: 0 },
})
