import { createContext, use, type ComponentType } from 'react'
import type { Chart } from './types'

/** What a chart shares with its parts. */
export const ZelLineChartContext = createContext<Chart | undefined>(undefined)

/** Hands a part its chart; outside of a chart the part draws nothing. */
export const chartPart = <Props extends { chart: Chart }>(Part: ComponentType<Props>) =>
  function ChartPart(props: Omit<Props, 'chart'>) {
    const chart = use(ZelLineChartContext)
    return chart && <Part {...({ ...props, chart } as Props)} />
  }
