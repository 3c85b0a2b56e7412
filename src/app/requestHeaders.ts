import { CACHE_KEY_DEVICE_RANDOM_ID } from '@/core/config/constants'
import { deviceInfo } from '@/core/device/deviceInfo'
import { shortId } from '@/core/device/randomId'
import { httpClient } from '@/core/http/client'
import { currentToken } from '@/core/session/currentUser'
import { kvGetString, kvSetString } from '@/core/storage/store'
import { currentLanguageCode } from '@/i18n/currentLanguage'

/** What every request tells the service of the app, the device and the user. */
export function setRequestHeaders() {
  // Balances and e-mail addresses aren't for any cache on the way, least of all for the next account.
  httpClient.setHeader('cache-control', 'no-store')
  httpClient.setHeader('source', 'android')
  httpClient.setHeader('mobile-os', 'android')
  httpClient.setHeader('app-version', deviceInfo.versionName)
  httpClient.setHeader('unique-id', deviceId())
  httpClient.setHeader('access-token', currentToken)
  httpClient.setHeader('language', currentLanguageCode)
  httpClient.setHeader('display-language', currentLanguageCode)
}

/** Made once for an installation; the service knows the device by it. */
function deviceId() {
  const stored = kvGetString(CACHE_KEY_DEVICE_RANDOM_ID)
  if (stored) return stored
  const made = shortId()
  kvSetString(CACHE_KEY_DEVICE_RANDOM_ID, made)
  return made
}
