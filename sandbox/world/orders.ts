import { coins, isStable, quoted, type Coin } from './coins'
import { currencies } from './currencies'
import { exchanges } from './exchanges'
import type { Key } from './keys'
import { transfersOn } from './performance'
import { assetsOn } from './portfolios'
import { daysAgo, daySeconds, randomFrom, round, type World } from './world'

type Orders = { seed: string; count: number; from: number; to: number }

/** What coins are paid with on a key, and its price in US dollars. */
export function marketOf(world: World, key: Key) {
  const market = exchanges(world).find(({ name }) => name === key.exchange)?.base ?? 'USDT'
  return { market, rate: currencies(world).find(({ symbol }) => symbol === market)?.value ?? 1 }
}

/** Prices rise and fall over weeks: two orders of one day cost nearly the same. */
function priceAt({ price, change }: Coin, daysBefore: number) {
  const wave = Math.sin(change + daysBefore / 4) - Math.sin(change)
  return price * (1 + wave * 0.05)
}

/**
 * The trades on a key between two moments, the latest first. They lead to what lies there: a coin that isn't held was
 * sold again.
 */
export function ordersOn(world: World, key: Key, { seed, count, from, to }: Orders) {
  const random = randomFrom(`orders ${seed}`)
  const { market, rate } = marketOf(world, key)
  const all = coins(world).filter(({ symbol }) => !isStable(symbol))
  const held = assetsOn(world, key).filter(({ amount }) => amount !== 0)
  const own = all.filter(({ symbol }) => held.some(asset => asset.symbol === symbol))
  const others = all.filter(coin => !own.includes(coin))
  const isShort = (symbol: string) =>
    held.filter(asset => asset.symbol === symbol).some(({ amount }) => amount < 0)
  // Back in time, each trade ends before it begins; the last one with a coin that is held has only begun.
  // It was one of many, at other prices than the average.
  const begun = new Map(
    held.map(({ symbol, amount }) => [symbol, Math.abs(amount) * random.between(0.05, 0.4)]),
  )
  const step = (to - from) / count
  return Array.from({ length: count }, (_, index) => {
    // What was traded beside that is seldom more than a few coins at a time.
    const open = others.filter(({ symbol }) => begun.has(symbol))
    const traded = own.length > 0 && random.chance(0.8) ? own : open.length > 2 ? open : all
    const coin = traded[Math.floor(traded.length * random.next() ** 2)]!
    const { symbol } = coin
    const created_at = Math.floor(to - step * (index + random.next() * 0.9))
    const daysBefore = (daysAgo(world, 0) - created_at) / daySeconds
    const price = quoted(priceAt(coin, daysBefore) * (1 + random.normal() * 0.002), coin.price)
    const usual = (key.balance * 10 ** random.between(-3, -1)) / price
    const amount = round(begun.get(symbol) ?? usual, 6)
    const isBeginning = begun.delete(symbol)
    if (!isBeginning) begun.set(symbol, amount)
    // An order may be filled in two parts, which share its id.
    const order = index % 20 === 1 ? index - 1 : index
    return {
      id: `${seed}-${count - order}`,
      type: isBeginning === isShort(symbol) ? 'sell' : 'buy',
      key_id: key.id,
      exchange: key.exchange,
      normalized_symbol: symbol,
      market,
      logo: coin.logo,
      created_at,
      price: price / rate,
      price_in_base: price,
      amount,
    }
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
