import type { Text } from '../bothLanguages'
import { flagAddress } from './countries'
import { exchanges } from './exchanges'
import type { SampleHistory } from './history'
import type { SampleLeading } from './leaders'
import type { Verdict } from './leading'
import type { Asset } from './portfolios'
import { mainKey, samplePersonOf } from './samplePeople'
import { users } from './users'
import { daysAgo, now, part, randomFrom, round, type Random, type World } from './world'

/** Something that lies on a sample key; with a leverage it is a position. */
export type Holding = Partial<Asset> & {
  coin: string
  /** In US dollars; of a position what it is backed with. */
  value: number
  /** How many days ago; left out where it lay there before the key was connected. */
  bought?: number
  /** How far the price has moved since then, in percent, where that is set. */
  moved?: number
  isShort?: boolean
}

/** The connection of a user's account at an exchange. */
export type Key = {
  id: string
  userId: string
  exchange: string
  name: Text
  apiKey: string
  isActive: boolean
  /** Was made on the exchange's own authorization page. */
  isFast: boolean
  /** The first reading of the account never ends. */
  staysConnecting: boolean
  mayTrade: boolean
  missingPermissions: string[]
  hasIp: boolean
  /** Left out where the exchange has no fixed addresses, or nobody has looked yet. */
  hasFixedIp?: boolean
  /** 0 when it doesn't. */
  expiresAt: number
  createdAt: number
  /** In US dollars, with what open positions have gained. */
  balance: number
  /** The part of it that has been earned since the world began. */
  gained: number
  /** How much that was when it was last counted. */
  counted: number
  /** What it is spent on, for a key that shows something special; the rest stays money. */
  holdings?: Holding[]
  /** Its orders, for a sample key that shows something special. */
  history?: SampleHistory
  /** How many trades a day are made on it, where that is set. */
  perDay?: number
  isInPortfolio: boolean
  /** Its prices differ from answer to answer. */
  hasLivelyPrices: boolean
  /** An automatic bot trades on it. */
  hasAutobot: boolean
  /** What is known of how it led when the world began, if it did. */
  leads?: SampleLeading
  /** What of the balance can be used for copying; all of it unless told. */
  inFutures?: number
  /** What a sample key hears when it wants to lead. */
  verdict?: Verdict
  /** Results that are set, in percent, in place of what follows from its owner's skill and from its coins. */
  known?: {
    allTime: number
    lastDay?: number
    /** The days before it, the latest first. */
    daysBefore?: number[]
    /** Of a leader the key that copies it: both hold the same, and have made the same lately. */
    copiedBy?: string
  }
}

export type SampleKey = Partial<Key> &
  Pick<Key, 'exchange' | 'balance'> & {
    /** In days, as the next. */
    age?: number
    expiresIn?: number
  }

// A new key shows nothing until the service has read the account for the first time.
const connectingSeconds = 10
export const isConnecting = (key: Key) =>
  key.staysConnecting || now() - key.createdAt < connectingSeconds

export const newKey = (
  world: World,
  key: Partial<Key> & Pick<Key, 'id' | 'userId' | 'exchange'>,
): Key => ({
  name: '',
  apiKey: '',
  isActive: true,
  isFast: false,
  staysConnecting: false,
  mayTrade: true,
  missingPermissions: [],
  hasIp: true,
  hasFixedIp: exchanges(world).find(({ name }) => name === key.exchange)?.fixedIp || undefined,
  expiresAt: 0,
  createdAt: now(),
  balance: 0,
  gained: 0,
  counted: 0,
  isInPortfolio: true,
  hasLivelyPrices: false,
  hasAutobot: false,
  ...key,
})

/** Exchanges with a set number of traders, so that a ranking can end just where a page does. */
const crowds: Record<string, number> = { korbit: 20, coinone: 21, gateio: 0 }

/** The number draws the traders whom the tests know. */
export const keys = part('keys 3185507854', (world, random) => {
  const names = exchanges(world).flatMap(({ name }) => (name in crowds ? [] : [name]))
  const crowded = Object.entries(crowds).flatMap(([name, count]) => Array<string>(count).fill(name))
  // The big exchanges come first in the list and have most of the people.
  const someExchange = () => names[Math.floor(names.length * random.next() ** 2)]!
  const someKeys = (): SampleKey[] =>
    Array.from({ length: random.pick([1, 1, 1, 2, 2, 3]) }, (_, index) => ({
      exchange: (index === 0 && crowded.pop()) || someExchange(),
      name: random.chance(0.3) ? mainKey : '',
      mayTrade: random.chance(0.6),
      balance: round(10 ** random.between(3.02, 5.8)),
    }))
  const all = [...users(world).values()].flatMap(user => {
    const sample = samplePersonOf(user.id)
    const own = sample ? (sample.keys ?? []) : someKeys()
    // A sample person may come, or get another key, without changing anybody else's.
    const draw = sample ? randomFrom(`keys ${user.id}`) : random
    return own.map(({ age, expiresIn, ...key }, index) => {
      const wait = index === 0 ? 0 : draw.between(0, 0.2)
      return newKey(world, {
        id: `k${user.id}-${index + 1}`,
        userId: user.id,
        apiKey: accessKey(draw),
        createdAt:
          age === undefined
            ? Math.floor(user.createdAt + (daysAgo(world, 0) - user.createdAt) * wait)
            : daysAgo(world, age),
        expiresAt: expiresIn === undefined ? 0 : daysAgo(world, -expiresIn),
        ...key,
      })
    })
  })
  settle(world, all)
  chooseLeaders(world, all)
  return new Map(all.map(key => [key.id, key]))
})

/** Where people trade tells who they are: Korean exchanges are open to Koreans alone, and each honours only its own. */
function settle(world: World, all: Key[]) {
  const places = new Set(all.map(({ exchange, userId }) => `${exchange} ${userId}`))
  const korean = exchanges(world).filter(({ base }) => base === 'KRW')
  for (const user of users(world).values()) {
    if (samplePersonOf(user.id)) continue
    const isAt = (exchange: string) => places.has(`${exchange} ${user.id}`)
    user.badges = user.badges.filter(isAt)
    if (user.flags.length > 0 && korean.some(({ name }) => isAt(name)))
      user.flags = [flagAddress(world.origin, 'kr')]
  }
}

/** With a sample person's key, one exchange has as many leaders as a page of the ranking has rows. */
const crowded = { exchange: 'bitget', leaders: 49 }

/** Of the traders' keys that can lead, every sixth does. A copy is named after its leader, so that has to be one name. */
function chooseLeaders(world: World, all: Key[]) {
  const random = randomFrom('leaders')
  const allowed = exchanges(world).flatMap(({ copying, name }) => (copying ? [name] : []))
  let seats = crowded.leaders
  for (const key of all) {
    if (samplePersonOf(key.userId)) continue
    if (!key.mayTrade || key.balance <= 500 || !allowed.includes(key.exchange)) continue
    if (key.exchange === crowded.exchange ? seats-- <= 0 : !random.chance(0.16)) continue
    key.leads = {}
    users(world).get(key.userId)!.koreanName = ''
  }
}

export const accessKey = (random: Random) =>
  Array.from({ length: 32 }, () => random.whole(0, 35).toString(36)).join('')

export const keysOf = (world: World, userId: string) =>
  [...keys(world).values()].filter(key => key.userId === userId)

/** Who has had a key before: their own record lists none, where a new account has no list at all. */
export const pastOwners = part(
  'past owners of keys',
  world => new Set([...users(world).keys()].filter(id => samplePersonOf(id)?.keys?.length === 0)),
)

export function ownKeyRecords(world: World, userId: string) {
  const own = keysOf(world, userId)
  return own.length === 0 && !pastOwners(world).has(userId) ? undefined : own.map(keyRecord)
}

const status = (isSet: boolean) => (isSet ? 'set' : 'not-set')

export function keyRecord(key: Key) {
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
    pro_ip_status: key.hasFixedIp === undefined ? undefined : status(key.hasFixedIp),
    expire_at: key.expiresAt,
    created_at: key.createdAt,
    latest_balance: key.balance,
  }
}
