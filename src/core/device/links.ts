import { Linking } from 'react-native'
import type { Unsubscribe } from './emitter'

export const links = {
  /** The address that started the app. */
  initial: (): Promise<string | null> => Linking.getInitialURL(),
  /** Addresses that reach the running app. */
  listen(fn: (url: string) => void): Unsubscribe {
    const subscription = Linking.addEventListener('url', ({ url }) => fn(url))
    return () => subscription.remove()
  },
  /** Opens an address outside the app; raises when nothing on the device takes it. */
  open: async (url: string): Promise<void> => void (await Linking.openURL(url)),
}
