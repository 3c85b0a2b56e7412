/*
 * Names the crash reporting calls, passed on through one reporter bound to the crash report
 * service.
 */
import { outsideServices } from './outside/services'
import { reporter } from './reporter'

const report = reporter('crashReports', outsideServices.crashReports)

export const crashReports = {
  setEnabled: report('setEnabled'),
  setUserId: report('setUserId'),
  setAttributes: report('setAttributes'),
  record: report('record'),
}
