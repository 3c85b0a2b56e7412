/*
 * Shows holdings with amounts and prices given as texts and as numbers, from a fraction of a coin
 * to over a trillion, with the default and a smaller logo, and then with a price of 0, an empty
 * amount and a missing price.
 */
import { IMAGE_URI_END_POINT } from '@/core/config/constants'
import { Look } from '../gallery/Look'
import { Asset } from './Asset'

/**
 * The base is joined without a slash, so the constant has to end in one.
 */
const logo = (name: string) => `${IMAGE_URI_END_POINT}coins/${name}.svg`

export const Gallery = () => (
  <>
    <Look name="as in a list of holdings">
      <Asset symbol="BTC" amount="0.123456789" currentPrice={89_412.5} logo={logo('btc')} />
      <Asset symbol="ETH" amount={12.5} currentPrice="3041.62" logo={logo('eth')} />
      <Asset symbol="SHIB" amount={98_000_000} currentPrice={0.00000764} logo={logo('shib')} />
      <Asset symbol="PEPE" amount="1234567890123.45" currentPrice={0.00001} />
    </Look>
    <Look name="16 by 16, as in lists of keys">
      <Asset
        symbol="SOL"
        amount={1.5}
        currentPrice={131.27}
        logo={logo('sol')}
        width={16}
        height={16}
      />
    </Look>
    <Look name="without a price or an amount">
      <Asset symbol="NEW" amount={1000} currentPrice={0} />
      <Asset symbol="NONE" amount="" currentPrice={undefined} />
    </Look>
  </>
)
