import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { getFullTimestampFromDay } from '@/core/display/dates'
import { spacing } from '@/core/theme/theme'
import { GraphHead } from '@/features/copy/shared/sections/GraphHead'
import { usePhoneWidth } from '@/ui/shared/usePhoneWidth'
import { GraphType } from '@/ui/ZelLineChart/types'
import { ZelLineChart } from '@/ui/ZelLineChart/ZelLineChart'
import type { BotGraphPoint } from '../../api/copyBots'
import { useQueryGetCopier } from '../../queries/copyBot'

const allSeries = [GraphType.profit, GraphType.earning, GraphType.balance] as const
type Series = (typeof allSeries)[number]

/** The days that have a value of the series. */
const pointsOf = (graph: readonly BotGraphPoint[], series: Series) =>
  graph.flatMap(({ day, [series]: value }) =>
    value == null ? [] : [{ timestamp: getFullTimestampFromDay(day), value }],
  )

/** How a bot has done day by day. A single day makes no graph. */
export function CopyBotGraphContainer({ copyBotId }: { copyBotId: string }) {
  const { graph = [] } = useQueryGetCopier(copyBotId).data ?? {}
  const [series, setSeries] = useState<Series>(GraphType.profit)
  const width = usePhoneWidth()
  const points = graph.length > 1 ? pointsOf(graph, series) : []
  if (points.length === 0) return null
  return (
    <View style={styles.section}>
      <GraphHead
        series={allSeries}
        chosen={series}
        onChoose={setSeries}
        event="copyBot__chart_select_type"
      />
      <ZelLineChart
        chartData={points}
        dataType={series}
        isAvailableCursor
        width={width}
        height={180}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  // The graph keeps its own distance from the sides.
  section: { gap: spacing.spacing_10, marginHorizontal: -spacing.spacing_20 },
})
