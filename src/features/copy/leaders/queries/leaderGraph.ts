import { queryOptions } from '@tanstack/react-query'
import { dataOr } from '@/core/http/results'
import { useLoad } from '@/core/query/useLoad'
import { GraphPeriod } from '@/features/portfolio/api/graph'
import { dailyPoints } from '@/ui/ZelLineChart/dailyPoints'
import type { GraphType } from '@/ui/ZelLineChart/types'
import { apiFetchLeaderProfitGraph, type LeaderGraphRow } from '../api/leaderInfo'

/** The series that a leader's graph can show. */
export type LeaderSeries = Extract<GraphType, 'profit' | 'pnl' | 'balance'>

const graphOf = (leaderId: string, type: LeaderSeries, period: GraphPeriod) =>
  queryOptions({
    queryKey: ['copyLeaderGraph', leaderId, type, period],
    queryFn: () => dataOr(apiFetchLeaderProfitGraph(leaderId, period), []),
  })

/** What a leader did each day. */
export function useCacheGetLeaderGraph(leaderId: string, type: LeaderSeries, period: GraphPeriod) {
  const load = useLoad({ ...graphOf(leaderId, type, period), enabled: leaderId !== '' })
  return { ...load, isLoading: !load.data }
}

const valueOf: Record<LeaderSeries, (row: LeaderGraphRow) => number | undefined> = {
  profit: row => row.profit,
  pnl: row => row.earning,
  balance: row => row.balance,
}

/** What a leader did each day since the beginning, as points of a chart. */
export function useCopyLeaderGraphData(leaderId: string, type: LeaderSeries) {
  const load = useCacheGetLeaderGraph(leaderId, type, GraphPeriod.allTime)
  const parsedData = load.data && dailyPoints(load.data, valueOf[type])
  return { ...load, data: parsedData, parsedData }
}
