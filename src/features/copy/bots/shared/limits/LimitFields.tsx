import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { useCurrency } from '@/core/display/currencies'
import { displayBalance } from '@/core/display/money'
import { rounded, spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { getMessage } from '@/i18n/getMessage'
import { Pressable } from '@/ui/platform/Pressable'
import { Text } from '@/ui/Text/Text'
import { ZelCheckBox } from '@/ui/ZelCheckBox/ZelCheckBox'
import { ZelNumberControl } from '@/ui/ZelNumberControl/ZelNumberControl'
import { getEstimatedValue, type Limit } from './limit'

type Props = {
  limit: Limit
  /** What is copied with, in US dollars. */
  balance?: number
  /** What speaks against leaving the limit off. */
  warning?: string
  /** Marks a figure that doesn't do. */
  isRefused?: boolean
  /** Below the estimate. */
  children?: ReactNode
}

const texts = {
  stopLoss: {
    title: 'StartCopy.StartCopyOptionStopLoss.stoploss.button.title',
    text: 'StartCopy.StartCopyOptionStopLoss.stoploss.desc',
  },
  takeProfit: {
    title: 'StartCopy.StartCopyOptionStopLoss.takeprofit.button.title',
    text: 'StartCopy.StartCopyOptionStopLoss.takeprofit.desc',
  },
} as const

/** Switches the stop loss or the take profit of a copy, and sets its percentage. */
export function LimitFields({ limit, balance, warning, isRefused = false, children }: Props) {
  const { colors } = useAppTheme()
  const { currency } = useCurrency()
  const { name, isOn, percentage } = limit
  const title = getMessage(texts[name].title).trim()
  const estimate = getEstimatedValue(balance, percentage)
  return (
    <>
      <Pressable
        role="checkbox"
        aria-checked={isOn}
        onPress={() => limit.turn(!isOn)}
        underlayColor={colors.Gray07}
        style={[styles.row, { borderColor: isOn ? colors.Primary : colors.Gray06 }]}
      >
        <ZelCheckBox isChecked={isOn} />
        <Text font="bodyMedium1_Bold" style={styles.title}>
          {title}
        </Text>
      </Pressable>
      <View style={styles.texts}>
        <Text color="Gray02">{getMessage(texts[name].text)}</Text>
        {!isOn && warning ? <Text color="Red_Shade">{warning}</Text> : null}
      </View>
      <View style={[styles.box, { backgroundColor: colors.Gray08 }]}>
        <Text font="bodySmall" color="Gray02">
          {getMessage('StartCopy.StartCopyOption.percentage.title')}
        </Text>
        <ZelNumberControl
          isPercent
          aria-label={title}
          num={percentage}
          min={limit.min}
          max={limit.max}
          disabled={!isOn}
          onChange={limit.change}
          containerStyle={[styles.field, isRefused && { borderColor: colors.Red }]}
        />
        <Text font="bodyMedium2_Bold" style={styles.centred}>
          {getMessage('StartCopy.StartCopyOption.estimate.title')}
          {displayBalance(currency, name === 'stopLoss' ? -estimate : estimate)}
        </Text>
        {children}
      </View>
      <Text font="bodySmall" color="Gray02" style={styles.centred}>
        {getMessage('StartCopy.StartCopyOptionStopLossTakeProfit.desc')}
      </Text>
    </>
  )
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.spacing_10,
    minHeight: 50,
    paddingHorizontal: spacing.spacing_15,
    borderWidth: 1,
    borderRadius: rounded.radius_05,
  },
  title: { flexShrink: 1 },
  texts: { gap: spacing.spacing_05 },
  box: {
    alignItems: 'center',
    gap: spacing.spacing_10,
    padding: spacing.spacing_20,
    borderRadius: rounded.radius_05,
  },
  field: { alignSelf: 'stretch' },
  centred: { textAlign: 'center' },
})
