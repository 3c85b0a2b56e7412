import { trace } from './trace'

type MonitoringSettings = Record<string, unknown> & { filterAddress: (url: string) => string }
type MonitoredRequest = {
  method: string
  url: string
  status?: number
  error?: string
  duration: number
}
export type MonitoringUser = { id?: string; name?: string; email?: string }

// No monitoring account belongs to this build yet: what would be sent can be read in the trace.
export const monitoring = {
  start: (settings: MonitoringSettings) => trace.add('monitoring', 'start', settings),
  startTrackingViews: () => trace.add('monitoring', 'startTrackingViews'),
  trackView: (name: string) => trace.add('monitoring', 'trackView', name),
  trackResource: (request: MonitoredRequest) => trace.add('monitoring', 'trackResource', request),
  stopTrackingViews: () => trace.add('monitoring', 'stopTrackingViews'),
  setUser: (user: MonitoringUser) => trace.add('monitoring', 'setUser', user),
  setAttributes: (attributes: Record<string, unknown>) =>
    trace.add('monitoring', 'setAttributes', attributes),
  logError: (message: string, context?: Record<string, unknown>) =>
    trace.add('monitoring', 'logError', message, context),
}
