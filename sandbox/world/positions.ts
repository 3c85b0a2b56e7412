import type { Bot } from './copyBots'
import { futuresBalance } from './copyKeys'
import { noteOrder } from './history'
import { keys, type Key } from './keys'
import { assetsOn, revalue, type Asset } from './portfolios'
import { now, type World } from './world'

/** What an exchange takes at least, in US dollars. */
const smallestOrder = 5

/** Opens the positions of a copy's leader at today's prices, as large as the copier's money allows. */
export function takeOverPositions(world: World, { keyId, leader }: Bot) {
  const key = keys(world).get(keyId)!
  const leaderKey = keys(world).get(leader.id)!
  const held = assetsOn(world, key)
  const share = futuresBalance(key) / leaderKey.balance
  const missing = assetsOn(world, leaderKey).filter(
    ({ is_position, symbol }) =>
      is_position && !held.some(own => own.is_position && own.symbol === symbol),
  )
  for (const position of missing) {
    const { current_price: price } = position
    // Exchanges trade in lots.
    const amount = Number((position.amount * share).toPrecision(3))
    // Nor is there a part of nothing.
    if (!(Math.abs(amount) * price >= smallestOrder)) continue
    const opened = { ...position, amount, key_id: key.id, key_name: key.name, opened_at: now() }
    revalue(opened, price, price)
    held.push(opened)
    noteOrder(world, key, opened, amount)
  }
}

/** Sells a position at the market price; false when there is nothing to sell. */
export function closePosition(world: World, key: Key, symbol: string, side: string) {
  const position = assetsOn(world, key).find(
    asset =>
      asset.is_position && asset.symbol === symbol && asset.amount < 0 === (side === 'short'),
  )
  if (!position || position.amount === 0) return false
  close(world, key, position)
  return true
}

function close(world: World, key: Key, position: Asset) {
  // Noted first: its opening is in the history only while it lies there.
  if (position.amount !== 0) noteOrder(world, key, position, -position.amount)
  const assets = assetsOn(world, key)
  assets.splice(assets.indexOf(position), 1)
}

/** Sells all positions on a key, if it is still there. */
export function closePositions(world: World, keyId: string) {
  const key = keys(world).get(keyId)
  const positions = key ? assetsOn(world, key).filter(asset => asset.is_position) : []
  for (const position of positions) close(world, key!, position)
}
