import type { ProfileAsset } from '../../src/core/profiles/profile'
import type { Text } from '../bothLanguages'
import { coins, isStable, type Coin } from './coins'
import { currencies } from './currencies'
import { exchanges } from './exchanges'
import { isConnecting, keys, keysOf, type Holding, type Key } from './keys'
import { coinsNow, priceAt } from './movement'
import { samplePersonOf } from './samplePeople'
import { daysAgo, entryOf, now, part, randomFrom, round, type World } from './world'

/** Something on a key, and since when; 0 where it was there before the service could see it. */
export type Asset = Omit<ProfileAsset, 'name' | 'wallet' | 'key_name'> & {
  name: Text
  wallet: Text
  key_name: Text
  opened_at: number
}

/** What is worth so much that was bought at some price, and what it has earned: a position has the money behind it. */
function worthOf(
  { amount, leverage, is_position }: Pick<Asset, 'amount' | 'leverage' | 'is_position'>,
  price: number,
  entry: number,
) {
  const initial = (is_position ? Math.abs(amount) / leverage : amount) * entry
  const pnl = amount * (price - entry)
  return {
    current_price: price,
    price_in_base: price,
    avg_buy_price: entry,
    avg_entry_price: entry,
    initial_value: initial,
    current_value: initial + pnl,
    pnl,
    unrealised_pnl: pnl,
    profit: initial === 0 ? 0 : round((pnl / Math.abs(initial)) * 100),
  }
}

function assetOf(
  key: Key,
  { symbol, name, price, logo }: Omit<Coin, 'change'>,
  amount: number,
  entry: number,
  more: Partial<Asset>,
): Asset {
  const held = { amount, leverage: 1, is_position: false, ...more }
  return {
    symbol,
    name,
    logo,
    wallet: { en: 'Spot', ko: '현물' },
    ...worthOf(held, price, entry),
    cross_margin: false,
    is_margin: false,
    is_base: false,
    is_edit: false,
    key_id: key.id,
    key_name: key.name,
    exchange: key.exchange,
    opened_at: 0,
    ...held,
  }
}

function heldAsset(world: World, key: Key, holding: Holding) {
  const { coin: symbol, value, bought, moved, isShort = false, ...more } = holding
  const coin = coinsNow(world).find(listed => listed.symbol === symbol)!
  const opened_at = bought === undefined ? 0 : daysAgo(world, bought)
  const entry =
    opened_at && moved === undefined
      ? priceAt(world, symbol, opened_at)
      : coin.price / (1 + (moved ?? 0) / 100)
  if (more.leverage === undefined)
    return assetOf(key, coin, value / coin.price, entry, { opened_at, ...more })
  const amount = ((value * more.leverage) / entry) * (isShort ? -1 : 1)
  const position = {
    wallet: { en: 'Futures', ko: '선물' },
    is_position: true,
    is_margin: true,
    opened_at,
  }
  return assetOf(key, coin, amount, entry, { ...position, ...more })
}

/** What somebody may have bought with the currency of an exchange. */
function someHoldings(world: World, key: Key, base: string): Holding[] {
  const random = randomFrom(`assets ${key.id}`)
  const all = coins(world)
  // Leaders trade futures, which is what can be copied.
  const isLeader = key.leads !== undefined
  // The big coins are the most common; each takes a part of what is left, the currency the rest.
  const held = new Set(
    Array.from(
      { length: isLeader ? 0 : random.whole(1, 7) },
      () => all[Math.floor(all.length * random.next() ** 2)]!,
    ),
  )
  let left = key.balance
  const assets = [...held]
    .filter(({ symbol }) => symbol !== base)
    .map(({ symbol: coin }) => {
      const value = left * random.between(0.1, 0.6)
      left -= value
      return { coin, value, bought: 1 + Math.abs(random.normal()) * 60 }
    })
  // Whoever has an account to sign in with begins without positions, and can copy others.
  const hasPositions = isLeader || (key.mayTrade && !samplePersonOf(key.userId))
  if (base !== 'USDT' || !hasPositions) return assets
  const positions = all
    .filter(({ symbol }) => !isStable(symbol))
    .slice(0, isLeader ? 8 : 2)
    .filter((_, index) => index === 0 || random.chance(0.4))
    .map(({ symbol: coin, price }) => {
      const leverage = random.pick([2, 3, 5, 10, 20])
      const isShort = random.chance(0.4)
      // The higher the leverage, the sooner a position is closed.
      const bought = (Math.abs(random.normal()) * 10) / leverage
      const size = left * random.between(0.1, 0.5)
      const amount = (isShort ? -size : size) / price
      const cross_margin = random.chance(0.5)
      return { coin, value: size / leverage, amount, leverage, bought, cross_margin }
    })
  return [...assets, ...positions]
}

/** What is set for a key; for a leader it is what the copy holds, in proportion to the money of both. */
function knownHoldings(world: World, key: Key) {
  const copier = keys(world).get(key.known?.copiedBy ?? '')
  if (!copier) return key.holdings
  const times = key.balance / copier.balance
  return copier.holdings?.map(holding => ({ ...holding, value: holding.value * times }))
}

function assetsOf(world: World, key: Key): Asset[] {
  const { base = 'USDT' } = exchanges(world).find(({ name }) => name === key.exchange) ?? {}
  const holdings = knownHoldings(world, key) ?? someHoldings(world, key, base)
  const assets = holdings.map(holding => heldAsset(world, key, holding))
  const left = round(key.balance - totalOf(assets))
  if (left === 0) return assets
  const money = currencies(world).find(({ symbol }) => symbol === base)
  const currency = money
    ? {
        symbol: base,
        name: money.name,
        price: money.value,
        logo: `${world.origin}/images/coins/${base.toLowerCase()}.svg`,
      }
    : coinsNow(world).find(({ symbol }) => symbol === base)!
  const { price } = currency
  return [...assets, assetOf(key, currency, left / price, price, { is_base: true })]
}

const portfolios = part('portfolios', () => new Map<string, Asset[]>())

/** What lies on a key now; it may be changed in place. */
export function assetsOn(world: World, key: Key): Asset[] {
  if (isConnecting(key) || !key.isActive) return []
  return entryOf(portfolios(world), key.id, () => assetsOf(world, key))
}

/** Puts a value on an asset that was bought at some price, and says what it earned. */
export const revalue = (asset: Asset, price: number, entry: number) =>
  Object.assign(asset, worthOf(asset, price, entry))

/** Moves assets to today's prices. What a position gains by that is money at once. */
export function reprice(assets: Asset[], priceOf: (symbol: string) => number | undefined) {
  let gained = 0
  for (const asset of assets) {
    const { symbol, current_price, avg_buy_price, pnl } = asset
    const price = priceOf(symbol) ?? current_price
    if (price === current_price) continue
    revalue(asset, price, avg_buy_price)
    if (asset.is_position) gained += asset.pnl - pnl
  }
  const money = assets.find(asset => asset.is_base && !asset.is_position)
  if (!money) return
  money.amount += gained / money.current_price
  revalue(money, money.current_price, money.current_price)
}

/** Sets what was paid for a coin; without a price it is today's. */
export function setEntryPrice(asset: Asset, price?: number) {
  revalue(asset, asset.current_price, price ?? asset.current_price)
  asset.is_edit = price !== undefined
}

/** The positions among some assets, as the pages of leaders and copy bots have them. */
export const positionRecords = (assets: Asset[]) =>
  assets
    .filter(asset => asset.is_position)
    .map(({ symbol, logo, amount, avg_buy_price, current_price, unrealised_pnl, profit }) => ({
      symbol,
      logo,
      amount,
      avg_buy_price,
      current_price,
      unrealised_pnl,
      profit,
    }))

/** The assets of a lively key as they stand this second. */
function atThisSecond(assets: Asset[]) {
  return assets.map((asset, index) => {
    if (asset.is_base) return asset
    const moved = { ...asset }
    const price = asset.current_price * (1 + Math.sin(now() * 1.7 + index) * 0.004)
    revalue(moved, price, asset.avg_buy_price)
    return moved
  })
}

/** What assets are worth. What positions have gained so far is in the money that backs them. */
export const totalOf = (assets: Asset[]) =>
  assets.reduce((sum, asset) => sum + (asset.is_margin ? 0 : asset.current_value), 0)

/** What each key holds; nothing at all while none of them works. */
export function keySummaries(world: World, userId: string) {
  const own = keysOf(world, userId).filter(key => key.isInPortfolio)
  if (!own.some(key => key.isActive)) return []
  return own.map(key => {
    const held = assetsOn(world, key)
    const assets = key.hasLivelyPrices ? atThisSecond(held) : held
    const total = key.hasLivelyPrices ? totalOf(assets) : assets.length === 0 ? 0 : key.balance
    const pnl = assets.reduce((sum, asset) => sum + asset.pnl, 0)
    return {
      key_id: key.id,
      key_name: key.name,
      exchange: key.exchange,
      total_value: total,
      pnl,
      start_at: key.createdAt,
      is_first_time: isConnecting(key),
      assets,
    }
  })
}

/** The share of each coin in all of a user's accounts, the largest first. */
export function tokenDistribution(world: World, userId: string) {
  const shares = samplePersonOf(userId)?.shares
  if (shares) {
    return shares.map((percentage, place) => {
      const { symbol, logo } = coinsNow(world)[place]!
      return { symbol, logo, percentage }
    })
  }
  const values = new Map<string, { symbol: string; logo: string; value: number }>()
  for (const asset of keySummaries(world, userId).flatMap(summary => summary.assets)) {
    if (asset.is_position || asset.current_value <= 0) continue
    const { symbol, logo, current_value } = asset
    values.set(symbol, { symbol, logo, value: current_value + (values.get(symbol)?.value ?? 0) })
  }
  const total = [...values.values()].reduce((sum, { value }) => sum + value, 0)
  return [...values.values()]
    .toSorted((a, b) => b.value - a.value)
    .map(({ symbol, logo, value }) => ({ symbol, logo, percentage: round((value / total) * 100) }))
}
