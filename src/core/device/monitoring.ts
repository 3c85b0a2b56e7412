import { outsideServices } from './outside/services'
import { reporter } from './reporter'

export type { MonitoringUser } from './outside/monitoring'

const report = reporter('monitoring', outsideServices.monitoring)

export const monitoring = {
  start: report('start'),
  startTrackingViews: report('startTrackingViews'),
  trackView: report('trackView'),
  stopTrackingViews: report('stopTrackingViews'),
  trackResource: report('trackResource'),
  /** What the user did, by its name alone. The trace has it as an event already. */
  trackAction: outsideServices.monitoring ? report('trackAction') : () => {},
  setUser: report('setUser'),
  setAttributes: report('setAttributes'),
  logError: report('logError'),
}
