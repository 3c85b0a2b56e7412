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
import { getEstimatedValue, limitRanges, type Limit, type LimitName } from './limits'

type Props = {
  name: LimitName
  limit: Limit
  onChange: (limit: Limit) => void
  /** Of the copier, in US dollars. */
  balance?: number
  /** Shows that the percentage was refused. */
  isWrong?: boolean
  /** Keeps the limit as it is while it is sent. */
  disabled?: boolean
  /** Stands below the description. */
  warning?: ReactNode
  /** Stands below the estimate. */
  children?: ReactNode
}

/** Such as 999.99: more wouldn't fit between the buttons. */
const LONGEST = 6

export const limitLabels = {
  stop_loss: 'StartCopy.StartCopyOptionStopLoss.stoploss.button.title',
  take_profit: 'StartCopy.StartCopyOptionStopLoss.takeprofit.button.title',
} as const

const descriptions = {
  stop_loss: 'StartCopy.StartCopyOptionStopLoss.stoploss.desc',
  take_profit: 'StartCopy.StartCopyOptionStopLoss.takeprofit.desc',
} as const

/**
 * The switch and the percentage of a limit. A button may be pressed while the percentage is still being
 * typed: whoever uses it asks `isSettled` first, and sends only what the user has seen.
 */
export function LimitField({
  name,
  limit,
  onChange,
  balance,
  isWrong = false,
  disabled = false,
  warning,
  children,
}: Props) {
  const { colors } = useAppTheme()
  const { currency } = useCurrency()
  const { isOn, percentage } = limit
  const { min, max } = limitRanges[name]
  const label = getMessage(limitLabels[name]).trim()
  const estimate = getEstimatedValue(balance, percentage)

  const flip = () => onChange({ isOn: !isOn, percentage: isOn ? 0 : min })
  const setPercentage = (next: number) => {
    // A field that is switched off while it is typed in ends the typing after that.
    if (isOn) onChange({ isOn, percentage: next })
  }
  return (
    <View style={styles.field}>
      <Pressable
        role="checkbox"
        aria-checked={isOn}
        disabled={disabled}
        underlayColor={colors.Gray08}
        onPress={flip}
        style={[styles.switch, { borderColor: colors.Gray06 }]}
      >
        <ZelCheckBox isChecked={isOn} />
        <Text font="bodyMedium1">{label}</Text>
      </Pressable>
      <View style={styles.texts}>
        <Text color="Gray02">{getMessage(descriptions[name])}</Text>
        {warning}
      </View>
      <View style={styles.amount}>
        <Text font="bodyMedium2_Bold">
          {getMessage('StartCopy.StartCopyOption.percentage.title')}
        </Text>
        <ZelNumberControl
          isPercent
          num={percentage}
          onChange={setPercentage}
          min={min}
          max={max}
          inputMaxLength={LONGEST}
          disabled={disabled || !isOn}
          aria-label={`${label} %`}
          containerStyle={[styles.control, isWrong && { borderColor: colors.Red }]}
        />
        <Text color="Gray02">
          {getMessage('StartCopy.StartCopyOption.estimate.title')}
          {balance === undefined
            ? '-'
            : displayBalance(currency, name === 'stop_loss' ? -estimate : estimate)}
        </Text>
        {children}
      </View>
      <Text font="bodySmall" color="Gray02" style={styles.note}>
        {getMessage('StartCopy.StartCopyOptionStopLossTakeProfit.desc')}
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({
  field: { gap: spacing.spacing_20 },
  switch: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.spacing_10,
    padding: spacing.spacing_15,
    borderWidth: 1,
    borderRadius: rounded.radius_05,
  },
  texts: { gap: spacing.spacing_05 },
  amount: { alignItems: 'center', gap: spacing.spacing_10 },
  control: { width: 220 },
  note: { textAlign: 'center' },
})
