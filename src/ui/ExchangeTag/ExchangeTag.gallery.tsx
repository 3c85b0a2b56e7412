/*
 * Shows the tags of the whole catalogue, one tag with its container, text and icon restyled, and
 * the name without a logo. The restyled tag passes its text style as a list, typography first, so
 * that the colour after it wins. The name "none" stands for an exchange without a record.
 */
import { useAllExchanges } from '@/core/exchanges/exchanges'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { Look } from '../gallery/Look'
import { ExchangeName, ExchangeTag } from './ExchangeTag'

export function Gallery() {
  const { colors, typography } = useAppTheme()
  const { exchanges } = useAllExchanges()
  return (
    <>
      <Look name="the catalogue">
        {exchanges.map(({ name }) => (
          <ExchangeTag key={name} exchange={name} />
        ))}
      </Look>
      <Look name="restyled">
        <ExchangeTag
          exchange="binance"
          containerStyle={{ padding: 10, backgroundColor: colors.Gray08 }}
          textStyle={[typography.caption1, { color: colors.Primary_Shade }]}
          iconStyle={{ width: 20, height: 20 }}
        />
      </Look>
      <Look name="the name alone; an exchange that the catalogue lacks shows nothing">
        <ExchangeName exchange="okex" />
        <ExchangeName exchange="none" />
      </Look>
    </>
  )
}
