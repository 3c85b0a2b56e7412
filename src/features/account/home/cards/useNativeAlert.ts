/*
 * Compares the installed version with the stored one and offers the text, the flag and the close
 * handler for an update notice. Closing sets a shared cell, so the notice goes away for every user
 * of this hook at once.
 */
import { KEY_RECENT_VERSION, KEY_STORE_VERSION } from '@/core/config/constants'
import { deviceInfo } from '@/core/device/deviceInfo'
import { cellStore, isSawNativeUpdateBox } from '@/core/state/cells'
import { useCell } from '@/core/state/useCell'
import { useStoredString } from '@/core/storage/bindings'
import { compareVersions } from '@/core/versions/versions'
import { getMessage } from '@/i18n/getMessage'

/** Whether the store has a newer version of the app, which the user hasn't put off in this run. */
export function useNativeAlert() {
  const [inStore] = useStoredString(KEY_STORE_VERSION)
  const [recent] = useStoredString(KEY_RECENT_VERSION)
  const isPutOff = useCell(isSawNativeUpdateBox)
  // An empty stored string counts as missing too, and without either version no update is offered.
  const newest = inStore || recent
  return {
    currentVersion: getMessage('Account.NativeAlert.update.installed', {
      version: deviceInfo.versionName,
    }),
    needToShowNativeUpdate:
      !isPutOff && Boolean(newest && compareVersions(deviceInfo.versionName, newest)),
    handleClose: () => cellStore.set(isSawNativeUpdateBox, true),
  }
}
