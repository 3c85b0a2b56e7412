import { samplePersonOf } from './samplePeople'

/** What the service tells of all its copiers together. */
const figures = {
  bots: { earning_and_running: 1284, earning: 9310 },
  max_profit: 3482.65,
  aum: 48_250_000,
}

export type CopierStats = typeof figures

export const copierStatsFor = (userId = '') => samplePersonOf(userId)?.copierStats ?? figures
