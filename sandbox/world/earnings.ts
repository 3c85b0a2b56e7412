import type { Bot } from './copyBots'
import { keys, keysOf, type Key } from './keys'
import { graphOf, graphOn } from './performance'
import { samplePersonOf } from './samplePeople'
import { dayNumber, daySeconds, now, round, type World } from './world'

type Earning = { day: number; earning: number }

/** What each day brought a user, today first. */
export const earningsOfUser = (world: World, userId: string) =>
  withToday(daysOfUser(world, userId), gainedBy(world, userId))

/** The same of one key. */
export const earningsOfKey = (world: World, key: Key) => eachDayOf(graphOn(world, key, 1000))

const gainedBy = (world: World, userId: string) =>
  keysOf(world, userId).reduce((sum, { gained }) => sum + gained, 0)

/** Adds what has been earned since the world began. */
const withToday = (days: Earning[], gained: number) =>
  days.map((row, ago) => (ago === 0 ? { ...row, earning: round(row.earning + gained) } : row))

/** The days until the world began. */
function daysOfUser(world: World, userId: string): Earning[] {
  const set = samplePersonOf(userId)?.earnings ?? []
  const days = eachDayOf(graphOf(world, userId, 1000))
  return withToday(days, -gainedBy(world, userId)).map((row, ago) => ({
    ...row,
    earning: set[ago] ?? row.earning,
  }))
}

const eachDayOf = (days: ReturnType<typeof graphOf>): Earning[] =>
  days
    .map(({ day, earn }, index) => ({ day, earning: round(earn - (days[index - 1]?.earn ?? 0)) }))
    .reverse()

const daysOfKey = (world: World, key: Key) => withToday(earningsOfKey(world, key), -key.gained)

/** The days on which a bot has run, the oldest first: those of its key, moved so that they make its earnings. */
export function daysOfBot(world: World, bot: Bot) {
  const end = bot.pausedAt ?? bot.endedAt ?? now()
  const length = Math.floor((end - bot.startedAt) / daySeconds)
  const key = keys(world).get(bot.keyId)
  const ofKey = new Map(
    (key ? daysOfKey(world, key) : []).map(({ day, earning }) => [day, earning]),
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
