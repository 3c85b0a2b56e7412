/*
 * Shows the logos of all catalogued exchanges, then larger ones. The second row passes iconStyle
 * both as a list and as a plain object, and sets marginRight to 0 because the logo brings a margin
 * of its own. The unknown exchange renders null, so the row's gap appears just once, between the
 * two logos.
 */
import { View } from 'react-native'
import { useAllExchanges } from '@/core/exchanges/exchanges'
import { Look } from '../gallery/Look'
import { ExchangeLogo } from './ExchangeLogo'

export function Gallery() {
  const { exchanges } = useAllExchanges()
  const row = { flexDirection: 'row', flexWrap: 'wrap' } as const
  return (
    <>
      <Look name="the catalogue">
        <View style={row}>
          {exchanges.map(({ name }) => (
            <ExchangeLogo key={name} exchange={name} />
          ))}
        </View>
      </Look>
      <Look name="larger, without the margin; one that the catalogue lacks takes no room">
        <View style={[row, { gap: 10 }]}>
          <ExchangeLogo
            exchange="binance"
            iconStyle={[{ width: 30, height: 30 }, { marginRight: 0 }]}
          />
          <ExchangeLogo exchange="none" />
          <ExchangeLogo exchange="okex" iconStyle={{ width: 30, height: 30, marginRight: 0 }} />
        </View>
      </Look>
    </>
  )
}
