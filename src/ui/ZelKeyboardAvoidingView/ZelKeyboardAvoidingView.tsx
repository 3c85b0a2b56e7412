import { getDefaultHeaderHeight } from '@react-navigation/elements'
import type { ReactNode } from 'react'
import { KeyboardAvoidingView, useWindowDimensions } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

/** Keeps the content of a screen with a form above the keyboard. */
export function ZelKeyboardAvoidingView({ children }: { children?: ReactNode }) {
  const { bottom } = useSafeAreaInsets()
  const headerHeight = getDefaultHeaderHeight(useWindowDimensions(), false, bottom)
  return (
    <KeyboardAvoidingView
      behavior="padding"
      keyboardVerticalOffset={headerHeight}
      style={{ flex: 1 }}
    >
      {children}
    </KeyboardAvoidingView>
  )
}
