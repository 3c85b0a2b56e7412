import type { Text } from '../bothLanguages'
import { part, round } from './world'

export type Coin = { symbol: string; name: Text; price: number; change: number; logo: string }

// Symbol, name and price in US dollars, the largest first.
const listed =
  `BTC Bitcoin 89412.5|ETH Ethereum 3041.62|USDT Tether 1|BNB BNB 862.4|SOL Solana 131.27|USDC USD Coin 1
XRP XRP 1.9846|DOGE Dogecoin 0.1312|ADA Cardano 0.3927|TRX TRON 0.2841|AVAX Avalanche 13.18|SUI Sui 1.527
BCH Bitcoin Cash 584.3|LINK Chainlink 12.94|ZEC Zcash 438.6|LTC Litecoin 79.84|HBAR Hedera 0.1187|XLM Stellar 0.2243
SHIB Shiba Inu 0.00000764|TON Toncoin 1.612|UNI Uniswap 5.83|DOT Polkadot 1.943|AAVE Aave 161.4|PEPE Pepe 0.00000421
TAO Bittensor 238.6|NEAR NEAR Protocol 1.587|ICP Internet Computer 3.142|APT Aptos 1.713|ETC Ethereum Classic 12.36|POL Polygon Ecosystem Token 0.1124
ARB Arbitrum 0.1978|ATOM Cosmos 2.087|FIL Filecoin 1.368|ALGO Algorand 0.1193|VET VeChain 0.01147|RENDER Render 1.384
SEI Sei 0.1206|JUP Jupiter 0.1984|QNT Quant 76.4|OP Optimism 0.2847|FET Artificial Superintelligence Alliance 0.2218|INJ Injective 4.86
CRV Curve 0.3862|TIA Celestia 0.4873|LDO Lido DAO 0.5824|STX Stacks 0.2574|IMX Immutable 0.2416|PENDLE Pendle 1.937
STRK Starknet 0.0874|GRT The Graph 0.0392|SAND The Sandbox 0.1183|GALA Gala 0.00643|CHZ Chiliz 0.0394|XTZ Tezos 0.4786`
    .split(/\||\n/)
    .map(line => {
      const words = line.split(' ')
      return { symbol: words[0]!, name: words.slice(1, -1).join(' '), price: Number(words.at(-1)) }
    })

/** Those that are money to Koreans too; the others have one name everywhere. */
const koreanNames: Record<string, string> = { BTC: '비트코인', ETH: '이더리움' }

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
    const { symbol, name } = coin
    const ko = koreanNames[symbol]
    const change = isStable(symbol) ? 0 : round(random.normal() * 2)
    return {
      ...coin,
      name: ko ? { en: name, ko } : name,
      change: knownChanges[symbol] ?? change,
      logo: `${origin}/images/coins/${symbol.toLowerCase()}.svg`,
    }
  }),
)
