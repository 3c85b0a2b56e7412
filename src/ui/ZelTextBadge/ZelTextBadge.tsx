import { memo, type ReactNode } from 'react'
import { View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native'
import { rounded, spacing } from '@/core/theme/theme'
import { Text } from '../Text/Text'

type Props = {
  text?: string
  containerStyle?: StyleProp<ViewStyle>
  textStyle?: StyleProp<TextStyle>
  leftIcon?: ReactNode
  rightIcon?: ReactNode
}

/** A short text in a rounded box; its colours, and a row for its icons, come from the caller. */
export const ZelTextBadge = memo(function ZelTextBadge({
  text,
  containerStyle,
  textStyle,
  leftIcon,
  rightIcon,
}: Props) {
  return (
    <View style={[box, containerStyle]}>
      {leftIcon}
      <Text font="caption2" style={[{ fontWeight: '700' }, textStyle]}>
        {text}
      </Text>
      {rightIcon}
    </View>
  )
})

const box = {
  borderRadius: rounded.radius_10,
  paddingVertical: spacing.spacing_03,
  paddingHorizontal: spacing.spacing_05,
}
