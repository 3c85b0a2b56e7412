import type { AppTheme } from '@/core/theme/theme'
import { GraphType } from '../types'

const signed: readonly string[] = [
  GraphType.profit,
  GraphType.adjustProfit,
  GraphType.pnl,
  GraphType.adjustPnl,
  GraphType.earning,
]

/** Whether the values are US dollars, shown in the currency of the user's choice. */
export function isMoney(dataType?: GraphType) {
  'worklet'
  return dataType === 'pnl' || dataType === 'earning' || dataType === 'balance'
}

/** Whether a value below 0 is a loss. */
export const isSigned = (dataType = '') => signed.includes(dataType)

export const getChartColor = ({ colors }: AppTheme, value = 0) =>
  value < 0 ? colors.Red : colors.Primary

export function getValueColor({ colors }: AppTheme, value?: number) {
  if (!value) return colors.Gray01
  return value > 0 ? colors.Primary : colors.Red
}

export function getGradientColor({ isDark }: AppTheme, value = 0) {
  if (value < 0) return isDark ? '#733030' : '#FAD9DC'
  return isDark ? '#145D49' : '#D6F0EB'
}

/** The colours of the line and of the fill under it, for a series that ends on this value. */
export function seriesColors(theme: AppTheme, dataType?: GraphType, last?: number) {
  if (dataType === GraphType.balance) {
    return {
      chartColor: theme.colors.Blue,
      gradientColor: theme.isDark ? '#22557E' : '#EBF4FC',
    }
  }
  const value = isSigned(dataType) ? last : undefined
  return {
    chartColor: getChartColor(theme, value),
    gradientColor: getGradientColor(theme, value),
  }
}
