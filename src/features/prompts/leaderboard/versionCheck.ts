import { KEY_MINIMUM_VERSION, KEY_RECENT_VERSION } from '@/core/config/constants'
import { deviceInfo } from '@/core/device/deviceInfo'
import { kvGetString } from '@/core/storage/store'
import { compareVersions } from '@/core/versions/versions'
import { createSheet } from '@/ui/shared/bottomSheets'

function isOlderThan(key: string) {
  const version = kvGetString(key)
  return version !== null && compareVersions(deviceInfo.versionName, version)
}

export const hasNewerVersion = () => isOlderThan(KEY_RECENT_VERSION)

/** Says that the app has to be updated. */
export const requiredUpdate = createSheet<void>()

/** Whether the service takes this version no more; then the user is told. */
export function isUpdateRequired() {
  const isRequired = isOlderThan(KEY_MINIMUM_VERSION)
  if (isRequired) requiredUpdate.open()
  return isRequired
}
