import { requireOptionalNativeModule } from 'expo'
import { Linking } from 'react-native'
import type { Unsubscribe } from './emitter'

/** The app's own native module for what the system started the app with. */
type OpeningIntent = { forget: () => void }

export const links = {
  /** The address that started the app, handed out once. */
  async initial(): Promise<string | null> {
    const address = await Linking.getInitialURL()
    // It would be found again when the app is drawn anew, as after an update over the air.
    if (address) requireOptionalNativeModule<OpeningIntent>('OpeningIntent')?.forget()
    return address
  },
  /** Addresses that reach the running app. */
  listen(fn: (url: string) => void): Unsubscribe {
    const subscription = Linking.addEventListener('url', ({ url }) => fn(url))
    return () => subscription.remove()
  },
  /** Opens an address outside the app; raises when nothing on the device takes it. */
  open: async (url: string): Promise<void> => void (await Linking.openURL(url)),
}
