import { coins } from './coins'
import { currencies } from './currencies'
import { exchanges } from './exchanges'
import type { Key } from './keys'
import { randomFrom, round, type World } from './world'

type Orders = { seed: string; count: number; from: number; to: number }

/** The orders and transfers of an account between two moments, the latest first. */
export function ordersOn(world: World, key: Key, { seed, count, from, to }: Orders) {
  const random = randomFrom(`orders ${seed}`)
  const market = exchanges(world).find(({ name }) => name === key.exchange)?.base ?? 'USDT'
  const rate = currencies(world).find(({ symbol }) => symbol === market)?.value ?? 1
  const all = coins(world).filter(({ symbol }) => !symbol.startsWith('USD'))
  const held = all.filter(({ symbol }) => key.holdings?.some(({ coin }) => coin === symbol))
  const traded = held.length > 0 ? held : all
  const step = (to - from) / count
  return Array.from({ length: count }, (_, index) => {
    const isTransfer = random.chance(0.03)
    const coin = traded[Math.floor(traded.length * random.next() ** 3)]!
    const price = coin.price * (1 + random.normal() * 0.05)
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
      created_at: Math.floor(to - step * (index + random.next() * 0.9)),
      price: price / rate,
      price_in_base: price,
      amount: round((key.balance * 10 ** random.between(-3, -1)) / price, 6),
    }
  })
}
