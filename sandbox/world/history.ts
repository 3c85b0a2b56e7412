import { coins } from './coins'
import { bots, type Bot } from './copyBots'
import { keys, type Key } from './keys'
import { openingsOn, orderOf, tradesBetween, transferOrders } from './orders'
import type { Asset } from './portfolios'
import { habitsOf } from './statistics'
import { daysAgo, daySeconds, entryOf, now, part, round, type World } from './world'

type Order = Omit<ReturnType<typeof orderOf>, 'market'> & { market?: string }

/** How the orders of a sample key differ from others. */
const looks = {
  unsorted: orders => orders,
  /** Far more of them in one second than a page has rows. */
  'same second': orders =>
    orders.map((order, index) => ({
      ...order,
      created_at: orders[index - (index % 45)]!.created_at,
    })),
  'removed key': orders =>
    orders.map((order, index) =>
      index % 3 === 0 ? order : { ...order, key_id: `${order.key_id}-removed` },
    ),
  'paid in BTC': (orders, world) => {
    const { price } = coins(world).find(({ symbol }) => symbol === 'BTC')!
    return orders.map(order =>
      isTrade(order) ? { ...order, market: 'BTC', price: order.price_in_base / price } : order,
    )
  },
} satisfies Record<string, (orders: Order[], world: World) => Order[]>

export type SampleHistory = { count: number; look?: keyof typeof looks }

const histories = part('histories', () => new Map<string, Order[]>())

/** Every order and transfer since the key was connected, the latest first; it may be added to in place. */
export const historyOn = (world: World, key: Key): Order[] =>
  entryOf(histories(world), key.id, () => {
    const today = daysAgo(world, 0)
    const copy = bots(world).find(
      ({ keyId, startedAt, endedAt = today }) =>
        keyId === key.id && startedAt < today && endedAt >= today,
    )
    const orders = [
      ...ownTrades(world, key, copy?.startedAt ?? today).flat(),
      ...(copy ? copiedOrders(world, key, copy) : []),
      ...openingsOn(world, key),
      ...transferOrders(world, key),
    ]
    const sorted = orders
      .toSorted((a, b) => b.created_at - a.created_at)
      .slice(0, key.history?.count)
    return looks[key.history?.look ?? 'unsorted'](sorted, world)
  })

function ownTrades(world: World, key: Key, to: number) {
  const days = (to - key.createdAt) / daySeconds
  const count = Math.ceil(key.history ? key.history.count / 2 : days * habitsOf(key).perDay)
  return tradesBetween(world, key, { seed: key.id, count, from: key.createdAt, to })
}

/** What a leader has traded since the copy began, by the copier's own money. */
function copiedOrders(world: World, key: Key, copy: Bot): Order[] {
  const { id, leader, orders, startedAt: from, pausedAt: to = daysAgo(world, 0) } = copy
  if (orders !== undefined) {
    const count = Math.ceil(orders / 2)
    return tradesBetween(world, key, { seed: id, count, from, to }).flat().slice(-orders)
  }
  const leaderKey = keys(world).get(leader.id)!
  return ownTrades(world, leaderKey, daysAgo(world, 0))
    .filter(trade => trade[0]!.created_at > from && trade.at(-1)!.created_at < to)
    .flat()
    .map(order => ({
      ...order,
      id: `${id}-${order.id}`,
      key_id: key.id,
      amount: round((order.amount * key.balance) / leaderKey.balance, 6),
    }))
}

export const isTrade = ({ type }: Order) => type === 'buy' || type === 'sell'

/** The orders that a copy has made so far. */
export const historyOfCopy = (world: World, { keyId, startedAt, pausedAt = Infinity }: Bot) =>
  historyOn(world, keys(world).get(keyId)!).filter(
    order => isTrade(order) && order.created_at >= startedAt && order.created_at <= pausedAt,
  )

/** Writes down that so much of something was bought at the market price, or sold. */
export function noteOrder(world: World, key: Key, asset: Asset, amount: number) {
  const orders = historyOn(world, key)
  const { symbol, current_price: price } = asset
  const id = `${key.id}-now-${orders.length}`
  orders.unshift(orderOf(world, key, { id, symbol, amount, at: now(), price }))
}

const pageLength = 30

/** What came before a moment. A page never ends within a second, or the rest of it would be lost. */
export function ordersBefore(world: World, keys: Key[], before: number, type: string) {
  const earlier = keys
    .flatMap(key => historyOn(world, key))
    .filter(order => order.created_at < before && (type === '' || order.type === type))
    .toSorted((a, b) => b.created_at - a.created_at)
  const last = earlier[pageLength - 1]?.created_at ?? 0
  const page = earlier.filter(order => order.created_at >= last)
  const isUnsorted = keys.some(key => key.history?.look === 'unsorted')
  return isUnsorted
    ? page.toSorted((a, b) => a.normalized_symbol.localeCompare(b.normalized_symbol))
    : page
}
