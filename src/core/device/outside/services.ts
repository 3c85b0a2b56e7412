import { inTurn } from '../inTurn'

const watching = process.env.EXPO_PUBLIC_MONITORING_CLIENT_TOKEN
  ? inTurn(() => import('./monitoring'))
  : undefined

type Monitoring = typeof import('./monitoring')

/** Monitoring and crash reports are one package, which has to be started before it hears anything else. */
const watchedBy = <Name extends 'monitoringAt' | 'crashReportsAt'>(name: Name) =>
  watching &&
  (<T>(call: (service: Monitoring[Name]) => T | Promise<T>) =>
    watching(monitoring => call(monitoring[name])))

/**
 * The services that watch and help, each only with its settings in the build. A setting that is read right
 * here lets the bundler leave its package out.
 */
export const outsideServices = {
  analytics: process.env.EXPO_PUBLIC_ANALYTICS_URL
    ? inTurn(async () => (await import('./analytics')).analyticsAt)
    : undefined,
  monitoring: watchedBy('monitoringAt'),
  crashReports: watchedBy('crashReportsAt'),
  messenger: process.env.EXPO_PUBLIC_MESSENGER_APP_ID
    ? inTurn(async () => {
        const { messenger } = await import('./messenger')
        return () => messenger
      })
    : undefined,
}
