import { ANDROID_APP_ID, PLAY_STORE_LINK } from '@/core/config/constants'
import { environment } from '@/core/config/environment'
import { SECOND } from '@/core/config/time'
import { deviceInfo } from '@/core/device/deviceInfo'
import { links } from '@/core/device/links'
import { Alert } from '@/core/feedback/Alert'
import { fetchWithoutCookies } from '@/core/http/fetchWithoutCookies'
import { getMessage } from '@/i18n/getMessage'
import { compareVersions } from './versions'

const TIME_OUT = 10 * SECOND

/**
 * The version on offer in the store; nothing when the page can't be read or doesn't tell. The page is
 * fetched past the service's client, whose headers are nobody else's business.
 */
export async function fetchStoreVersionAndroid() {
  try {
    const page = `${environment.storePageUrl}?id=${ANDROID_APP_ID}&hl=en`
    const response = await fetchWithoutCookies(page, { signal: AbortSignal.timeout(TIME_OUT) })
    // Whatever other number stands behind that word would keep everybody from copying.
    const version = /Version\D+(\d+\.\d+\.\d+)(?![.\d])/
    return response.ok ? version.exec(await response.text())?.[1] : undefined
  } catch {
    return undefined
  }
}

export const moveToStore = () => void links.open(PLAY_STORE_LINK).catch(() => {})

/** Asks for an update before a copy starts, when the store has a newer version. Tells whether it did. */
export async function showUpdateAlertForCopyBot() {
  const storeVersion = await fetchStoreVersionAndroid()
  if (!storeVersion || !compareVersions(deviceInfo.versionName, storeVersion)) return false
  Alert.show({
    pageName: 'update_alert_copy_trading',
    type: 'optional',
    title: getMessage('Settings.AppManagement.button.title'),
    message: getMessage('Settings.AppManagement.update.copyTrading.title'),
    optionalButton: {
      confirmText: getMessage('Settings.AppManagement.campaign.update.alert.confirm.title'),
      onPress: moveToStore,
    },
  })
  return true
}
