import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useCurrency } from '@/core/display/currencies'
import { displayExactPrice } from '@/core/display/money'
import { failureText } from '@/core/http/results'
import type { Load } from '@/core/query/useLoad'
import { spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { getMessage } from '@/i18n/getMessage'
import { Shimmer } from '@/ui/Shimmer/Shimmer'
import { Text } from '@/ui/Text/Text'

/** What the chosen pair costs now, and which way that moved last. */
export function CurrentPrice({ load, isAsked }: { load: Load<number>; isAsked: boolean }) {
  const { colors } = useAppTheme()
  const isKnown = load.data !== undefined
  return (
    <View style={[styles.section, { borderBottomColor: colors.Gray07 }]}>
      <Text font="bodySmall" color={isKnown ? 'Gray01' : 'Gray04'}>
        {getMessage('PriceAlarm.PriceAlarmEditor.currentPrice.title')}
      </Text>
      <View style={styles.price}>
        {load.data !== undefined ? (
          <MovingPrice price={load.data} />
        ) : load.failure ? (
          <Text font="bodySmall" color="Red_Shade" style={styles.failure}>
            {failureText(load.failure)}
          </Text>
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
