/*
 * Stacks an optional icon, a text and an optional button in the middle of the room it gets. An
 * icon given by name is drawn here at a fixed size in a theme colour, while an element is placed
 * as it comes. The caller's styles follow the built-in ones and so win over them.
 */
import { memo, type ReactElement, type ReactNode } from 'react'
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native'
import { spacing, type AppTheme } from '@/core/theme/theme'
import { useAppTheme, useThemeStyleSheet } from '@/core/theme/useAppTheme'
import { Icon, type IconName } from '../Icon/Icon'
import { Text } from '../Text/Text'

type Props = {
  text?: string
  /** The name of an icon, or a drawing of its own. */
  icon?: IconName | ReactElement
  textStyle?: StyleProp<TextStyle>
  containerStyle?: StyleProp<ViewStyle>
  /** A way to change that. */
  button?: ReactNode
}

/** What a list shows when there is nothing in it. */
export const EmptyView = memo(function EmptyView({
  text,
  icon,
  textStyle,
  containerStyle,
  button,
}: Props) {
  const styles = useThemeStyleSheet(createStyles)
  const { colors } = useAppTheme()
  return (
    <View style={[styles.container, containerStyle]}>
      {typeof icon === 'string' ? <Icon name={icon} size={40} color={colors.Gray03} /> : icon}
      <Text weight="light" style={[styles.text, textStyle]}>
        {text}
      </Text>
      {button}
    </View>
  )
})

/**
 * flexGrow lets the view fill a taller parent that is a flex column, so its content is centred
 * there; minHeight keeps 180 where the parent offers no spare height.
 */
const createStyles = ({ colors, typography }: AppTheme) =>
  StyleSheet.create({
    container: {
      flexGrow: 1,
      minHeight: 180,
      alignItems: 'center',
      justifyContent: 'center',
      gap: spacing.spacing_30,
      paddingVertical: spacing.spacing_50,
      paddingHorizontal: spacing.spacing_20,
    },
    text: { ...typography.bodyMedium2, color: colors.Gray02, textAlign: 'center' },
  })
