import type { ReactNode, Ref } from 'react'
import {
  Pressable as NativePressable,
  type ColorValue,
  type Insets,
  type PressableProps as NativeProps,
  type StyleProp,
  type View,
  type ViewStyle,
} from 'react-native'
import { keyProps } from './keyProps'
import { spokenProps } from './spokenProps'
import { TouchArea } from './TouchArea'

export type PressableProps = Omit<NativeProps, 'children' | 'hitSlop' | 'style'> & {
  ref?: Ref<View>
  children?: ReactNode
  style?: StyleProp<ViewStyle>
  /** By how much the touch area reaches beyond the sides. */
  hitSlop?: number | Insets
  /** The background while pressed. */
  underlayColor?: ColorValue
  /** The opacity while pressed. */
  activeOpacity?: number
  /** Draws the keyboard's focus inside the edges: for rows and whatever else a parent clips. */
  focusInside?: boolean
  /** For a button that stays on, as a like does. */
  'aria-pressed'?: boolean
}

/**
 * Everything that can be pressed. It is a button unless it has another `role`; without a text in it,
 * it needs an `aria-label`. A button must hold no further pressable: lay that one over it.
 */
export function Pressable({
  children,
  style,
  hitSlop,
  underlayColor,
  activeOpacity = 1,
  focusInside = false,
  role = 'button',
  ...props
}: PressableProps) {
  return (
    <NativePressable
      {...props}
      {...spokenProps({ ...props, role })}
      {...keyProps(role, focusInside, props.onPress)}
      hitSlop={hitSlop}
      style={({ pressed }) => [
        pressed && { opacity: activeOpacity },
        style,
        pressed && underlayColor !== undefined && { backgroundColor: underlayColor },
      ]}
    >
      {hitSlop ? <TouchArea by={hitSlop} /> : null}
      {children}
    </NativePressable>
  )
}
