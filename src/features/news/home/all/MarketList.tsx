import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { isSomething } from '@/core/display/decimals'
import { displayPercent } from '@/core/display/numbers'
import type { Load } from '@/core/query/useLoad'
import { sendEvent } from '@/core/telemetry/events'
import { spacing } from '@/core/theme/theme'
import { getMessage } from '@/i18n/getMessage'
import { Loaded } from '@/ui/Loaded/Loaded'
import { SidewaysScroll } from '@/ui/shared/SidewaysScroll'
import type { CoinPriceRecord } from '../../api/prices'
import { MarketListItem } from './MarketListItem'
import { MarketListItemHolder } from './MarketListItemHolder'
import { openMarket } from './openMarket'
import { SectionHeader } from './SectionHeader'

const press = (event: string) => () => {
  sendEvent(event)
  openMarket()
}

const holders = Array.from({ length: 9 }, (_, place) => <MarketListItemHolder key={place} />)

/** The most traded coins whose price has moved. */
export const MarketList = ({ coinPrices }: { coinPrices: Load<CoinPriceRecord[]> }) => (
  <>
    <SectionHeader
      title={getMessage('News.Market.title')}
      onSeeAll={press('news_all__market_see_all_pressed')}
    />
    <Loaded load={coinPrices} isPart placeholder={<Tiles>{holders}</Tiles>}>
      {tokens => (
        <Tiles>
          {tokens
            .filter(({ change_24 }) => isSomething(displayPercent(change_24)))
            .map(token => (
              <MarketListItem
                key={token.symbol}
                token={token}
                onPress={press('news_all__market_item_pressed')}
              />
            ))}
        </Tiles>
      )}
    </Loaded>
  </>
)

const Tiles = ({ children }: { children: ReactNode }) => (
  <SidewaysScroll nestedScrollEnabled contentContainerStyle={styles.tiles}>
    {children}
  </SidewaysScroll>
)

const styles = StyleSheet.create({
  tiles: { gap: spacing.spacing_10, paddingHorizontal: spacing.spacing_20 },
})
