import { queryOptions, useQuery } from '@tanstack/react-query'
import { getFullTimestampFromDay } from '@/core/display/dates'
import { dataOr } from '@/core/http/results'
import { useFailure } from '@/core/query/failedLoads'
import { GraphPeriod } from '@/features/portfolio/api/graph'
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
  const options = graphOf(leaderId, type, period)
  const { data, refetch } = useQuery({ ...options, enabled: leaderId !== '' })
  const failure = useFailure(options.queryKey)
  return { data, refetch, isLoading: !data && !failure, failure }
}

const valueOf: Record<LeaderSeries, (row: LeaderGraphRow) => number | undefined> = {
  profit: row => row.profit,
  pnl: row => row.earning,
  balance: row => row.balance,
}

/** The same over all time, as points of a chart. */
export function useCopyLeaderGraphData(leaderId: string, type: LeaderSeries) {
  const { data = [], ...query } = useCacheGetLeaderGraph(leaderId, type, GraphPeriod.allTime)
  const parsedData = data.map(row => ({
    timestamp: getFullTimestampFromDay(row.day),
    value: valueOf[type](row) ?? 0,
  }))
  return { parsedData, ...query }
}
