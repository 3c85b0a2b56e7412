import { StyleSheet, View } from 'react-native'
import type { Load } from '@/core/query/useLoad'
import { sendEvent } from '@/core/telemetry/events'
import { rounded, spacing } from '@/core/theme/theme'
import { Loaded } from '@/ui/Loaded/Loaded'
import { Shimmer } from '@/ui/Shimmer/Shimmer'
import type { CoinPriceRecord } from '../../api/prices'
import { CoinPriceItem } from './CoinPriceItem'
import { openMarket } from './openMarket'
import { Ticker } from './Ticker'

const press = () => {
  sendEvent('news_all__top_price_item_pressed')
  openMarket()
}

type Props = {
  coinPrices: Load<CoinPriceRecord[]>
}

/** What the most traded coins cost, passing by. */
export const AutoScrollCoinPriceList = ({ coinPrices }: Props) => (
  <Loaded load={coinPrices} isPart placeholder={<Holders />}>
    {tokens => (
      <Ticker>
        {tokens.map(token => (
          <CoinPriceItem key={token.symbol} token={token} onClick={press} />
        ))}
      </Ticker>
    )}
  </Loaded>
)

const Holders = () => (
  <View style={styles.holders}>
    {Array.from({ length: 10 }, (_, place) => (
      <Shimmer key={place} width={120} height={14} style={styles.holder} />
    ))}
  </View>
)

const styles = StyleSheet.create({
  holders: {
    height: 34,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.spacing_05,
    overflow: 'hidden',
  },
  holder: { borderRadius: rounded.radius_03, flexShrink: 0 },
})
