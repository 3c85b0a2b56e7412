import { coins, isStable } from './coins'
import { currencies } from './currencies'
import { exchanges } from './exchanges'
import type { Key } from './keys'
import { priceAt } from './movement'
import { transfersOn } from './performance'
import { assetsOn } from './portfolios'
import { daysAgo, randomFrom, round, type World } from './world'

/** What coins are paid with on a key, and its price in US dollars. */
export function marketOf(world: World, key: Key) {
  const market = exchanges(world).find(({ name }) => name === key.exchange)?.base ?? 'USDT'
  return { market, rate: currencies(world).find(({ symbol }) => symbol === market)?.value ?? 1 }
}

type Trade = { id: string; symbol: string; amount: number; at: number; price?: number }

/** What was bought, or sold where the amount is below nothing. */
export function orderOf(
  world: World,
  key: Key,
  { id, symbol, amount, at, price = priceAt(world, symbol, at) }: Trade,
) {
  const { market, rate } = marketOf(world, key)
  return {
    id,
    type: amount > 0 ? 'buy' : 'sell',
    key_id: key.id,
    exchange: key.exchange,
    normalized_symbol: symbol,
    market,
    logo: `${world.origin}/images/coins/${symbol.toLowerCase()}.svg`,
    created_at: at,
    price: price / rate,
    price_in_base: price,
    amount: Math.abs(amount),
  }
}

/** How what lies on a key came there since it was connected; nothing was traded in it after that. */
export const openingsOn = (world: World, key: Key) =>
  assetsOn(world, key)
    .filter(
      ({ amount, opened_at: at }) => amount !== 0 && at > key.createdAt && at < daysAgo(world, 0),
    )
    .map(({ symbol, amount, opened_at: at, avg_buy_price: price }, index) =>
      orderOf(world, key, { id: `${key.id}-held-${index}`, symbol, amount, at, price }),
    )

type Span = { seed: string; count: number; from: number; to: number }

/** The orders of so many trades between two moments, one trade after the other: whatever was bought was sold again. */
export function tradesBetween(world: World, key: Key, { seed, count, from, to }: Span) {
  const random = randomFrom(`orders ${seed}`)
  const all = coins(world).filter(({ symbol }) => !isStable(symbol))
  const held = assetsOn(world, key)
  const step = (to - from) / count
  return Array.from({ length: count }, (_, index) => {
    const start = from + step * index
    const bought = Math.floor(start + step * random.between(0.05, 0.4))
    const sold = Math.floor(start + step * random.between(0.5, 0.95))
    const free = all.filter(
      coin => !held.some(({ symbol, opened_at }) => symbol === coin.symbol && opened_at < sold),
    )
    // People trade a few big coins again and again.
    const { symbol } = free[Math.floor(Math.min(free.length, 12) * random.next() ** 2)]!
    const usual = (key.balance * 10 ** random.between(-2, -0.6)) / priceAt(world, symbol, bought)
    const amount = Number(usual.toPrecision(3))
    const order = (side: string, at: number, part: number) =>
      orderOf(world, key, { id: `${seed}-${index}-${side}`, symbol, amount: amount * part, at })
    // An order may be filled in two parts, which share its id.
    const parts = index % 10 === 1 ? [0.25, 0.75] : [1]
    return [...parts.map(part => order('buy', bought, part)), order('sell', sold, -1)]
  })
}

/** What was paid into a key and out of it, the latest first. */
export function transferOrders(world: World, key: Key) {
  const { market, rate } = marketOf(world, key)
  return transfersOn(world, key).map(({ amount, at }) => ({
    id: `${key.id}-transfer-${at}`,
    type: amount > 0 ? 'deposit' : 'withdraw',
    key_id: key.id,
    exchange: key.exchange,
    normalized_symbol: market,
    market: undefined,
    logo: `${world.origin}/images/coins/${market.toLowerCase()}.svg`,
    created_at: at,
    price: 1,
    price_in_base: rate,
    // There are no parts of a won.
    amount: round(Math.abs(amount) / rate, rate < 0.01 ? 0 : 6),
  }))
}
