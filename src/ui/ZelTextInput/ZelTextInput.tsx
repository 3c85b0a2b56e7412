import { useState, type ReactNode, type Ref } from 'react'
import {
  StyleSheet,
  View,
  type StyleProp,
  type TextInput,
  type TextInputProps,
  type TextStyle,
  type ViewStyle,
} from 'react-native'
import type { ThemeColors } from '@/core/theme/colors'
import { rounded, spacing, type AppTheme } from '@/core/theme/theme'
import { useAppTheme, useThemeStyleSheetProvided } from '@/core/theme/useAppTheme'
import { LiveArea } from '../platform/LiveArea'
import { useCountdown } from '../shared/useCountdown'
import { Text } from '../Text/Text'
import { CaseTextInput, useTextInputCase, type TextInputCase } from './CaseTextInput'
import { TrailingElement, type TextInputMode } from './TrailingElement'

export type { TextInputCase, TextInputMode }

type FieldProps = Pick<
  TextInputProps,
  | 'aria-label'
  | 'autoCapitalize'
  | 'autoComplete'
  | 'autoCorrect'
  | 'autoFocus'
  | 'dataDetectorTypes'
  | 'defaultValue'
  | 'keyboardType'
  | 'maxLength'
  | 'onChangeText'
  | 'onSelectionChange'
  | 'onSubmitEditing'
  | 'placeholder'
  | 'returnKeyType'
  | 'scrollEnabled'
  | 'selection'
  | 'selectTextOnFocus'
  | 'textAlign'
  | 'textAlignVertical'
  | 'value'
>

type Props = FieldProps & {
  ref?: Ref<TextInput>
  inputCase?: TextInputCase
  /** What the field is for. The screen judges the entry and says so here. */
  mode?: TextInputMode
  placeholderTextColor?: TextInputProps['placeholderTextColor']
  editable?: boolean
  multiline?: boolean
  /** Stands before the text. */
  icon?: ReactNode
  /** Stands below the field in the "error" mode. */
  errorText?: string
  /** Hides the entry, in every mode. */
  isSecure?: boolean
  /**
   * The eye was pressed: the screen turns `isSecure` over. It is there in the "secure" mode, and in the
   * "error" mode of a field that has this, since what is wrong has to be looked at.
   */
  onSecure?: () => void
  /** Whether the entry of the "check" mode is right. */
  isChecked?: boolean
  onCopy?: () => void
  /** Seconds that the "time" mode counts down from. */
  time?: number
  containerStyle?: StyleProp<ViewStyle>
  inputContainerStyle?: StyleProp<ViewStyle>
  textInputStyle?: StyleProp<TextStyle>
}

const DEFAULT_TIME = 180

function borderColorOf(colors: ThemeColors, isWrong: boolean, isFocused: boolean) {
  if (isWrong) return colors.Red
  return isFocused ? colors.Gray01 : colors.Gray05
}

/** The app's text field. A screen reader names it by its placeholder; without one, give it an `aria-label`. */
export function ZelTextInput({
  ref,
  inputCase: givenCase,
  mode = 'default',
  placeholder,
  placeholderTextColor,
  editable = true,
  multiline,
  autoCorrect,
  icon,
  errorText,
  isSecure,
  onSecure,
  isChecked,
  onCopy,
  time = DEFAULT_TIME,
  containerStyle,
  inputContainerStyle,
  textInputStyle,
  textAlign,
  ...field
}: Props) {
  const theme = useAppTheme()
  const { colors } = theme
  const styles = useThemeStyleSheetProvided(theme, createStyles)
  const inputCase = useTextInputCase(givenCase)
  const [isFocused, setIsFocused] = useState(false)
  const count = useCountdown(time, mode === 'time')

  const isWrong = mode === 'error' || (mode === 'check' && !isChecked)
  const isPlain = editable || mode === 'select'
  const hintColor =
    inputCase === 'default' ? (placeholderTextColor ?? colors.Gray04) : colors.Gray03
  // Only the browser has a word for it; on Android the badge says it.
  const state = { 'aria-invalid': isWrong } as object

  return (
    <View style={containerStyle}>
      <View
        style={[
          styles.row,
          {
            borderColor: borderColorOf(colors, isWrong, isFocused),
            backgroundColor: isPlain ? colors.Background : colors.Gray08,
            // Android gives a press on a text field to nothing around it, where the choice opens.
            pointerEvents: mode === 'select' && !editable ? 'none' : undefined,
          },
          inputContainerStyle,
        ]}
      >
        {icon && <View style={styles.icon}>{icon}</View>}
        <CaseTextInput
          {...field}
          {...state}
          ref={ref}
          inputCase={inputCase}
          placeholder={placeholder}
          placeholderTextColor={hintColor}
          editable={editable}
          multiline={multiline}
          secureTextEntry={isSecure}
          // A keyboard must not learn a secret that is shown for a moment.
          autoCorrect={onSecure ? false : autoCorrect}
          cursorColor={colors.Gray01}
          onFocus={() => setIsFocused(true)}
          onBlur={() => setIsFocused(false)}
          style={[styles.text, { textAlign }, textInputStyle]}
        />
        <TrailingElement
          mode={mode}
          isSecure={isSecure}
          onSecure={onSecure}
          isChecked={isChecked}
          onCopy={onCopy}
          multiline={multiline}
          count={count}
        />
      </View>
      <LiveArea>
        {mode === 'error' && errorText ? (
          <Text color="Red_Shade" style={styles.error}>
            {errorText}
          </Text>
        ) : null}
      </LiveArea>
    </View>
  )
}

const createStyles = ({ colors, typography }: AppTheme) =>
  StyleSheet.create({
    row: {
      flexDirection: 'row',
      gap: spacing.spacing_10,
      paddingHorizontal: spacing.spacing_15,
      borderWidth: 1,
      borderRadius: rounded.radius_05,
    },
    icon: { justifyContent: 'center' },
    text: {
      ...typography.bodyMedium1,
      flex: 1,
      minWidth: 0,
      paddingVertical: spacing.spacing_10,
      paddingHorizontal: 0,
      lineHeight: 19,
      color: colors.Gray01,
      // The border of the box shows the focus.
      outlineWidth: 0,
    },
    error: { marginTop: spacing.spacing_05 },
  })
