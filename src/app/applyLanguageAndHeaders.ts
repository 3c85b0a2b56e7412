import { deviceInfo } from '@/core/device/deviceInfo'
import { httpClient } from '@/core/http/client'
import { currentLanguageCode } from '@/i18n/currentLanguage'
import { reloadGlobalLanguage } from '@/i18n/language'

/** The first screen's texts and the first requests need these, so they are there before any child is drawn. */
export function applyLanguageAndHeaders() {
  reloadGlobalLanguage(currentLanguageCode())
  httpClient.setHeader('source', 'android')
  httpClient.setHeader('mobile-os', 'android')
  httpClient.setHeader('app-version', deviceInfo.versionName)
}
