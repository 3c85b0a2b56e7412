/*
 * Draws one settings row: the title on the left, the value on the right, and a chevron or spinner
 * at the end. The same content goes into a plain `View` or into a `Pressable`, depending on
 * `disableTouch`. The caller's press passes through `useHelpPress`, whose `isOpening` makes the
 * row busy just as `isLoading` does.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native'
import { spacing, type AppTheme } from '@/core/theme/theme'
import { useAppTheme, useThemeStyleSheetProvided } from '@/core/theme/useAppTheme'
import { Icon } from '@/ui/Icon/Icon'
import { Loading } from '@/ui/Loading/Loading'
import { Pressable } from '@/ui/platform/Pressable'
import { useHelpPress } from '@/ui/shared/useHelpPress'
import { Text } from '@/ui/Text/Text'

type Props = {
  title: string
  /** Stands right after the title. */
  children?: ReactNode
  value?: string
  /** Stands under the value. */
  subValue?: string
  rightIcon?: ReactNode
  onPress?: () => void
  containerStyle?: StyleProp<ViewStyle>
  textStyle?: StyleProp<TextStyle>
  /**
   * Hides the chevron only: a busy row still shows its spinner.
   */
  hideChevron?: boolean
  /** A change of the value is being saved, and the row takes no presses. */
  isLoading?: boolean
  /** The row only shows something. */
  disableTouch?: boolean
}

/** A row of the user's settings: what it is about, how it is set, and the way to change it. */
export function AccountListItem({
  title,
  children,
  value,
  subValue,
  rightIcon,
  onPress,
  containerStyle,
  textStyle,
  hideChevron = false,
  isLoading = false,
  disableTouch = false,
}: Props) {
  const theme = useAppTheme()
  const styles = useThemeStyleSheetProvided(theme, createStyles)
  // The hooks stand above the early return for `disableTouch`, since React needs them to run in
  // the same order at each render.
  const help = useHelpPress(onPress)
  const isBusy = isLoading || help.isOpening
  // The conditions for the texts end in null rather than use `&&`, as an empty string would
  // otherwise be left bare inside a `View`, where React Native wants text in a `Text`.
  const content = (
    <>
      <View style={styles.title}>
        <Text numberOfLines={1} font="bodyMedium1" style={[styles.titleText, textStyle]}>
          {title}
        </Text>
        {children}
      </View>
      <View style={styles.right}>
        {value ? (
          <Text numberOfLines={1} style={styles.value}>
            {value}
          </Text>
        ) : null}
        {subValue ? (
          <Text numberOfLines={1} style={styles.subValue}>
            {subValue}
          </Text>
        ) : null}
        {rightIcon}
      </View>
      {isBusy ? (
        <Loading isLoading size={16} color={theme.colors.Gray02} style={styles.spinner} />
      ) : (
        !hideChevron && <Icon name="caret-right" size={12} color={theme.colors.Gray03} />
      )}
    </>
  )
  if (disableTouch) return <View style={[styles.row, containerStyle]}>{content}</View>
  // While busy the row stays a `Pressable` but has no handler, so a second press can't start
  // another change, and `aria-busy` tells assistive technology why.
  return (
    <Pressable
      activeOpacity={0.6}
      onPress={isBusy ? undefined : help.onPress}
      aria-busy={isBusy}
      style={[styles.row, containerStyle]}
    >
      {content}
    </Pressable>
  )
}

/**
 * The title side takes at most 65% and the value side fills the rest. `titleText` shrinks, so a
 * long title is cut before it pushes out the children. The spinner of 16 with a margin of -2 on
 * both sides takes up 12, the chevron's size, so nothing shifts when saving starts.
 */
const createStyles = ({ colors, typography }: AppTheme) =>
  StyleSheet.create({
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.spacing_10,
      minHeight: 46,
      paddingVertical: spacing.spacing_05,
    },
    title: { flexDirection: 'row', alignItems: 'center', gap: spacing.spacing_05, maxWidth: '65%' },
    titleText: { flexShrink: 1 },
    right: { flex: 1, alignItems: 'flex-end' },
    value: {
      ...typography.bodyMedium2,
      alignSelf: 'stretch',
      textAlign: 'right',
      color: colors.Gray02,
    },
    // As wide as the chevron in its place.
    spinner: { margin: -2 },
    subValue: {
      ...typography.caption1,
      alignSelf: 'stretch',
      textAlign: 'right',
      color: colors.Gray02,
    },
  })
