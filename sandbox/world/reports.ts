import type { LanguageCode } from '../../src/i18n/languages'
import { graphOf } from './performance'
import { samplePersonOf } from './samplePeople'
import { daySeconds, now, round, type World } from './world'

/** What a day did to a portfolio, in US dollars; the score is in percent. */
export type SampleReport = {
  balance: number
  earning: number
  score: number
  deposits?: number
  withdraws?: number
  emoji: string
  message: Record<LanguageCode, string>
}

const goodDay = {
  emoji: '🚀',
  message: {
    en: 'Patience pays. Well traded!',
    ko: '기다린 보람이 있네요. 좋은 거래였습니다!',
  },
}
const badDay = {
  emoji: '🌧️',
  message: {
    en: 'Not every day is a green one. Stick to your plan.',
    ko: '매일 오를 수는 없죠. 계획대로 차분히 가세요.',
  },
}

/** What the last whole days brought, as the earnings and the graph tell it. */
function reportsFrom(world: World, userId: string, length: number): SampleReport[] {
  const [, ...days] = graphOf(world, userId, length + 2).reverse()
  return days.slice(0, length).map((day, ago) => {
    const before = days[ago + 1]!
    const earning = round(day.earn - before.earn)
    const paidIn = round(day.balance - before.balance - earning)
    return {
      balance: round(day.balance),
      earning,
      score: round((earning / before.balance) * 100),
      deposits: Math.max(0, paidIn),
      withdraws: Math.max(0, -paidIn),
      ...(earning < 0 ? badDay : goodDay),
    }
  })
}

/** Each day has one from its first moment on, which tells of the day before; the first is always of today. */
export function reportsOf(world: World, userId: string) {
  const today = now() - (now() % daySeconds)
  const { reports = [] } = samplePersonOf(userId) ?? {}
  const all = typeof reports === 'number' ? reportsFrom(world, userId, reports) : reports
  return all.map((report, age) => ({
    id: `r${userId}-${age}`,
    record: { ...report, created_at: today - age * daySeconds, user_id: userId },
  }))
}
