import type { CurrencyRecord } from '@/core/display/currency'

/** One value of a dated series. The date shown is the device's own on that moment. */
export type ChartPoint = { timestamp: number; value: number }

/** What the values of a series mean. */
export enum GraphType {
  profit = 'profit',
  adjustProfit = 'adjustProfit',
  balance = 'balance',
  pnl = 'pnl',
  earning = 'earning',
  adjustPnl = 'adjustPnl',
}

export type ChartType = 'empty' | 'dot' | 'default'

export type Chart = {
  chartData: readonly ChartPoint[]
  chartType: ChartType
  dataType?: GraphType
  width: number
  height: number
  paddingHorizontal: number
  chartColor: string
  gradientColor: string
  currency: CurrencyRecord
}
