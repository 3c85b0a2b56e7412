import type { ReactNode } from 'react'
import { View } from 'react-native'
import { useKeyboardHeight } from '../platform/useKeyboardHeight'

/** Keeps the content of a screen with a form above the keyboard, which lies over the screen. */
export const ZelKeyboardAvoidingView = ({ children }: { children?: ReactNode }) => (
  <View style={{ flex: 1, paddingBottom: useKeyboardHeight() }}>{children}</View>
)
