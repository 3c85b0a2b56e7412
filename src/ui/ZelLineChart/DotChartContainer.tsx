import { StyleSheet, View } from 'react-native'
import { formatDate } from '@/core/display/dates'
import { signOf } from '@/core/display/decimals'
import type { AppTheme } from '@/core/theme/theme'
import { useAppTheme, useThemeStyleSheetProvided } from '@/core/theme/useAppTheme'
import { getMessage } from '@/i18n/getMessage'
import { Text } from '../Text/Text'
import { getValueColor, isSigned } from './lib/colors'
import { singleValueText } from './lib/texts'
import type { Chart } from './types'
import { ValueBox } from './ValueBox'
import { chartPart } from './ZelLineChartContext'

const colorsOf = (theme: AppTheme, { dataType }: Chart, written: string) => {
  const { Blue, Gray01, Primary } = theme.colors
  if (dataType === 'balance') return { dot: Blue, text: Gray01 }
  const color = isSigned(dataType) ? getValueColor(theme, signOf(written)) : Primary
  return { dot: color, text: color }
}

const DOT_SIZE = 8

function SingleValue({ chart }: { chart: Chart }) {
  const theme = useAppTheme()
  const styles = useThemeStyleSheetProvided(theme, createStyles)
  const { width, height, chartData } = chart
  const { timestamp, value } = chartData[0]!
  const text = singleValueText(chart, value)
  const colors = colorsOf(theme, chart, text)
  const pattern = getMessage('utils.common.getRelativeTime.date.format')
  return (
    <View style={[styles.area, { width, height }]}>
      <View style={[styles.dot, { borderColor: colors.dot }]} />
      <ValueBox style={[styles.box, { bottom: height / 2 + DOT_SIZE }]}>
        <Text font="caption3" color="Gray02">
          {formatDate(timestamp / 1000, pattern)} UTC
        </Text>
        {text !== '' && (
          <Text font="headline" style={{ color: colors.text }}>
            {text}
          </Text>
        )}
      </ValueBox>
    </View>
  )
}

/** A series of one value. */
export const DotChartContainer = chartPart(SingleValue)

const createStyles = ({ colors }: AppTheme) =>
  StyleSheet.create({
    area: { alignItems: 'center', justifyContent: 'center' },
    dot: {
      width: DOT_SIZE,
      height: DOT_SIZE,
      borderRadius: DOT_SIZE / 2,
      borderWidth: 2,
      backgroundColor: colors.Background,
    },
    box: { position: 'absolute' },
  })
