import { ANDROID_APP_ID } from '@/core/config/constants'
import { maskSecrets } from '@/core/device/maskSecrets'
import { monitoring } from '@/core/device/monitoring'
import { httpClient, type HttpOutcome } from '@/core/http/client'
import { recordedAddress } from '@/core/http/networkLog'
import { navigationRef } from '@/core/navigation/navigation'

// One function, which the client takes once, although Android may draw the whole app anew.
const trackRequest = ({ request, response, error, startedAt }: HttpOutcome) =>
  monitoring.trackResource({
    method: request.method,
    url: recordedAddress(request.url),
    status: response?.status,
    error: error && String(maskSecrets(error.message)),
    duration: Date.now() - startedAt,
  })

/** Starts watching how the app does for its users. Nothing is told before. */
export function configureDataDog() {
  monitoring.start({
    clientToken: process.env.EXPO_PUBLIC_MONITORING_CLIENT_TOKEN ?? '',
    applicationId: process.env.EXPO_PUBLIC_MONITORING_APPLICATION_ID ?? '',
    env: 'qor-app-prod',
    site: 'AP1',
    serviceName: ANDROID_APP_ID,
    trackErrors: true,
    nativeCrashReportEnabled: true,
    sessionSamplingRate: 100,
    resourceTracingSamplingRate: 80,
  })
  httpClient.intercept(trackRequest)
}

let screenInView: string | undefined

/** Tells of the screen in view, when it is another one than before. */
export function trackView() {
  const name = navigationRef.getCurrentRoute()?.name
  if (!name || name === screenInView) return
  screenInView = name
  monitoring.trackView(name)
}

/** The screens are gone. Android may draw them anew while the app runs, which begins with a view again. */
export function stopViews() {
  screenInView = undefined
  monitoring.stopTrackingViews()
}
