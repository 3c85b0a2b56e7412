import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useEffect, useRef } from 'react'
import { analytics } from '@/core/device/analytics'
import { maskProperties } from '@/core/device/maskSecrets'
import { monitoring } from '@/core/device/monitoring'

type EventProperties = Record<string, unknown>

/** Every event leaves here, without the secrets that its properties may hold. */
export const sendLog = (name: string, properties?: EventProperties) =>
  analytics.track(name, maskProperties(properties))

const sender = (prefix: string) => (name: string, properties?: EventProperties) =>
  sendLog(`${prefix} ${name}`, properties)

const sendAction = sender('(action)')
/** What the user did: the monitoring, which would name presses after what stands on the buttons, learns it here. */
export function sendEvent(name: string, properties?: EventProperties) {
  sendAction(name, properties)
  monitoring.trackAction(name)
}

export const sendEventProcess = sender('(process)')
export const sendTestEvent = sender('(test)')
export const sendAlertOpenLog = sender('[ALERT]')
export const sendToastOpenLog = sender('[TOAST]')
export const sendModalOpenLog = (name: string) => analytics.track(`[MODAL] ${name}`)

export const notificationEvent = (where: string, what: string, properties?: EventProperties) =>
  sendLog(`(notification) ${where}__${what}`, properties)

/** An error also goes to the monitoring's log, there under its plain name. */
export function sendEventError(name: string, properties?: EventProperties) {
  sendLog(`(error) ${name}`, properties)
  monitoring.logError(name, maskProperties(properties))
}

/** Logs the screen each time it comes into view. */
export function useLogEnterPage(pageName: string, properties?: EventProperties) {
  const latest = useRef(properties)
  useEffect(() => {
    latest.current = properties
  })
  useFocusEffect(useCallback(() => sendLog(`[SCREEN] ${pageName}`, latest.current), [pageName]))
}

/** Logs a page inside a sheet once, when it is first shown. */
export function useLogEnterPageInModal(pageName: string, parentPageName: string) {
  const isLogged = useRef(false)
  useEffect(() => {
    if (isLogged.current) return
    isLogged.current = true
    analytics.track(`[MODAL_SCREEN] ${pageName} in ${parentPageName}`)
  }, [pageName, parentPageName])
}
