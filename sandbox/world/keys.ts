import { exchanges } from './exchanges'
import { samplePersonOf } from './samplePeople'
import { users } from './users'
import { daysAgo, now, part, round, type Random, type World } from './world'

/** The connection of a user's account at an exchange. */
export type Key = {
  id: string
  userId: string
  exchange: string
  name: string
  apiKey: string
  isActive: boolean
  mayTrade: boolean
  missingPermissions: string[]
  hasIp: boolean
  hasFixedIp: boolean
  expiresAt: number
  createdAt: number
  /** In US dollars, positions left aside. */
  balance: number
}

// A new key shows nothing until the service has read the account for the first time.
const connectingSeconds = 10
export const isConnecting = (key: Key) => now() - key.createdAt < connectingSeconds

export const newKey = (key: Partial<Key> & Pick<Key, 'id' | 'userId' | 'exchange'>): Key => ({
  name: '',
  apiKey: '',
  isActive: true,
  mayTrade: true,
  missingPermissions: [],
  hasIp: true,
  hasFixedIp: true,
  expiresAt: 0,
  createdAt: now(),
  balance: 0,
  ...key,
})

/** Exchanges with a set number of traders, so that a ranking can end just where a page does. */
const crowds: Record<string, number> = { korbit: 20, coinone: 21, gateio: 0 }

export const keys = part('keys', (world, random) => {
  const names = exchanges(world).flatMap(({ name }) => (name in crowds ? [] : [name]))
  const crowded = Object.entries(crowds).flatMap(([name, count]) => Array<string>(count).fill(name))
  // The big exchanges come first in the list and have most of the people.
  const someExchange = () => names[Math.floor(names.length * random.next() ** 2)]!
  const someKeys = () =>
    Array.from({ length: random.pick([1, 1, 1, 2, 2, 3]) }, (_, index) => ({
      exchange: (index === 0 && crowded.pop()) || someExchange(),
      name: random.chance(0.3) ? 'Main' : '',
      mayTrade: random.chance(0.6),
      balance: round(10 ** random.between(3.02, 5.8)),
    }))
  const all = [...users(world).values()].flatMap(user => {
    const sample = samplePersonOf(user.id)
    return (sample ? (sample.keys ?? []) : someKeys()).map((key, index) => {
      const wait = index === 0 ? 0 : random.between(0, 0.2)
      return newKey({
        id: `k${user.id}-${index + 1}`,
        userId: user.id,
        apiKey: accessKey(random),
        createdAt: Math.floor(user.createdAt + (daysAgo(world, 0) - user.createdAt) * wait),
        ...key,
      })
    })
  })
  return new Map(all.map(key => [key.id, key]))
})

const accessKey = (random: Random) =>
  Array.from({ length: 32 }, () => random.whole(0, 35).toString(36)).join('')

export const keysOf = (world: World, userId: string) =>
  [...keys(world).values()].filter(key => key.userId === userId)

export function keyRecord(world: World, key: Key) {
  const exchange = exchanges(world).find(({ name }) => name === key.exchange)
  const status = (isSet: boolean) => (isSet ? 'set' : 'not-set')
  return {
    key_id: key.id,
    exchange: key.exchange,
    name: key.name,
    api_key: key.apiKey,
    is_active: key.isActive,
    is_first_time: isConnecting(key),
    permission: key.mayTrade ? 2 : 1,
    missing_permissions: key.missingPermissions,
    ip_status: status(key.hasIp),
    pro_ip_status: exchange?.fixedIp ? status(key.hasFixedIp) : undefined,
    expire_at: key.expiresAt,
    created_at: key.createdAt,
    latest_balance: key.balance,
  }
}
