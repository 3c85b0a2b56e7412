import { View } from 'react-native'
import { useKeyboardHeight } from '../platform/useKeyboardHeight'
import type { ZelKeyboardAvoidingView as Native } from './ZelKeyboardAvoidingView'

/** A browser lays its keyboard over the page. */
export const ZelKeyboardAvoidingView: typeof Native = ({ children }) => (
  <View style={{ flex: 1, paddingBottom: useKeyboardHeight() }}>{children}</View>
)
