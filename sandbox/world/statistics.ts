import type { Key } from './keys'
import { drawDownOf } from './performance'
import { randomFrom, round } from './world'

/**
 * How many trades a day somebody makes on a key, and which part of them wins. Its history, its leader's page and its
 * owner's profile all follow from this.
 */
export function habitsOf({ id, leads, perDay }: Key) {
  const { since = 1, wins, losses } = leads ?? {}
  if (wins !== undefined && losses !== undefined) {
    const trades = wins + losses
    return { perDay: trades / Math.max(1, since), winRate: wins / (trades || 1) }
  }
  const random = randomFrom(`habits ${id}`)
  const usual = 10 ** random.between(-0.8, 0.3)
  return { perDay: perDay ?? usual, winRate: random.between(0.44, 0.68) }
}

const grades = ['low', 'normal', 'high', 'very_high', 'dangerous', 'very_dangerous']
const gradeOf = (percent: number, step: number) =>
  Math.min(grades.length - 1, Math.floor(percent / step))

/** How much a trader has risked in a month, from the profit after each of its days. */
export function riskOf(month: { score: number }[]) {
  const rates = month.map(({ score }, index) => {
    const before = 1 + (month[index - 1]?.score ?? 0) / 100
    return ((1 + score / 100) / before - 1) * 100
  })
  const days = rates.length || 1
  const mean = rates.reduce((sum, rate) => sum + rate, 0) / days
  const spread = Math.sqrt(rates.reduce((sum, rate) => sum + (rate - mean) ** 2, 0) / days)
  const volatility = round(spread * Math.sqrt(30))
  const drawDown = drawDownOf(month.map(({ score }) => score))
  const [swings, falls] = [gradeOf(volatility, 4), gradeOf(drawDown, 5)]
  return {
    mean,
    spread,
    volatility,
    volatilityNote: grades[swings],
    drawDown,
    drawDownNote: grades[falls],
    /** 0 low, 1 middle, 2 high. */
    level: Math.min(2, Math.max(swings, falls)),
  }
}
