import type { Bot } from './copyBots'
import { keys, keysOf, type Key } from './keys'
import { daysOn, graphOf, graphOn } from './performance'
import { samplePersonOf } from './samplePeople'
import { dayNumber, daysAgo, daySeconds, now, round, type World } from './world'

type Earning = { day: number; earning: number }

/** What each day brought a user, today first. */
export function earningsOfUser(world: World, userId: string): Earning[] {
  const set = samplePersonOf(userId)?.earnings ?? []
  const gained = keysOf(world, userId).reduce((sum, key) => sum + key.gained, 0)
  return eachDayOf(graphOf(world, userId, 1000)).map(({ day, earning }, ago) => ({
    day,
    earning: round(ago < set.length ? set[ago]! + (ago === 0 ? gained : 0) : earning),
  }))
}

/** The same of one key. */
export const earningsOfKey = (world: World, key: Key) => eachDayOf(graphOn(world, key, 1000))

const eachDayOf = (days: ReturnType<typeof graphOf>): Earning[] =>
  days
    .map(({ day, earn }, index) => ({ day, earning: round(earn - (days[index - 1]?.earn ?? 0)) }))
    .reverse()

/** The days on which a bot has run, the oldest first: those of its key, moved so that they make its earnings. */
export function daysOfBot(world: World, bot: Bot) {
  const end = bot.pausedAt ?? bot.endedAt ?? now()
  const wholeDays = Math.floor((end - bot.startedAt) / daySeconds)
  const length = Math.max(wholeDays, bot.earning === 0 ? 0 : 1)
  const key = keys(world).get(bot.keyId)
  const ofKey = new Map(
    (key ? daysOn(world, key, 1000) : []).map(({ earning }, ago) => [
      dayNumber(daysAgo(world, ago)),
      earning,
    ]),
  )
  const days = Array.from({ length }, (_, index) =>
    dayNumber(end - (length - 1 - index) * daySeconds),
  )
  const swings = days.map(day => ofKey.get(day) ?? 0)
  const drift = (bot.earning - bot.gained - swings.reduce((sum, swing) => sum + swing, 0)) / length
  let total = 0
  return swings.map((swing, index) => {
    const isLast = index === length - 1
    const earning = round(isLast ? bot.earning - total : swing + drift)
    total += earning
    return {
      day: days[index]!,
      earning,
      total: round(total),
      profit: round((total / bot.initialBalance) * 100),
      balance: round(bot.initialBalance + total),
    }
  })
}

export const earningsOfBot = (world: World, bot: Bot): Earning[] =>
  daysOfBot(world, bot)
    .reverse()
    .map(({ day, earning }) => ({ day, earning }))

/** The days of each month as one, the latest month first. */
export function byMonth(days: Earning[]): Earning[] {
  const months = new Map<number, number>()
  for (const { day, earning } of days) {
    const month = Math.floor(day / 100)
    months.set(month, (months.get(month) ?? 0) + earning)
  }
  return [...months].map(([day, earning]) => ({ day, earning: round(earning) }))
}
