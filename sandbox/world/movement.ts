import { coins, isStable, quoted } from './coins'
import { daysAgo, daySeconds, derived, entryOf, randomFrom, round, type World } from './world'

/** Each wave's length in seconds, and how far it moves a price, as a share. */
const waves = [
  [19, 0.0002],
  [127, 0.0006],
  [701, 0.002],
  [3607, 0.006],
] as const

const starts = new Map<string, number[]>()

/** How many times its first price a coin costs now, wherever it is traded. */
function growthOf({ marketSeconds = 0 }: World, symbol: string) {
  if (marketSeconds === 0 || isStable(symbol)) return 1
  const places = entryOf(starts, symbol, () => {
    const random = randomFrom(`waves ${symbol}`)
    return waves.map(() => random.between(0, 2 * Math.PI))
  })
  return waves.reduce((growth, [length, height], index) => {
    const start = places[index]!
    const place = start + (2 * Math.PI * marketSeconds) / length
    return growth + height * (Math.sin(place) - Math.sin(start))
  }, 1)
}

/** What a coin costs now, and by how many percent that has changed in a day, from what it was at first. */
export function moved(world: World, symbol: string, price: number, change: number) {
  const growth = growthOf(world, symbol)
  return {
    price: quoted(price * growth, price),
    change: round((100 + change) * growth - 100),
  }
}

/** The coins at their prices of now. */
export const coinsNow = derived(world =>
  coins(world).map(coin => ({ ...coin, ...moved(world, coin.symbol, coin.price, coin.change) })),
)

/** What a coin cost at a moment before the world began; a day before, it was as much as its change tells. */
export function priceAt(world: World, symbol: string, moment: number) {
  const { price, change } = coins(world).find(coin => coin.symbol === symbol)!
  if (isStable(symbol)) return price
  const days = (daysAgo(world, 0) - moment) / daySeconds
  const dayBefore = price / (1 + (change / 100) * Math.min(days, 1))
  // Prices rise over the years, and rise and fall over weeks and hours.
  const earlier = Math.max(0, days - 1)
  const weeks = Math.sin(change + earlier / 6) - Math.sin(change)
  const hours = Math.sin(days * 6 * Math.PI)
  return quoted(dayBefore * Math.exp(weeks * 0.06 + hours * 0.008 - earlier / 1000), price)
}
