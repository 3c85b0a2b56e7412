import type { ProfileAsset } from '../../src/core/profiles/profile'
import { coins } from './coins'
import { bots, type Bot } from './copyBots'
import { keys, type Key } from './keys'
import { marketOf, ordersOn, transferOrders } from './orders'
import { habitsOf } from './statistics'
import { daysAgo, daySeconds, entryOf, now, part, round, type World } from './world'

type Order = Omit<ReturnType<typeof ordersOn>[number], 'market'> & { market?: string }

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
    return orders.map(order => ({
      ...order,
      market: 'BTC',
      price: order.price_in_base / price,
    }))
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
    const trades = copy
      ? [...copiedOrders(world, key, copy), ...ownOrders(world, key, copy.startedAt)]
      : ownOrders(world, key, today)
    return [...trades, ...transferOrders(world, key)]
      .toSorted((a, b) => b.created_at - a.created_at)
      .slice(0, key.history?.count)
  })

function ownOrders(world: World, key: Key, to: number) {
  const { perDay } = habitsOf(key)
  // A trade is opened and closed.
  const usual = Math.round(((to - key.createdAt) / daySeconds) * perDay * 2)
  const { count, look }: SampleHistory = key.history ?? { count: usual }
  const orders = ordersOn(world, key, { seed: key.id, count, from: key.createdAt, to })
  return look ? looks[look](orders, world) : orders
}

/** What a leader has traded since the copy began, by the copier's own money. */
function copiedOrders(world: World, key: Key, copy: Bot): Order[] {
  const { id, leader, orders: count, startedAt: from, pausedAt: to = daysAgo(world, 0) } = copy
  if (count !== undefined) return ordersOn(world, key, { seed: id, count, from, to })
  const leaderKey = keys(world).get(leader.id)!
  return historyOn(world, leaderKey)
    .filter(order => isTrade(order) && order.created_at > from && order.created_at < to)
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
export function noteOrder(world: World, key: Key, asset: ProfileAsset, amount: number) {
  const { market, rate } = marketOf(world, key)
  const orders = historyOn(world, key)
  orders.unshift({
    id: `${key.id}-now-${orders.length}`,
    type: amount > 0 ? 'buy' : 'sell',
    key_id: key.id,
    exchange: key.exchange,
    normalized_symbol: asset.symbol,
    market,
    logo: asset.logo,
    created_at: now(),
    price: asset.current_price / rate,
    price_in_base: asset.current_price,
    amount: Math.abs(amount),
  })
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
