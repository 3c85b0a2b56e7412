import { StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native'
import type { AppTheme } from '@/core/theme/theme'
import { useThemeStyleSheet } from '@/core/theme/useAppTheme'
import { Text } from '../Text/Text'
import { LABEL_WIDTH } from './lib/labels'
import { axisDates } from './lib/texts'
import type { Chart, ChartType } from './types'
import { chartPart } from './ZelLineChartContext'

export const DATES_HEIGHT = 15

export const getContainerStyle = (chartType: ChartType): ViewStyle => ({
  justifyContent: chartType === 'default' ? 'space-between' : 'center',
})

function Dates({ chart }: { chart: Chart }) {
  const { width: windowWidth } = useWindowDimensions()
  const styles = useThemeStyleSheet(createStyles)
  return (
    <View
      // A line tells its dates itself.
      aria-hidden={chart.chartType === 'default'}
      style={[styles.dates, { width: chart.width }, getContainerStyle(chart.chartType)]}
    >
      {axisDates(chart, windowWidth).map((date, index) => (
        <Text key={index} numberOfLines={1} style={styles.date}>
          {date}
        </Text>
      ))}
    </View>
  )
}

/** The dates along the bottom edge. */
export const XAxis = chartPart(Dates)

const createStyles = ({ colors, typography }: AppTheme) =>
  StyleSheet.create({
    dates: { position: 'absolute', bottom: 0, flexDirection: 'row' },
    date: {
      ...typography.badge2,
      width: LABEL_WIDTH,
      flexShrink: 1,
      textAlign: 'center',
      color: colors.Gray03,
    },
  })
