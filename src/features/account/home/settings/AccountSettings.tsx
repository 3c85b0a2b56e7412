/*
 * Draws the settings section from the rows that useSettingRows makes for the given user, and
 * passes that hook a callback that sends an event named after the setting.
 */
import type { MeRecord } from '@/core/session/me'
import { sendEvent } from '@/core/telemetry/events'
import { AccountListItem } from '@/features/settings/shared/AccountListItem'
import { SettingsSection } from '@/features/settings/shared/SettingsSection'
import { useSettingRows } from '@/features/settings/shared/useSettingRows'
import { getMessage } from '@/i18n/getMessage'

/** How the app and the account are set, with the sheet that changes each. */
export function AccountSettings({ me }: { me?: MeRecord }) {
  const { rows, sheets } = useSettingRows(me, setting =>
    sendEvent(`account__settings_${setting}_pressed`),
  )
  // The setting serves as the React key and is kept out of the item's props.
  return (
    <SettingsSection title={getMessage('Account.Account.title.settings')}>
      {rows.map(({ setting, ...row }) => (
        <AccountListItem key={setting} {...row} />
      ))}
      {sheets}
    </SettingsSection>
  )
}
