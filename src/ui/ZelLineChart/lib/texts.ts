import { formatDate } from '@/core/display/dates'
import { displayBalance } from '@/core/display/money'
import { displayPercent } from '@/core/display/numbers'
import { displayBalancePureFn, format } from '@/core/display/renderThread'
import { askForTimeZone } from '@/core/display/timeZone'
import { getMessage } from '@/i18n/getMessage'
import type { Plot } from '../../LinePlot/plotValues'
import { GraphType, type Chart, type ChartPoint } from '../types'
import { isMoney } from './colors'
import { calculateLabelPositions } from './labels'

const DAYS_OF_A_YEAR = 365
const FROM_HERE_WITHOUT_DECIMALS = 10_000

/** A percentage without its sign, written on the render thread. */
export function displayPercentFn(value?: number | string) {
  'worklet'
  const percent = Number(value)
  if (!percent) return '0.00'
  return format(percent, Math.abs(percent) > FROM_HERE_WITHOUT_DECIMALS ? 0 : 2)
}

type Unit = Pick<Chart, 'dataType' | 'currency'>

/** A value with its unit, written on the render thread. */
export function valueText({ dataType, currency }: Unit, value: number) {
  'worklet'
  if (dataType === 'adjustPnl') return `${format(value, 2)}σ`
  return isMoney(dataType)
    ? displayBalancePureFn(currency, value, true)
    : `${displayPercentFn(value)}%`
}

/** The value of a series that has no other one. */
export function singleValueText({ dataType, currency }: Unit, value: number) {
  if (!dataType) return ''
  if (isMoney(dataType)) return displayBalance(currency, value)
  return displayPercent(value) + (dataType === GraphType.adjustPnl ? 'σ' : '%')
}

const MONTHS = 'Jan Feb Mar Apr May Jun Jul Aug Sep Oct Nov Dec'.split(' ')

/** The day of a point, written on the render thread, where no date library is at hand. */
export function cursorDate(timestamp: number, language: string) {
  'worklet'
  askForTimeZone()
  const date = new Date(timestamp)
  const day = String(date.getDate()).padStart(2, '0')
  const month = date.getMonth()
  const text =
    language === 'ko'
      ? `${date.getFullYear()}년 ${month + 1}월 ${day}일`
      : `${MONTHS[month]} ${day}, ${date.getFullYear()}`
  return `${text} UTC`
}

/** A text with room for the date of every point. */
export const widestCursorDate = (language: string) =>
  language === 'ko' ? '0000년 00월 00일 UTC' : 'May 00, 0000 UTC'

/** The dates under the chart; without points there is only today's. */
export function axisDates({ chartData, width }: Chart, windowWidth: number) {
  const pattern = getMessage(
    chartData.length > DAYS_OF_A_YEAR
      ? 'utils.common.date.yearMonth.symple.format'
      : 'utils.common.date.monthDay.format',
  )
  const points: readonly ChartPoint[] = chartData.length
    ? calculateLabelPositions(chartData, width, windowWidth).map(index => chartData[index]!)
    : [{ timestamp: Date.now(), value: 0 }]
  return points.map(({ timestamp }) => formatDate(timestamp / 1000, pattern))
}

/** What a line tells those who don't see it. */
export function chartSummary(chart: Chart, { low, high }: Plot, language: string) {
  const first = chart.chartData[0]!
  const last = chart.chartData.at(-1)!
  return getMessage('Spoken.chart', {
    from: cursorDate(first.timestamp, language),
    to: cursorDate(last.timestamp, language),
    last: valueText(chart, last.value),
    low: valueText(chart, low),
    high: valueText(chart, high),
  })
}

/** A digit is about twice as wide as a comma or a minus. */
const widthOf = (text: string) => text.length + text.replace(/\D/g, '').length

/** A text with room for the value of every point. */
export function widestValueText(unit: Unit, { low, high }: Pick<Plot, 'low' | 'high'>) {
  // From 10,000 on a percentage loses its decimals, so that a smaller one may be longer.
  const limit = FROM_HERE_WITHOUT_DECIMALS
  return [low, high, Math.max(low, -limit), Math.min(high, limit)]
    .map(value => valueText(unit, value).replace(/\d/g, '0'))
    .reduce((widest, text) => (widthOf(text) > widthOf(widest) ? text : widest))
}
