import { useEffect } from 'react'
import { showToast } from '@/core/feedback/showToast'
import { useStoredBoolean, useStoredString } from '@/core/storage/bindings'
import { httpClient, type HttpOutcome } from './client'
import * as keys from './developerSettings'

/** The developer settings with their setters. */
export function useDeveloper() {
  const [enableDeveloperMode, setEnableDeveloperMode] = useStoredBoolean(
    keys.KEY_ENABLE_DEVELOPER_MODE,
  )
  const [enableNetworkLog, setEnableNetworkLog] = useStoredBoolean(keys.KEY_ENABLE_NETWORK_LOG)
  const [enableNetworkErrorWarning, setEnableNetworkErrorWarning] = useStoredBoolean(
    keys.KEY_ENABLE_NETWORK_ERROR_WARNING,
  )
  const [apiEndPointType, setApiEndPointType] = useStoredString(keys.KEY_API_ENDPOINT_TYPE)
  const [localEndPointIP, setLocalEndPointIP] = useStoredString(keys.KEY_LOCAL_IP)
  const [localEndPointPort, setLocalEndPointPort] = useStoredString(keys.KEY_LOCAL_PORT)

  useEffect(() => {
    if (!apiEndPointType) setApiEndPointType('production')
  }, [apiEndPointType, setApiEndPointType])

  return {
    enableDeveloperMode,
    setEnableDeveloperMode,
    enableNetworkLog,
    setEnableNetworkLog,
    enableNetworkErrorWarning,
    setEnableNetworkErrorWarning,
    apiEndPointType,
    setApiEndPointType,
    localEndPointIP,
    setLocalEndPointIP,
    localEndPointPort,
    setLocalEndPointPort,
  }
}

function warnOfFailure({ response, error }: HttpOutcome) {
  if (response?.ok) return
  const text = error ? String(error) : `HTTP status ${response?.status}`
  showToast({ type: 'default', iconType: 'error', text: text || 'An unexpected error occured' })
}

let removeWarnings: (() => void) | undefined

/** Shows a toast for every failed request while both switches are on. */
export function handleNetworkErrorInterceptor(developerMode: boolean, warnings: boolean) {
  if (developerMode && warnings) {
    removeWarnings ??= httpClient.intercept(warnOfFailure)
  } else {
    removeWarnings?.()
    removeWarnings = undefined
  }
}
