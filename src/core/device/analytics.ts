/*
 * Names the analytics calls, all made through one shared reporter.
 */
import { outsideServices } from './outside/services'
import { reporter } from './reporter'

const report = reporter('analytics', outsideServices.analytics)

const track = report('track')

export const analytics = {
  // Without properties the call gets one argument, not a second that is undefined.
  track: (name: string, properties?: Record<string, unknown>) =>
    properties ? track(name, properties) : track(name),
  setUserId: report('setUserId'),
  identify: report('identify'),
  clear: report('clear'),
}
