import { keysOf } from './keys'
import { samplePersonOf } from './samplePeople'
import { daySeconds, now, round, type World } from './world'

/** What a day did to a portfolio, in US dollars; the score is in percent. */
export type SampleReport = {
  earning: number
  score: number
  deposits?: number
  withdraws?: number
  emoji: string
  message: string
}

/** Each day has one from its first moment on; the first is always of today. */
export const reportsOf = (world: World, userId: string) => {
  const today = now() - (now() % daySeconds)
  let worth = keysOf(world, userId).reduce((sum, { balance, gained }) => sum + balance - gained, 0)
  return (samplePersonOf(userId)?.reports ?? []).map((report, age) => {
    const created_at = today - age * daySeconds
    // Whoever has no key any more had one on that day.
    const balance = round(worth || (report.earning / report.score) * 100)
    // The day before ended with what this one began with.
    if (worth) worth -= report.earning + (report.deposits ?? 0) - (report.withdraws ?? 0)
    const record = { ...report, created_at, balance, user_id: userId }
    return { id: `r${userId}-${age}`, record }
  })
}
