import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { sendEvent } from '@/core/telemetry/events'
import { spacing } from '@/core/theme/theme'
import { getChartTypeText } from '@/features/portfolio/shared/graph/graphTexts'
import { Text } from '@/ui/Text/Text'
import type { GraphType } from '@/ui/ZelLineChart/types'
import { ZelSelectBoxSmall } from '@/ui/ZelSelectBoxSmall/ZelSelectBoxSmall'

type Props<Series> = {
  series: readonly Series[]
  chosen: Series
  onChoose: (series: Series) => void
  /** Logs each choice. */
  event: string
  /** Stands after the title. */
  beside?: ReactNode
}

/** Says which series a graph shows, and offers the others. */
export function GraphHead<Series extends GraphType>(props: Props<Series>) {
  const { series, chosen, onChoose, event, beside } = props
  const title = getChartTypeText(chosen)
  const options = series.map(id => ({
    id,
    title: getChartTypeText(id),
    state: id === chosen ? 'on' : 'off',
  }))
  const select = (item: (typeof options)[number]) => {
    onChoose(item.id)
    sendEvent(event, { item })
  }
  return (
    <View style={styles.head}>
      <View style={styles.title}>
        <Text font="bodyMedium2_Bold" numberOfLines={2} adjustsFontSizeToFit>
          {title}
        </Text>
        {beside}
      </View>
      <ZelSelectBoxSmall options={options} selectedOption={title} onSelect={select} />
    </View>
  )
}

const styles = StyleSheet.create({
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: spacing.spacing_10,
    paddingHorizontal: spacing.spacing_20,
  },
  title: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: spacing.spacing_05 },
})
