import { MINUTE } from '@/core/config/time'
import { dataOr } from '@/core/http/results'
import { useLoad } from '@/core/query/useLoad'
import { useUserKey } from '@/core/session/currentUser'
import { dailyPoints } from '@/ui/ZelLineChart/dailyPoints'
import { GraphType } from '@/ui/ZelLineChart/types'
import { apiFetchUserGraph, type GraphPeriod, type UserGraphRow } from '../api/graph'

/** Begins the keys of all graphs of a user. */
export const everyGraphOf = (userId: string) => ['userGraph', userId]

const FRESH_FOR = { own: 10 * MINUTE, others: MINUTE }

/** What a user's portfolio did each day. */
export function useCacheGetUserGraph(userId: string, type: GraphType, period: GraphPeriod) {
  const { userKey, isMe } = useUserKey()
  const freshFor = isMe(userId) ? FRESH_FOR.own : FRESH_FOR.others
  const filter = type === GraphType.adjustProfit ? 'adjusted_profit' : ''
  const load = useLoad({
    // The rows are those that this viewer may see.
    queryKey: [...everyGraphOf(userId), type, period, userKey?.id],
    queryFn: () => dataOr(apiFetchUserGraph(userId, period, filter), []),
    enabled: userId !== '',
    staleTime: freshFor,
    gcTime: freshFor,
  })
  return { ...load, isLoading: !load.data }
}

const valueOf: Record<GraphType, (row: UserGraphRow) => number | undefined> = {
  profit: row => row.score,
  adjustProfit: row => row.adjusted_profit,
  pnl: row => row.earn,
  earning: row => row.earn,
  adjustPnl: row => row.adjusted_pnl,
  balance: row => row.balance,
}

/** A portfolio's course as points of a chart. */
export function useUserGraphData(userId: string, type: GraphType, period: GraphPeriod) {
  const load = useCacheGetUserGraph(userId, type, period)
  const parsedData = load.data && dailyPoints(load.data, valueOf[type])
  return { ...load, data: parsedData, parsedData }
}
