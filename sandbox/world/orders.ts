import { coins, isStable, type Coin } from './coins'
import { currencies } from './currencies'
import { exchanges } from './exchanges'
import type { Key } from './keys'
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

/** The orders and transfers of an account between two moments, the latest first. */
export function ordersOn(world: World, key: Key, { seed, count, from, to }: Orders) {
  const random = randomFrom(`orders ${seed}`)
  const { market, rate } = marketOf(world, key)
  const all = coins(world).filter(({ symbol }) => !isStable(symbol))
  const held = all.filter(({ symbol }) => key.holdings?.some(({ coin }) => coin === symbol))
  const traded = held.length > 0 ? held : all
  const step = (to - from) / count
  return Array.from({ length: count }, (_, index) => {
    const isTransfer = random.chance(0.03)
    const coin = traded[Math.floor(traded.length * random.next() ** 3)]!
    const created_at = Math.floor(to - step * (index + random.next() * 0.9))
    const daysBefore = (daysAgo(world, 0) - created_at) / daySeconds
    const price = priceAt(coin, daysBefore) * (1 + random.normal() * 0.002)
    // An order may be filled in two parts, which share its id.
    const order = index % 20 === 1 ? index - 1 : index
    return {
      id: `${seed}-${count - order}`,
      type: random.pick(isTransfer ? ['deposit', 'withdraw'] : ['buy', 'sell']),
      key_id: key.id,
      exchange: key.exchange,
      normalized_symbol: coin.symbol,
      market: isTransfer ? undefined : market,
      logo: coin.logo,
      created_at,
      price: price / rate,
      price_in_base: price,
      amount: round((key.balance * 10 ** random.between(-3, -1)) / price, 6),
    }
  })
}
