import { memo, type ReactNode } from 'react'
import {
  StyleSheet,
  type ColorValue,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native'
import type { ThemeColors } from '@/core/theme/colors'
import { rounded, spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { Loading } from '../Loading/Loading'
import { Pressable } from '../platform/Pressable'
import { useLabelLines } from '../shared/useLabelLines'
import { TagStyleText } from '../TagStyleText/TagStyleText'
import { Text } from '../Text/Text'

export type ButtonType = 'primary' | 'danger' | 'fill' | 'border' | 'clear' | 'blue' | 'brown'
export type ButtonHeightSize = 'small' | 'middle' | 'large'
export type ButtonWidthSize = 'content' | 'full'

type Props = {
  type: ButtonType
  heightSize?: ButtonHeightSize
  widthSize?: ButtonWidthSize
  text?: string
  /** With "tag" the markup in the text is drawn. */
  textType?: 'default' | 'tag'
  numberOfLines?: number
  leftIcon?: ReactNode
  rightIcon?: ReactNode
  /** Stands between the left icon and the label. */
  children?: ReactNode
  isLoading?: boolean
  loadingSize?: number
  disabled?: boolean
  /** The colour of an enabled button while pressed. */
  underlayStyle?: ColorValue
  onPress?: () => void
  containerStyle?: StyleProp<ViewStyle>
  textStyle?: StyleProp<TextStyle>
  'aria-label'?: string
}

const SIZES = {
  small: { height: 34, typography: 'bodySmall', spinner: 16 },
  middle: { height: 44, typography: 'bodyMedium2_Bold', spinner: 20 },
  large: { height: 50, typography: 'bodyMedium1', spinner: 20 },
} as const

const SIDE_PADDING = spacing.spacing_10

/** A finger needs about this height, whatever the button's own. */
const TOUCH_HEIGHT = 44

const WIDTHS: Record<ButtonWidthSize, ViewStyle> = {
  content: { alignSelf: 'center', minWidth: 80 },
  full: { flexGrow: 1, flexShrink: 1, flexBasis: 0 },
}

type ButtonLook = {
  body?: ViewStyle
  disabledBody?: ViewStyle
  label: string
  pressed: string
  spinner: string
}

function lookOf(type: ButtonType, colors: ThemeColors): ButtonLook {
  const filled = (fill: string, pressed: string) => ({
    body: { backgroundColor: fill },
    disabledBody: { backgroundColor: colors.Gray08 },
    label: colors.White,
    pressed,
    spinner: colors.White,
  })
  const plain = { label: colors.Gray01, pressed: colors.Gray07, spinner: colors.Primary }
  // The border comes out of the padding: full buttons of all types stay equally wide in a row.
  const border = (borderColor: string) => ({
    borderWidth: 1,
    borderColor,
    paddingHorizontal: SIDE_PADDING - 1,
  })
  switch (type) {
    case 'primary':
      return filled(colors.Primary, colors.Primary_Shade)
    case 'danger':
      return filled(colors.Red, colors.Red_Shade)
    case 'blue':
      return filled(colors.Blue, colors.Blue_Shade)
    case 'brown':
      return filled(colors.Brown, colors.Brown_Shade)
    case 'fill':
      return { ...filled(colors.Gray08, colors.Gray07), ...plain }
    case 'border':
      return { ...plain, body: border(colors.Gray05), disabledBody: border(colors.Gray07) }
    case 'clear':
      return { ...plain, pressed: colors.Gray08 }
  }
}

/**
 * The app's button. `disabled` and `isLoading` only change its look: a press still runs `onPress`, which
 * often explains why the action can't be had. Where it must not run, the screen gives none, and a screen
 * reader says that the button is disabled.
 */
export const ZelButton = memo(function ZelButton({
  type,
  heightSize = 'large',
  widthSize,
  text,
  textType = 'default',
  numberOfLines = 1,
  leftIcon,
  rightIcon,
  children,
  isLoading = false,
  loadingSize,
  disabled = false,
  underlayStyle,
  onPress,
  containerStyle,
  textStyle,
  'aria-label': label,
}: Props) {
  const { colors, typography } = useAppTheme()
  const size = SIZES[heightSize] ?? SIZES.large
  const look = lookOf(type, colors)
  const lines = useLabelLines(text, numberOfLines)
  // A full button keeps its height where the free space lies below it instead of beside it.
  const { height = size.height } = StyleSheet.flatten(containerStyle) ?? {}
  const reach = typeof height === 'number' ? Math.max(0, (TOUCH_HEIGHT - height) / 2) : 0
  // What still takes a press has to be read.
  const greyLabel = onPress ? colors.Gray03 : colors.Gray04
  const Label = textType === 'tag' ? TagStyleText : Text

  return (
    <Pressable
      focusInside
      disabled={disabled && !onPress}
      hitSlop={reach ? { top: reach, bottom: reach } : undefined}
      onPress={onPress}
      underlayColor={disabled ? undefined : (underlayStyle ?? look.pressed)}
      aria-label={label ?? (isLoading ? text : undefined)}
      aria-busy={isLoading}
      style={[
        styles.body,
        { height, minHeight: height, maxHeight: height },
        widthSize && WIDTHS[widthSize],
        disabled ? look.disabledBody : look.body,
        containerStyle,
      ]}
    >
      {leftIcon}
      {children}
      {isLoading ? (
        <Loading
          isLoading
          size={loadingSize ?? size.spinner}
          // White would not be seen on the grey of a disabled button.
          color={disabled ? colors.Primary : look.spinner}
        />
      ) : (
        text !== undefined && (
          <Label
            adjustsFontSizeToFit
            {...lines}
            style={[
              styles.label,
              typography[size.typography],
              { color: disabled ? greyLabel : look.label },
              textStyle,
            ]}
          >
            {text}
          </Label>
        )
      )}
      {rightIcon}
    </Pressable>
  )
})

const styles = StyleSheet.create({
  body: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.spacing_05,
    paddingHorizontal: SIDE_PADDING,
    borderRadius: rounded.radius_05,
  },
  label: { flexShrink: 1, textAlign: 'center' },
})
