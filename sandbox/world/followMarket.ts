import { ringAlarms } from './alarms'
import { earn } from './copyBots'
import { keys } from './keys'
import { priceOf } from './markets'
import { coinsNow } from './movement'
import { assetsOn, reprice, totalOf } from './portfolios'
import { daysAgo, now, round, type World } from './world'

const countingSeconds = 600

/** Moves the market on to this second, and with it all that has been bought. */
export function followMarket(world: World) {
  const seconds = now() - daysAgo(world, 0)
  if (world.marketSeconds === undefined || world.marketSeconds === seconds) return
  const isCounting =
    Math.floor(seconds / countingSeconds) > Math.floor(world.marketSeconds / countingSeconds)
  // All of them, before prices move: the rankings also tell what those have gained that nobody has looked at.
  const portfolios = [...keys(world).values()].map(key => ({ key, assets: assetsOn(world, key) }))
  world.marketSeconds = seconds
  world.changes += 1
  const prices = new Map(coinsNow(world).map(({ symbol, price }) => [symbol, price]))
  for (const { key, assets } of portfolios) {
    const before = round(totalOf(assets))
    reprice(assets, symbol => prices.get(symbol))
    earn(world, key, round(totalOf(assets)) - before)
    if (isCounting) key.counted = key.gained
  }
  ringAlarms(world, ({ exchange, symbol }) => priceOf(world, exchange, symbol))
}
