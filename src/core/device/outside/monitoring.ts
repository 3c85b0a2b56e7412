/*
 * Reports to Datadog what the app does and what goes wrong in it. `start` initialises the package,
 * and the other calls then tell of views, requests, actions, the user and errors. Views, requests,
 * actions and recorded errors carry the `time` their object was made with, not the moment the
 * package hears of them. The current view and the request count live outside these objects, so a
 * view started through one can be stopped through a later one.
 */
import {
  CoreConfiguration,
  DdLogs,
  DdRum,
  DdSdkReactNative,
  ErrorSource,
  RumActionType,
  TrackingConsent,
} from '@datadog/mobile-react-native'
import { maskSecrets } from '../maskSecrets'

type MonitoringSettings = {
  clientToken: string
  applicationId: string
  env: string
  site: string
  serviceName: string
  trackErrors: boolean
  nativeCrashReportEnabled: boolean
  sessionSamplingRate: number
  resourceTracingSamplingRate: number
}
type MonitoredRequest = {
  method: string
  url: string
  status?: number
  error?: string
  duration: number
}
export type MonitoringUser = { id?: string; name?: string; email?: string }

/** Also what the package collects by itself may hold an address with a code in it. */
const masked = <Value>(value: Value) => maskSecrets(value) as Value

const configurationOf = (settings: MonitoringSettings) =>
  new CoreConfiguration(settings.clientToken, settings.env, TrackingConsent.GRANTED, {
    site: settings.site,
    service: settings.serviceName,
    rumConfiguration: {
      applicationId: settings.applicationId,
      // By itself the package sends whole addresses, and names a press after the amounts and names on the
      // button: both are told by the app instead.
      trackResources: false,
      trackInteractions: false,
      trackErrors: settings.trackErrors,
      nativeCrashReportEnabled: settings.nativeCrashReportEnabled,
      sessionSampleRate: settings.sessionSamplingRate,
      resourceTraceSampleRate: settings.resourceTracingSamplingRate,
      // The spread stays first: placed last, it would put the raw message, stack trace and context
      // back over the masked ones.
      errorEventMapper: event => ({
        ...event,
        message: masked(event.message),
        stacktrace: masked(event.stacktrace),
        context: masked(event.context),
      }),
    },
    logsConfiguration: {},
  })

let view: string | undefined
let requests = 0

const setAttributes = (attributes: Record<string, unknown>) =>
  DdSdkReactNative.addAttributes(attributes)

export const monitoringAt = (time: number) => ({
  start: (settings: MonitoringSettings) => DdSdkReactNative.initialize(configurationOf(settings)),
  // The app names each screen itself.
  startTrackingViews() {},
  trackView(name: string) {
    view = name
    return DdRum.startView(name, name, {}, time)
  },
  async stopTrackingViews() {
    if (view) await DdRum.stopView(view, {}, time)
    view = undefined
  },
  // Told only once the request is over, so its start is reckoned back: with `time` 10000 and
  // `duration` 250 it runs from 9750 to 10000. The counted key keeps two requests to the same
  // address apart, and a request without a status is told with 0.
  async trackResource({ method, url, status = 0, error, duration }: MonitoredRequest) {
    const key = `request ${(requests += 1)}`
    await DdRum.startResource(key, method, url, {}, time - duration)
    await DdRum.stopResource(key, status, 'xhr', -1, error ? { error } : {}, time)
  },
  trackAction: (name: string) => DdRum.addAction(RumActionType.CUSTOM, name, {}, time),
  setUser: ({ id, name, email }: MonitoringUser) =>
    id ? DdSdkReactNative.setUserInfo({ id, name, email }) : DdSdkReactNative.clearUserInfo(),
  setAttributes,
  logError: (message: string, context?: Record<string, unknown>) => DdLogs.error(message, context),
})

/** Crashes reach the same account, under the same user. */
export const crashReportsAt = (time: number) => ({
  setEnabled(_on: boolean) {},
  // Only an empty id acts, by clearing the user. A given id changes nothing here, as `setUser`
  // above passes it on.
  setUserId: (id: string) => (id ? undefined : DdSdkReactNative.clearUserInfo()),
  setAttributes,
  // Anything can be thrown, even null: `Object(null)` is an empty object, so the stack becomes
  // empty text instead of raising a second error.
  record: (error: unknown) =>
    DdRum.addError(
      String(maskSecrets(error)),
      ErrorSource.SOURCE,
      masked(String(Object(error).stack ?? '')),
      {},
      time,
    ),
})
