import { coins, coinSymbols, quoted } from './coins'
import { exchanges } from './exchanges'
import { moved } from './movement'
import { derived, now, part, round, type World } from './world'

export type Pair = {
  symbol: string
  logo: string
  price: number
  original_price?: number
  change_24: number
  volume_24: number
}

/** How each exchange names a coin's pair. */
function pairName(exchange: string, base: string, coin: string) {
  if (exchange === 'okex') return `${coin}-USDT`
  if (base === 'KRW') return `KRW-${coin}`
  return coin + base
}

const withoutPairs = 'gateio'
const manyPairs = 2000

/** What the largest exchange has beside the coins that everybody trades, the most traded first. */
const lesserCoins =
  `ZRX LRC KNC IOTX RVN BAL BAND LPT HOT ONE SC XEM DGB BNT LSK ARDR ANT OMG SNT RLC CVC POWR SKL SYS REQ NKN IOST
DENT FUN OXT RAY FIDA FLUX ELF REN NULS KMD ARK STEEM UTK GAS GNO AMP AE AION LOOM MTL BLZ DATA DOCK DNT ADX AST
WAX VTHO ONG XVG REP PIVX NAV QLC QSP WAN WTC VIB STX SALT PPT POA OST NEBL NAS MITH MFT MDA LUN LEND KIN KCS
GVT GTO GRIN FTC EVX EDO DLT CND CDT BTS BRD BCD APPC AMB AGI`.split(/\s+/)

/** Its newest coins: so many that somebody has to invent their names. */
function inventedCoins(count: number) {
  const [heads, middles, vowels] = ['BDGKLMNPRSTVZ', 'BLMNRVZ', 'AEIOU'].map(letters => [
    ...letters,
  ])
  const names = heads!.flatMap(head =>
    vowels!.flatMap(first =>
      middles!.flatMap(middle => vowels!.map(last => head + first + middle + last)),
    ),
  )
  return ['EVERGREENS', ...names.filter(name => !coinSymbols.includes(name))].slice(0, count)
}

const strikingPairs: Record<string, Partial<Pair>> = {
  EVERGREENSUSDT: { price: 0.04217, change_24: 18_602.4 },
  BABAUSDT: { price: 0.000312, change_24: -99.99 },
  BABEUSDT: { volume_24: 48_210 },
  BABIUSDT: { volume_24: 48_210 },
  BABOUSDT: { logo: '' },
  BABUUSDT: { price: 1.714, original_price: 1.732 },
  DABAUSDT: { original_price: 0 },
}

/** What was traded at each exchange when the world began, in the exchange's own order. */
const markets = part('markets', (world, random) => {
  const known = coins(world).filter(({ symbol }) => symbol !== 'USDT')
  const pairsAt = ({ name, base }: { name: string; base: string }) => {
    const pair = (coin: string, price: number, change: number, volume: number, logo: string) => {
      const symbol = pairName(name, base, coin)
      const usual: Pair = { symbol, logo, price, change_24: change, volume_24: volume }
      return { coin, ...usual, ...(name === 'binance' && strikingPairs[symbol]) }
    }
    if (name === withoutPairs) return []
    const wellKnown = known.map(({ symbol, price, change, logo }, place) =>
      pair(symbol, price, change, round((4e9 / (place + 1)) * random.between(0.7, 1.3), 0), logo),
    )
    if (name !== 'binance') return wellKnown
    const somePair = (coin: string, volume: number, picture: string) =>
      pair(
        coin,
        quoted(10 ** random.between(-4, 1.5)),
        round(random.normal() * 8),
        volume,
        `${world.origin}/images/coins/${picture.toLowerCase()}.svg`,
      )
    const lesser = lesserCoins.map((coin, place) =>
      somePair(coin, round(6e7 * 0.972 ** place, 0), coin),
    )
    // They share their pictures, as the faces of a ranking do.
    const invented = inventedCoins(manyPairs - wellKnown.length - lesser.length).map(coin =>
      somePair(coin, random.whole(20_000, 2_900_000), coin.slice(0, 1)),
    )
    return [...wellKnown, ...lesser, ...invented]
  }
  return new Map(exchanges(world).map(exchange => [exchange.name, pairsAt(exchange)]))
})

const marketsNow = derived(
  world =>
    new Map(
      [...markets(world)].map(([exchange, pairs]) => [
        exchange,
        pairs.map(({ coin, ...pair }): Pair => {
          const { price, change } = moved(world, coin, pair.price, pair.change_24)
          return { ...pair, price, change_24: change }
        }),
      ]),
    ),
)

/** Nothing for an exchange that the service doesn't know. */
export const pairsAt = (world: World, exchange: string) => marketsNow(world).get(exchange)

const setPrices = part('set prices', () => new Map<string, number>())

/** From now on the pair costs that much, and stands still. */
export const setPrice = (world: World, exchange: string, symbol: string, price: number) =>
  setPrices(world).set(`${exchange} ${symbol}`, price)

/** What a pair costs this second, in US dollars. */
export function priceOf(world: World, exchange: string, symbol: string) {
  const pairs = pairsAt(world, exchange) ?? []
  const place = pairs.findIndex(pair => pair.symbol === symbol)
  const pair = pairs[place]
  if (!pair) return undefined
  const set = setPrices(world).get(`${exchange} ${symbol}`)
  if (set !== undefined || world.marketSeconds !== undefined) return set ?? pair.price
  // In a market that stands still, a price that is asked for again and again moves all the same.
  return quoted(pair.price * (1 + Math.sin(now() * 1.7 + place) * 0.004), pair.price)
}
