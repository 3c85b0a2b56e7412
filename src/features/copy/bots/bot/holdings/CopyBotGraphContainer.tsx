/*
 * Draws one daily series of a bot as a line chart, with a head above it that switches between
 * profit, earning and balance. The days come from the bot's query, which takes just the bot's id,
 * and the chosen series decides which field is read off each day.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { spacing } from '@/core/theme/theme'
import { GraphHead } from '@/features/copy/shared/sections/GraphHead'
import { usePhoneWidth } from '@/ui/shared/usePhoneWidth'
import { dailyPoints } from '@/ui/ZelLineChart/dailyPoints'
import { GraphType } from '@/ui/ZelLineChart/types'
import { ZelLineChart } from '@/ui/ZelLineChart/ZelLineChart'
import { useQueryGetCopier } from '../../queries/copyBot'

const allSeries = [GraphType.profit, GraphType.earning, GraphType.balance] as const

/** How a bot has done day by day. A single day makes no graph. */
export function CopyBotGraphContainer({ copyBotId }: { copyBotId: string }) {
  const { graph = [] } = useQueryGetCopier(copyBotId).data ?? {}
  const [series, setSeries] = useState<(typeof allSeries)[number]>(GraphType.profit)
  const width = usePhoneWidth()
  // The series name doubles as the field name of a day, so an entry added to allSeries must be a
  // field there too.
  const points = graph.length > 1 ? dailyPoints(graph, day => day[series]) : []
  // Nothing is drawn without points, not even the head. This has to stay below the hooks, since
  // React needs the same ones on each render.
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
