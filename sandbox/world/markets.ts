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

/** What the largest exchange has beside the coins that everybody trades, with their prices, the most traded first. */
const lesserCoins =
  `ENA 0.2187|ONDO 0.3948|WLD 0.5012|WIF 0.3274|BONK 0.00000813|PENGU 0.00954|TRUMP 5.04|ASTER 0.718
WLFI 0.1386|ENS 9.86|VIRTUAL 0.694|PYTH 0.0618|DASH 41.7|ETHFI 0.741|EIGEN 0.392|ZRO 1.352|ZK 0.0291
XPL 0.1624|FLOKI 0.0000418|DYDX 0.1738|ORDI 4.18|CAKE 1.874|RUNE 0.593|JTO 0.376|KAIA 0.0587|CFX 0.0716
AXS 0.914|APE 0.2063|MANA 0.1241|EGLD 6.24|THETA 0.2836|AR 3.62|COMP 26.4|GMX 8.14|SNX 0.4286|YFI 3384
SUSHI 0.2874|IOTA 0.0889|NEO 3.71|KSM 7.32|BAT 0.2084|QTUM 1.262|ZIL 0.00492|MINA 0.0783|ROSE 0.0109
CELO 0.1147|ENJ 0.0276|ZRX 0.1253|LRC 0.0561|KNC 0.2118|BAND 0.3427|RVN 0.00673|JASMY 0.00584|MASK 0.572
TWT 0.846|LPT 2.94|SSV 3.87|GLM 0.2036|PAXG 4386|LUNC 0.0000386|BLUR 0.0291|MEME 0.000948|TURBO 0.00172
PNUT 0.0713|BOME 0.000594|NOT 0.000512|BERA 0.628|KAITO 0.552|MORPHO 1.184|SYRUP 0.3247|LINEA 0.00628
PLUME 0.0178|MOVE 0.0346|RONIN 0.1372|YGG 0.0648|PIXEL 0.00854|MANTA 0.0748|METIS 5.48|AXL 0.1213
ANKR 0.00592|STORJ 0.1284|IOTX 0.00746|ASTR 0.00982|CKB 0.00241|ONT 0.0552|ICX 0.0573|HOT 0.000476
CHR 0.0497|API3 0.452|UMA 0.724|TRB 20.3|DCR 17.8|SC 0.00176|RSR 0.00263`
    .split(/\||\n/)
    .map(line => {
      const [symbol = '', price] = line.split(' ')
      return { symbol, price: Number(price) }
    })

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
  const known = [...coinSymbols, ...lesserCoins.map(({ symbol }) => symbol)]
  return ['EVERGREENS', ...names.filter(name => !known.includes(name))].slice(0, count)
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
    const logoOf = (picture: string) => `${world.origin}/images/coins/${picture.toLowerCase()}.svg`
    const lesser = lesserCoins.map(({ symbol, price }, place) => {
      const volume = round(6e7 * 0.972 ** place, 0)
      return pair(symbol, price, round(random.normal() * 4), volume, logoOf(symbol))
    })
    const invented = inventedCoins(manyPairs - wellKnown.length - lesser.length).map(coin => {
      const price = quoted(10 ** random.between(-4, 1.5))
      const volume = random.whole(20_000, 2_900_000)
      // They share their pictures.
      return pair(coin, price, round(random.normal() * 8), volume, logoOf(coin.slice(0, 1)))
    })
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
