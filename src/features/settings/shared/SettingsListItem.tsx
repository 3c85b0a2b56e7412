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
  SVG?: ReactNode
  title?: string
  value?: string
  onPress?: () => void
  containerStyle?: StyleProp<ViewStyle>
  textStyle?: StyleProp<TextStyle>
  hideChevron?: boolean
  /** A change of the value is being saved, and the row takes no presses. */
  isLoading?: boolean
  /** The row leads nowhere by itself. */
  disableTouch?: boolean
  /** A control of the row, beside what can be pressed and never in it. */
  children?: ReactNode
}

/** A row of a `SettingsCard`: what it is about, how it is set, and the way to change it. */
export function SettingsListItem({
  SVG,
  title,
  value,
  onPress,
  containerStyle,
  textStyle,
  hideChevron = false,
  isLoading = false,
  disableTouch = false,
  children,
}: Props) {
  const theme = useAppTheme()
  const styles = useThemeStyleSheetProvided(theme, createStyles)
  const help = useHelpPress(onPress)
  const isBusy = isLoading || help.isOpening
  const face = (
    <>
      {SVG}
      <Text
        numberOfLines={1}
        adjustsFontSizeToFit
        font="bodyMedium1"
        style={[styles.title, textStyle]}
      >
        {title}
      </Text>
      {value ? (
        <Text numberOfLines={1} adjustsFontSizeToFit style={styles.value}>
          {value}
        </Text>
      ) : (
        <View style={styles.noValue} />
      )}
      {isBusy ? (
        <Loading isLoading size={16} color={theme.colors.Gray02} style={styles.spinner} />
      ) : (
        !hideChevron && (
          <Icon name="caret-right" size={14} color={theme.colors.Gray03} style={styles.chevron} />
        )
      )}
    </>
  )
  return (
    <View style={[styles.row, containerStyle]}>
      {disableTouch ? (
        <View style={styles.face}>{face}</View>
      ) : (
        <Pressable
          focusInside
          underlayColor={theme.colors.Gray07}
          onPress={isBusy ? undefined : help.onPress}
          aria-busy={isBusy}
          style={styles.face}
        >
          {face}
        </Pressable>
      )}
      {children && <View style={styles.control}>{children}</View>}
    </View>
  )
}

const createStyles = ({ colors, typography }: AppTheme) =>
  StyleSheet.create({
    row: { flexDirection: 'row', alignItems: 'center', minHeight: 52 },
    face: {
      flex: 1,
      alignSelf: 'stretch',
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.spacing_10,
      paddingVertical: spacing.spacing_10,
      paddingHorizontal: spacing.spacing_20,
    },
    title: { flexShrink: 1 },
    value: {
      ...typography.bodyMedium2,
      flex: 1,
      minWidth: 45,
      textAlign: 'right',
      color: colors.Gray03,
    },
    noValue: { flexGrow: 1 },
    chevron: { flexShrink: 0 },
    // As wide as the chevron in its place.
    spinner: { margin: -1 },
    control: { paddingRight: spacing.spacing_20 },
  })
