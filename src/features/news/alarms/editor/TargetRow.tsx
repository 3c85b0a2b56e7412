import type { Ref } from 'react'
import { StyleSheet, View, type TextInput } from 'react-native'
import { IS_NARROW } from '@/core/config/constants'
import { useCurrency } from '@/core/display/currencies'
import { rounded, type AppTheme } from '@/core/theme/theme'
import { useAppTheme, useThemeStyleSheetProvided } from '@/core/theme/useAppTheme'
import { getMessage } from '@/i18n/getMessage'
import { Icon } from '@/ui/Icon/Icon'
import { Pressable } from '@/ui/platform/Pressable'
import { PriceInput } from '@/ui/PriceInput/PriceInput'

type Direction = 'decrease' | 'increase'

type Props = {
  ref: Ref<TextInput>
  autoFocus?: boolean
  isPairChosen: boolean
  /** What the field shows is on its way. */
  isFixed: boolean
  /** What the pair costs, in US dollars. */
  price?: number
  target: string
  onChange: (target: string) => void
  onStep: (direction: Direction) => void
}

/** More would be cut off at the end: a coin that costs next to nothing has them. */
const MANY_DIGITS = IS_NARROW ? 11 : 13

const STEP_AREA = { top: 30, bottom: 30, left: 10, right: 10 }

/** The target price between two buttons that lower and raise it. */
export function TargetRow({
  ref,
  autoFocus,
  isPairChosen,
  isFixed,
  price,
  target,
  onChange,
  onStep,
}: Props) {
  const theme = useAppTheme()
  const { colors } = theme
  const styles = useThemeStyleSheetProvided(theme, createStyles)
  const { currency } = useCurrency()
  const color = isPairChosen ? colors.Gray01 : colors.Gray04
  const name = getMessage('PriceAlarm.PriceAlarmEditor.targetPrice.title')

  const stepButton = (direction: Direction) => (
    <Pressable
      aria-label={getMessage(`Spoken.${direction}`, { name })}
      disabled={isFixed}
      hitSlop={STEP_AREA}
      activeOpacity={0.6}
      onPress={() => onStep(direction)}
      style={styles.step}
    >
      <Icon name={direction === 'decrease' ? 'minus' : 'plus'} size={16} color={color} />
    </Pressable>
  )
  return (
    <View style={[styles.row, !isPairChosen && styles.greyed]}>
      {stepButton('decrease')}
      <View style={styles.divider} />
      <PriceInput
        ref={ref}
        aria-label={name}
        autoFocus={autoFocus}
        editable={!isFixed}
        returnKeyType="done"
        placeholder="0"
        textAlign="center"
        currency={currency}
        near={price}
        price={target}
        onChangePrice={onChange}
        containerStyle={styles.field}
        inputContainerStyle={styles.plain}
        textInputStyle={[target.length > MANY_DIGITS ? styles.longText : styles.text, { color }]}
      />
      <View style={styles.divider} />
      {stepButton('increase')}
    </View>
  )
}

const createStyles = ({ colors, typography }: AppTheme) =>
  StyleSheet.create({
    row: {
      height: 50,
      flexDirection: 'row',
      alignItems: 'center',
      borderWidth: 1,
      borderColor: colors.Gray01,
      borderRadius: rounded.radius_05,
    },
    greyed: { borderColor: colors.Gray05, backgroundColor: colors.Gray08 },
    step: { width: 50, height: 48, alignItems: 'center', justifyContent: 'center' },
    divider: { width: 1, height: 24, backgroundColor: colors.Gray06 },
    field: { flex: 1 },
    plain: { borderWidth: 0, backgroundColor: 'transparent' },
    text: { ...typography.display3 },
    // As high as the usual one: Android selects all of a field whose size changes, and the next key would clear it.
    longText: { ...typography.bodySmall, lineHeight: typography.display3.lineHeight },
  })
