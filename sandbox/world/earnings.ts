import type { Bot } from './copyBots'
import { keysOf, type Key } from './keys'
import { graphOf, graphOn } from './performance'
import { samplePersonOf } from './samplePeople'
import { dayNumber, daySeconds, now, randomFrom, round, type World } from './world'

type Earning = { day: number; earning: number }

/** What each day brought a user, today first. */
export function earningsOfUser(world: World, userId: string): Earning[] {
  const set = samplePersonOf(userId)?.earnings ?? []
  return eachDayOf(graphOf(world, userId, 1000)).map((row, ago) => ({
    ...row,
    earning: set[ago] ?? row.earning,
  }))
}

const eachDayOf = (days: ReturnType<typeof graphOf>): Earning[] =>
  days
    .map(({ day, earn }, index) => ({ day, earning: round(earn - (days[index - 1]?.earn ?? 0)) }))
    .reverse()

/** A key has its part of what all keys of its owner earned, from the day after it was connected. */
export function earningsOfKey(world: World, key: Key): Earning[] {
  if (key.known) return eachDayOf(graphOn(world, key, 1000))
  const total = keysOf(world, key.userId).reduce((sum, { balance }) => sum + balance, 0)
  const first = dayNumber(key.createdAt)
  return earningsOfUser(world, key.userId)
    .filter(({ day }) => day > first)
    .map(({ day, earning }) => ({ day, earning: round((earning * key.balance) / (total || 1)) }))
}

/** The days on which a bot has run, the oldest first; together they make its earnings. */
export function daysOfBot(bot: Bot) {
  const end = bot.pausedAt ?? bot.endedAt ?? now()
  const length = Math.floor((end - bot.startedAt) / daySeconds)
  const random = randomFrom(`days of ${bot.id}`)
  const swings = Array.from({ length }, () => random.normal() * bot.initialBalance * 0.006)
  const drift = (bot.earning - swings.reduce((sum, swing) => sum + swing, 0)) / length
  let total = 0
  return swings.map((swing, index) => {
    const isLast = index === length - 1
    const earning = round(isLast ? bot.earning - total : swing + drift)
    total += earning
    return {
      day: dayNumber(end - (length - 1 - index) * daySeconds),
      earning,
      total: round(total),
      profit: round((total / bot.initialBalance) * 100),
      balance: round(bot.initialBalance + total),
    }
  })
}

export const earningsOfBot = (bot: Bot): Earning[] =>
  daysOfBot(bot)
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
