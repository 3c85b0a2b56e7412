import { part, round } from './world'

export type Coin = { symbol: string; name: string; price: number; change: number; logo: string }

// Symbol, name and price in US dollars, the largest first.
const listed =
  `BTC Bitcoin 67412.5|ETH Ethereum 3284.61|USDT Tether 1|BNB BNB 592.4|SOL Solana 168.72|USDC USD Coin 1
XRP XRP 0.6142|DOGE Dogecoin 0.1398|ADA Cardano 0.4537|TRX TRON 0.1312|AVAX Avalanche 35.18|SHIB Shiba Inu 0.00002471
DOT Polkadot 6.92|LINK Chainlink 14.86|BCH Bitcoin Cash 452.3|LTC Litecoin 83.47|POL Polygon Ecosystem Token 0.7034|UNI Uniswap 9.81
ATOM Cosmos 8.44|XLM Stellar 0.1083|ETC Ethereum Classic 27.35|FIL Filecoin 5.74|AAVE Aave 96.2|ALGO Algorand 0.1764
SAND The Sandbox 0.4312|MANA Decentraland 0.4426|EOS EOS 0.7825|XTZ Tezos 0.9173|GRT The Graph 0.2845|CHZ Chiliz 0.1162
MKR Maker 2741|COMP Compound 58.3|SNX Synthetix 2.74|CRV Curve 0.4291|ZEC Zcash 23.6|DASH Dash 29.8
NEO Neo 14.7|IOTA IOTA 0.2218|QTUM Qtum 3.46|ZIL Zilliqa 0.02317|BAT Basic Attention Token 0.2406|ENJ Enjin Coin 0.2934
ICX ICON 0.2287|ONT Ontology 0.3128|WAVES Waves 2.38|KSM Kusama 28.9|ANKR Ankr 0.04421|STORJ Storj 0.5583
SUI Sui 1.42|APT Aptos 9.37|ARB Arbitrum 1.08|OP Optimism 2.51|INJ Injective 25.6|PEPE Pepe 0.00000846`
    .split(/\||\n/)
    .map(line => {
      const words = line.split(' ')
      return { symbol: words[0]!, name: words.slice(1, -1).join(' '), price: Number(words.at(-1)) }
    })

/** As an exchange quotes it: in steps that fit a coin at about the `usual` price. */
export function quoted(price: number, usual = price) {
  const fitting = 3 - Math.floor(Math.log10(usual))
  return round(price, Math.min(8, Math.max(2, fitting)))
}

/** Whether a coin is worth a dollar, whatever the market does. */
export const isStable = (symbol: string) => symbol.startsWith('USD')

export const coinSymbols = listed.map(({ symbol }) => symbol)

/** What the news of the day speaks of. */
const knownChanges: Record<string, number> = { BTC: 2.5 }

export const coins = part('coins', ({ origin }, random) =>
  listed.map((coin): Coin => {
    const { symbol } = coin
    const change = isStable(symbol) ? 0 : round(random.normal() * 2)
    return {
      ...coin,
      change: knownChanges[symbol] ?? change,
      logo: `${origin}/images/coins/${symbol.toLowerCase()}.svg`,
    }
  }),
)
