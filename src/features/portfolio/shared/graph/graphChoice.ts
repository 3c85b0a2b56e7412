import { kvGetString, kvSetString } from '@/core/storage/store'
import { RankSortType } from '@/features/rankings/api/rank'
import { GraphType } from '@/ui/ZelLineChart/types'
import { GraphPeriod } from '../../api/graph'

const MY_GRAPH_TYPE = 'MyGraphType'
const MY_GRAPH_PERIOD = 'MyGraphPeriod'

const memberOf =
  <T extends string>(members: Record<string, T>) =>
  (value?: string | null): value is T =>
    Object.values<string | null | undefined>(members).includes(value)

export const isValidGraphType = memberOf(GraphType)
export const isValidGraphPeriod = memberOf(GraphPeriod)

// The own profile opens with what was last chosen there, whichever account is current.
export function getMyGraphType(): GraphType {
  const type = kvGetString(MY_GRAPH_TYPE)
  return isValidGraphType(type) ? type : GraphType.profit
}

export function getMyGraphPeriod() {
  const period = kvGetString(MY_GRAPH_PERIOD)
  return isValidGraphPeriod(period) ? period : GraphPeriod.allTime
}

export const setMyGraphType = (type: GraphType) => kvSetString(MY_GRAPH_TYPE, type)
export const setMyGraphPeriod = (period: GraphPeriod) => kvSetString(MY_GRAPH_PERIOD, period)

/** The first series of another's graph, by the ranking that led there. */
export function getOtherGraphType(accessType = '', showsEarnings: boolean): GraphType {
  if (accessType === RankSortType.aProfit) return GraphType.adjustProfit
  if (accessType && accessType !== RankSortType.balance) return GraphType.profit
  if (!showsEarnings) return GraphType.adjustProfit
  return accessType ? GraphType.balance : GraphType.pnl
}

/** The first period of another's graph, by the ranking that led there. */
export function getOtherGraphPeriod(
  accessType = '',
  accessPeriod: string | undefined,
  showsEarnings: boolean,
) {
  const showsBalance = showsEarnings && accessType === RankSortType.balance
  return isValidGraphPeriod(accessPeriod) && !showsBalance ? accessPeriod : GraphPeriod.allTime
}
