import { getMessageOr } from '@/i18n/getMessage'
import { GraphType } from '@/ui/ZelLineChart/types'
import { GraphPeriod } from '../../api/graph'

const ownNames: Partial<Record<GraphType, string>> = {
  [GraphType.adjustPnl]: 'adjustedPnL',
  [GraphType.earning]: 'pnl',
}

/** The name of a series. */
export const getChartTypeText = (type: GraphType) =>
  getMessageOr(`components.Graph.UserGraph.type.${ownNames[type] ?? type}`)

const periodNames = new Map(Object.entries(GraphPeriod).map(([name, days]) => [days, name]))

export const getChartPeriodText = (period: GraphPeriod) =>
  getMessageOr(`components.Graph.UserGraph.period.${periodNames.get(period)}`)
