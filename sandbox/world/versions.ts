import { part } from './world'

/** What the store and the service say of the app; a test may put other versions in their place. */
export const versions = part('versions', () => ({
  store: '1.0.0',
  android_minimum: '1.0.0',
  android_recent: '1.0.0',
}))
