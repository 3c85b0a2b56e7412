import type { LeaderPortfolio } from '../api/leader'

/** The part of a leader's trades that were won, in whole percent. */
export const winRateOf = ({ win = 0, loss = 0 }: Pick<LeaderPortfolio, 'win' | 'loss'>) =>
  Math.floor((win * 100) / (win + loss || 1))
