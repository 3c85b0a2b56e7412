import type { ReactNode } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { Pressable, type PressableProps } from '../platform/Pressable'

type Props = Omit<PressableProps, 'style'> & {
  children?: ReactNode
  containerStyle?: StyleProp<ViewStyle>
}

/** A plain area that dims while pressed. */
export const ZelTouchOpacityButton = ({ containerStyle, activeOpacity = 0.5, ...props }: Props) => (
  <Pressable {...props} activeOpacity={activeOpacity} style={containerStyle} />
)
