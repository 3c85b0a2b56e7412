import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useAllCurrencies } from '@/core/display/currencies'
import { DEFAULT_CURRENCY, type CurrencyRecord } from '@/core/display/currency'
import * as dates from '@/core/display/dates'
import * as money from '@/core/display/money'
import * as numbers from '@/core/display/numbers'
import * as offsets from '@/core/display/utcOffset'
import { getMessage, type MessageKeyIn } from '@/i18n/getMessage'
import { Text } from '../Text/Text'
import { Look } from './Look'

const AMOUNTS = [1_234_567.891, -52.3, 0.0456, 0]
const DISPLAYS = [
  'displayPrice',
  'displayBalance',
  'displayApproximateBalance',
  'displayBalanceShorthand',
  'displayApproximateBalanceShorthand',
] as const

function Row({ name, values }: { name: string; values: string[] }) {
  return (
    <View style={styles.row}>
      <Text size="small" style={styles.name}>
        {name}
      </Text>
      <View style={styles.values}>
        {values.map((value, index) => (
          <Text key={index} style={styles.value}>
            {value}
          </Text>
        ))}
      </View>
    </View>
  )
}

const Money = ({ currency }: { currency: CurrencyRecord }) => (
  <Look name={`${currency.name}: ${AMOUNTS.join(', ')} US dollars`}>
    {DISPLAYS.map(name => (
      <Row key={name} name={name} values={AMOUNTS.map(amount => money[name](currency, amount))} />
    ))}
  </Look>
)

/** How amounts, numbers and times are written, in the language and the time zone of this page. */
export function Gallery() {
  const { currencies } = useAllCurrencies()
  const [now] = useState(dates.nowInSeconds)
  const pattern = (name: MessageKeyIn<'utils.common'>) => getMessage(`utils.common.${name}`)
  return (
    <>
      <Look name="times">
        <Row
          name="getRelativeTime"
          values={[10, 300, 7200, 200_000].map(ago => dates.getRelativeTime(now - ago))}
        />
        <Row
          name="formatDate"
          values={(
            ['date.format', 'getRelativeTime.dateWithTime.format', 'date.monthDay.format'] as const
          ).map(name => dates.formatDate(now, pattern(name)))}
        />
        <Row
          name="getDdayRemainTime"
          values={[4000, 300_000].map(left => dates.getDdayRemainTime(now + left))}
        />
        <Row
          name="formattedUTCOffset"
          values={[dates.formattedUTCOffset(now, pattern('date.fullTime.format'))]}
        />
        <Row
          name="the daily reset"
          values={[offsets.getLocalTimeFromUtcMidnight(), offsets.getUtcOffsetString()]}
        />
      </Look>
      <Look name="numbers">
        <Row
          name="displayAmount at 50, 500, 5,000 and 65,000"
          values={[50, 500, 5000, 65_000].map(price => numbers.displayAmount(0.123456789, price))}
        />
        <Row name="displayPercent" values={[12.345, -5, 12_345.6].map(numbers.displayPercent)} />
        <Row name="displayLeverage" values={[0.001234, 3.456, 2].map(numbers.displayLeverage)} />
        <Row name="formatComma" values={[1234.567, 5].map(numbers.formatComma)} />
      </Look>
      {[DEFAULT_CURRENCY, ...currencies.filter(({ symbol }) => symbol !== 'USD')].map(currency => (
        <Money key={currency.symbol} currency={currency} />
      ))}
    </>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 10 },
  name: { flex: 1 },
  values: { flex: 1 },
  value: { textAlign: 'right' },
})
