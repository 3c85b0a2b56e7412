import { BackHandler } from 'react-native'
import type { Unsubscribe } from './emitter'

export const backButton = {
  /** The newest listener is asked first; the first that answers true ends it. */
  listen(fn: () => boolean): Unsubscribe {
    // Android knows a listener by its function: its own one for each call lets one function listen twice.
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => fn())
    return () => subscription.remove()
  },
}
