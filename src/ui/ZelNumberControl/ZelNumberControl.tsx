import { useState } from 'react'
import {
  AccessibilityInfo,
  StyleSheet,
  View,
  type BlurEvent,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native'
import { rounded, spacing, type AppTheme } from '@/core/theme/theme'
import { useThemeStyleSheet } from '@/core/theme/useAppTheme'
import { getMessage } from '@/i18n/getMessage'
import { Icon } from '../Icon/Icon'
import { isLeftByPress } from '../platform/isLeftByPress'
import { Pressable } from '../platform/Pressable'
import { bareNumber } from '../shared/bareNumber'
import { CaseTextInput, type TextInputCase } from '../ZelTextInput/CaseTextInput'
import { addExactly, keepWithin, plainText, readNumber, tidyText } from './numberText'

type Props = {
  num?: number
  onChange: (num: number) => void
  min?: number
  max?: number
  stepSize?: number
  /** The most characters that the field takes. */
  inputMaxLength?: number
  /** Has decimals, behind a point or a comma. Anything else is a whole amount. */
  isPercent?: boolean
  disabled?: boolean
  inputCase?: TextInputCase
  containerStyle?: StyleProp<ViewStyle>
  inputStyle?: StyleProp<TextStyle>
  'aria-label'?: string
}

/**
 * A number between a minus and a plus button. While it is typed `onChange` gets it as it stands, and
 * within the bounds once the field is left. A button that is pressed meanwhile finds it as it was typed.
 */
export function ZelNumberControl({
  num = 0,
  onChange,
  min,
  max,
  stepSize = 1,
  inputMaxLength,
  isPercent = false,
  disabled = false,
  inputCase,
  containerStyle,
  inputStyle,
  'aria-label': label = getMessage('Spoken.number'),
}: Props) {
  const styles = useThemeStyleSheet(createStyles)
  const color = disabled ? styles.disabledText.color : styles.text.color
  // "0." and "1.0" read as numbers that would be written otherwise: the field keeps them as typed.
  const [typed, setTyped] = useState<string>()
  const shown =
    typed !== undefined && readNumber(typed, isPercent, max) === num ? typed : plainText(num)

  const type = (entered: string) => {
    // The phone's own limit would cut what is pasted while its blanks and signs still count.
    const text = tidyText(shown, bareNumber(entered), {
      isPercent,
      max,
      maxLength: inputMaxLength,
    })
    const next = readNumber(text, isPercent, max)
    if (next === undefined) return
    setTyped(text)
    onChange(next)
  }
  const endTyping = (event: BlurEvent) => {
    setTyped(undefined)
    if (!isLeftByPress(event)) onChange(keepWithin(num, min, max))
  }
  const step = (by: number) => {
    const next = keepWithin(addExactly(num, by), min, max)
    setTyped(undefined)
    onChange(next)
    AccessibilityInfo.announceForAccessibility(plainText(next))
  }

  const stepButton = (name: 'minus' | 'plus', by: number) => (
    <Pressable
      aria-label={getMessage(name === 'minus' ? 'Spoken.decrease' : 'Spoken.increase', {
        name: label,
      })}
      disabled={disabled}
      focusInside
      activeOpacity={0.5}
      onPress={() => step(by)}
      style={styles.button}
    >
      <Icon name={name} color={color} />
    </Pressable>
  )

  return (
    <View style={[styles.box, disabled ? styles.disabled : styles.enabled, containerStyle]}>
      {stepButton('minus', -stepSize)}
      <View style={styles.divider} />
      <CaseTextInput
        inputCase={inputCase}
        aria-label={label}
        value={shown}
        placeholder={plainText(num)}
        placeholderTextColor={styles.disabledText.color}
        onChangeText={type}
        onBlur={endTyping}
        editable={!disabled}
        keyboardType={isPercent ? 'decimal-pad' : 'number-pad'}
        returnKeyType="done"
        cursorColor={color}
        style={[styles.text, { color }, inputStyle]}
      />
      <View style={styles.divider} />
      {stepButton('plus', stepSize)}
    </View>
  )
}

const createStyles = ({ colors, typography }: AppTheme) =>
  StyleSheet.create({
    box: {
      flexDirection: 'row',
      alignItems: 'center',
      height: 50,
      borderWidth: 1,
      borderRadius: rounded.radius_05,
    },
    enabled: {
      borderColor: colors.Gray01,
      backgroundColor: colors.Background,
      boxShadow: '0 2px 5px #0000001A',
    },
    disabled: { borderColor: colors.Gray06, backgroundColor: colors.Gray07 },
    button: {
      alignSelf: 'stretch',
      justifyContent: 'center',
      paddingHorizontal: spacing.spacing_20,
    },
    divider: { width: 1, height: 30, backgroundColor: colors.Gray07 },
    text: {
      ...typography.display3,
      flex: 1,
      minWidth: 0,
      alignSelf: 'stretch',
      padding: 0,
      textAlign: 'center',
      color: colors.Gray01,
      outlineWidth: 0,
    },
    disabledText: { color: colors.Gray04 },
  })
