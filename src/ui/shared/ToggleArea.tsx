import type { ReactNode } from 'react'
import { View, type StyleProp, type ViewStyle } from 'react-native'
import { Pressable } from '../platform/Pressable'

type Props = {
  role: 'checkbox' | 'radio' | 'switch'
  isOn: boolean
  'aria-label'?: string
  disabled?: boolean
  'aria-busy'?: boolean
  hitSlop?: number
  /** Without it the mark only shows its state: for a row that is the control as a whole. */
  onPress?: () => void
  onPressedChange: (isPressed: boolean) => void
  style?: StyleProp<ViewStyle>
  children: ReactNode
}

/** What is pressed around the mark of a check box, a switch or a radio button. */
export function ToggleArea({ isOn, onPress, onPressedChange, style, children, ...props }: Props) {
  if (!onPress) return <View style={style}>{children}</View>
  return (
    <Pressable
      {...props}
      aria-checked={isOn}
      onPress={onPress}
      onPressIn={() => onPressedChange(true)}
      onPressOut={() => onPressedChange(false)}
      style={style}
    >
      {children}
    </Pressable>
  )
}
