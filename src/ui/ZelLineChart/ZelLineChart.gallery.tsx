import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useCurrency } from '@/core/display/currencies'
import { DEFAULT_CURRENCY, type CurrencyRecord } from '@/core/display/currency'
import { Look } from '../gallery/Look'
import { ZelButton } from '../ZelButton/ZelButton'
import { GraphType, type ChartPoint } from './types'
import { XAxis } from './XAxis'
import { ZelLineChart } from './ZelLineChart'

const WON: CurrencyRecord = {
  ...DEFAULT_CURRENCY,
  symbol: 'KRW',
  name: 'Korean Won',
  unicode: '₩',
  value: 0.00072,
  balance_decimals: { small: 0, default: 0 },
}

const daily = (values: readonly number[]): ChartPoint[] =>
  values.map((value, day) => ({
    timestamp: new Date(2026, 2, 1 + day).getTime(),
    value,
  }))

/** Days that rise and fall around a trend, the same on every visit. */
const history = (days: number, { from, to, swing }: { from: number; to: number; swing: number }) =>
  daily(
    Array.from({ length: days }, (_, day) => {
      const trend = from + ((to - from) * day) / (days - 1)
      return trend + swing * (Math.sin(day / 3) + Math.sin(day / 7.3) + Math.sin(day * 1.7) / 3)
    }),
  )

const LOOKS: [name: string, dataType: GraphType | undefined, chartData: ChartPoint[]][] = [
  ['profit, 30 days', GraphType.profit, history(30, { from: 0, to: 42, swing: 5 })],
  ['profit that ends below 0', GraphType.profit, history(90, { from: 12, to: -18, swing: 4 })],
  ['earnings', GraphType.pnl, history(90, { from: 0, to: 18_400, swing: 1500 })],
  [
    'balance, more than a year',
    GraphType.balance,
    history(500, { from: 8e3, to: 2e5, swing: 9e3 }),
  ],
  ['adjusted earnings', GraphType.adjustPnl, history(12, { from: 0, to: 2.1, swing: 0.3 })],
  ['without a type, 4 days', undefined, daily([1, 4, 2, 3])],
  ['the same value each day', GraphType.profit, daily([5, 5, 5, 5, 5, 5, 5])],
]

export function Gallery() {
  const [width, setWidth] = useState(350)
  const { currency, setCurrency } = useCurrency()
  const frame = { width, paddingHorizontal: 0 }
  return (
    <View onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
      <View style={styles.currencies}>
        {[DEFAULT_CURRENCY, WON].map(choice => (
          <ZelButton
            key={choice.symbol}
            type={choice.symbol === currency.symbol ? 'primary' : 'border'}
            heightSize="small"
            widthSize="full"
            text={choice.symbol}
            onPress={() => setCurrency(choice)}
          />
        ))}
      </View>
      {LOOKS.map(([name, dataType, chartData]) => (
        <Look key={name} name={name}>
          <ZelLineChart {...frame} dataType={dataType} chartData={chartData} isAvailableCursor />
        </Look>
      ))}
      <Look name="without cursor, lower, in a colour of its own">
        <ZelLineChart
          {...frame}
          height={120}
          customColor="#7C35C2"
          chartData={history(60, { from: 0, to: 9, swing: 2 })}
        />
      </Look>
      {[12.3, -4, 0].map(value => (
        <Look key={value} name={`one day: ${value}`}>
          <ZelLineChart {...frame} dataType={GraphType.profit} chartData={daily([value])} />
        </Look>
      ))}
      <Look name="one day: balance">
        <ZelLineChart {...frame} dataType={GraphType.balance} chartData={daily([1234.5])} />
      </Look>
      <Look name="no day">
        <ZelLineChart {...frame} dataType={GraphType.profit} />
      </Look>
      <Look name="a part outside a chart: nothing">
        <XAxis />
      </Look>
    </View>
  )
}

const styles = StyleSheet.create({ currencies: { flexDirection: 'row', gap: 8, marginBottom: 24 } })
