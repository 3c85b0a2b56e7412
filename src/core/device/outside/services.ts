import { inTurn } from '../inTurn'

/**
 * The services that watch and help, each only with its settings in the build. A setting that is read right
 * here lets the bundler leave its package out.
 */
export const outsideServices = {
  analytics: process.env.EXPO_PUBLIC_ANALYTICS_URL
    ? inTurn(async () => (await import('./analytics')).analyticsAt)
    : undefined,
  monitoring: process.env.EXPO_PUBLIC_MONITORING_CLIENT_TOKEN
    ? inTurn(async () => (await import('./monitoring')).monitoringAt)
    : undefined,
  crashReports: process.env.EXPO_PUBLIC_MONITORING_CLIENT_TOKEN
    ? inTurn(async () => (await import('./monitoring')).crashReportsAt)
    : undefined,
  messenger: process.env.EXPO_PUBLIC_MESSENGER_APP_ID
    ? inTurn(async () => {
        const { messenger } = await import('./messenger')
        return () => messenger
      })
    : undefined,
}
