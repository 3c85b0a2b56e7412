/*
 * Draws the support section of the account page: the guide, the contact, the developer entry where
 * allowed, and the row with the app's version. The guide and the contact need a signed-in user and
 * lead to the login otherwise. The version row works on its own, joining two sources of updates
 * into one badge and choosing where a press leads.
 */
import { SCREEN } from '@/app/routes'
import { KEY_RECENT_VERSION } from '@/core/config/constants'
import { deviceInfo } from '@/core/device/deviceInfo'
import { supportMessenger } from '@/core/device/supportMessenger'
import { updates, useUpdateState } from '@/core/device/updates'
import { useDeveloper } from '@/core/http/developer'
import { navigate } from '@/core/navigation/navigation'
import { signedInId } from '@/core/session/currentUser'
import { supportAlertCountKey } from '@/core/state/cells'
import { useCell } from '@/core/state/useCell'
import { useStoredString } from '@/core/storage/bindings'
import { sendEvent } from '@/core/telemetry/events'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { updateTime } from '@/core/versions/updateTime'
import { compareVersions } from '@/core/versions/versions'
import { AppNativeUpdateModal } from '@/features/onboarding/shared/AppNativeUpdateModal'
import { AccountListItem } from '@/features/settings/shared/AccountListItem'
import { SettingsSection } from '@/features/settings/shared/SettingsSection'
import { getMessage } from '@/i18n/getMessage'
import { useBottomSheetModal } from '@/ui/shared/bottomSheets'
import { ZelTextBadge } from '@/ui/ZelTextBadge/ZelTextBadge'

/** Help, and which version of the app this is. */
export function AccountSupport({ isDeveloper }: { isDeveloper: boolean }) {
  const supportCount = useCell(supportAlertCountKey)
  const { enableDeveloperMode } = useDeveloper()

  // The session is read at the press and not while drawing, so the section needn't follow it to
  // choose the right screen.
  const openGuide = () => {
    sendEvent('account__support_help_guide_pressed')
    navigate(signedInId() ? SCREEN.SettingsGuide : SCREEN.Login)
  }
  const contact = () => {
    // The event goes out before the session is checked, so presses that end at the login are
    // counted as well.
    sendEvent('account__support_contactUs_pressed', { badge_count: supportCount })
    if (signedInId()) supportMessenger.present()
    else navigate(SCREEN.Login)
  }
  const openDeveloper = () => {
    sendEvent('account__support_dev_pressed')
    navigate(SCREEN.SettingsDeveloper)
  }

  // Either the prop or the locally enabled developer mode is enough to show the developer row.
  return (
    <SettingsSection title={getMessage('Account.Account.title.support')}>
      <AccountListItem title={getMessage('Account.Account.support.help')} onPress={openGuide} />
      <AccountListItem title={getMessage('Account.Account.support.contact')} onPress={contact} />
      {(isDeveloper || enableDeveloperMode) && (
        <AccountListItem
          title={getMessage('Account.Account.support.dev')}
          onPress={openDeveloper}
        />
      )}
      <VersionRow />
    </SettingsSection>
  )
}

function VersionRow() {
  const { colors } = useAppTheme()
  const { isAvailable } = useUpdateState()
  const [recent] = useStoredString(KEY_RECENT_VERSION)
  const storeUpdate = useBottomSheetModal()
  // Without a stored version there is nothing to compare, and the row counts as up to date with
  // the store.
  const isInStore = Boolean(recent && compareVersions(deviceInfo.versionName, recent))

  // A store update goes first: when both kinds are there, the press opens the sheet and not the
  // UpdateCodepush screen. With neither, it still leads to that screen.
  const open = () => {
    sendEvent('account__support_update_pressed')
    if (isInStore) storeUpdate.open()
    else navigate(SCREEN.UpdateCodepush)
  }
  // The modal stands beside the row and stays mounted, so that the sheet held by storeUpdate is
  // there when a press opens it.
  return (
    <>
      <AccountListItem
        title={getMessage('Account.Account.support.version')}
        value={`v${deviceInfo.versionName}`}
        subValue={updateTime(updates.running().createdAt)}
        onPress={open}
      >
        {(isAvailable || isInStore) && (
          <ZelTextBadge
            text={getMessage('Account.Account.support.version.update')}
            containerStyle={{ backgroundColor: colors.Red_Tint01 }}
            textStyle={{ color: colors.Red_Shade }}
          />
        )}
      </AccountListItem>
      <AppNativeUpdateModal sheet={storeUpdate} />
    </>
  )
}
