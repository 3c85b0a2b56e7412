import { coins } from './coins'
import type { Key } from './keys'
import { ordersOn } from './orders'
import { daysAgo, daySeconds, entryOf, part, type World } from './world'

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

/** Every order since the key was connected, the latest first. */
export const historyOn = (world: World, key: Key) =>
  entryOf(histories(world), key.id, () => {
    const today = daysAgo(world, 0)
    const usual = Math.min(150, Math.floor((today - key.createdAt) / daySeconds))
    const { count, look }: SampleHistory = key.history ?? { count: Math.max(0, usual) }
    const orders = ordersOn(world, key, { seed: key.id, count, from: key.createdAt, to: today })
    return look ? looks[look](orders, world) : orders
  })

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
