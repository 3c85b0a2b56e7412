import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useCurrency } from '@/core/display/currencies'
import { displayExactPrice } from '@/core/display/money'
import { failureText } from '@/core/http/results'
import { spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { getMessage } from '@/i18n/getMessage'
import { Shimmer } from '@/ui/Shimmer/Shimmer'
import { Text } from '@/ui/Text/Text'
import type { PairPrice } from '../../queries/prices'

/** What the chosen pair costs now, and which way that moved last. */
export function CurrentPrice({ load, isAsked }: { load: PairPrice; isAsked: boolean }) {
  const { colors } = useAppTheme()
  const { currency } = useCurrency()
  const { data: price, silence, failure = silence } = load
  return (
    <View style={[styles.section, { borderBottomColor: colors.Gray07 }]}>
      <Text font="bodySmall" color={price === undefined ? 'Gray04' : silence ? 'Gray02' : 'Gray01'}>
        {price !== undefined && silence
          ? getMessage('PriceAlarm.PriceAlarmEditor.lastPrice', {
              price: displayExactPrice(currency, price),
            })
          : getMessage('PriceAlarm.PriceAlarmEditor.currentPrice.title')}
      </Text>
      <View style={styles.price}>
        {failure ? (
          <Text font="bodySmall" color="Red_Shade" style={styles.failure}>
            {failureText(failure)}
          </Text>
        ) : price !== undefined ? (
          <MovingPrice price={price} />
        ) : (
          <NoPrice isAsked={isAsked} />
        )}
      </View>
    </View>
  )
}

function MovingPrice({ price }: { price: number }) {
  const { currency } = useCurrency()
  const [last, setLast] = useState({ price, isUp: true })
  if (price !== last.price) setLast({ price, isUp: price > last.price })
  return (
    <Text
      font="display2"
      color={last.isUp ? 'Primary_Shade' : 'Red_Shade'}
      numberOfLines={1}
      adjustsFontSizeToFit
      style={styles.number}
    >
      {last.isUp ? '↑' : '↓'}
      {displayExactPrice(currency, price)}
    </Text>
  )
}

function NoPrice({ isAsked }: { isAsked: boolean }) {
  const { currency } = useCurrency()
  if (isAsked) return <Shimmer width={160} height={24} />
  return (
    <Text font="display2" color="Gray04">
      {`${currency.unicode}0000.0`}
    </Text>
  )
}

const styles = StyleSheet.create({
  section: {
    alignItems: 'center',
    gap: spacing.spacing_05,
    paddingBottom: spacing.spacing_20,
    borderBottomWidth: 1,
  },
  // Nothing below moves when the price comes.
  price: { minHeight: 36, alignItems: 'center', justifyContent: 'center' },
  number: { fontVariant: ['tabular-nums'] },
  failure: { textAlign: 'center' },
})
