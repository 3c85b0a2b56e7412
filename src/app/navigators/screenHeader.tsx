import type { NativeStackNavigationOptions } from '@react-navigation/native-stack'

/** The phone's own header. */
export const screenHeader: NativeStackNavigationOptions['header'] = undefined
