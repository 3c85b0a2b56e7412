/*
 * Replaces the title inside the native header and leaves its buttons to the navigator.
 */
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack'
import { HeaderTitle } from './HeaderTitle'

/** The phone's own header. */
export const screenHeader: NativeStackNavigationOptions = {
  headerTitle: props => <HeaderTitle {...props} />,
}
