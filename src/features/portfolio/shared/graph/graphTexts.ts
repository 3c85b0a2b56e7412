import { getMessageOr } from '@/i18n/getMessage'
import { GraphType } from '@/ui/ZelLineChart/types'
import { GraphPeriod } from '../../api/graph'

/** The name of a series; empty for one that graphs of users don't offer. */
export const getChartTypeText = (type: GraphType) =>
  getMessageOr(
    `components.Graph.UserGraph.type.${type === GraphType.adjustPnl ? 'adjustedPnL' : type}`,
  )

const periodNames = new Map(Object.entries(GraphPeriod).map(([name, days]) => [days, name]))

export const getChartPeriodText = (period: GraphPeriod) =>
  getMessageOr(`components.Graph.UserGraph.period.${periodNames.get(period)}`)
