import { numberOf } from '@/core/display/decimals'
import type { LeaderPortfolio } from '../api/leader'

/** The part of a leader's trades that were won, in whole percent. */
export const winRateOf = ({ win, loss }: Pick<LeaderPortfolio, 'win' | 'loss'>) =>
  Math.floor((numberOf(win) * 100) / (numberOf(win) + numberOf(loss) || 1))
