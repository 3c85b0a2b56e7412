/*
 * Defines the notification settings screens, each a thin wrapper that passes its group key to
 * `PreferencePage`. The general screen alone adds a child: a control for `api_name_included`,
 * which isn't in the list of `preferenceControls` because it chooses between two names and shows
 * an example of the one in force.
 */
import type { ScreenName, ScreenProps } from '@/app/routes'
import { isOn } from '@/core/session/me'
import { useMe } from '@/core/session/useMe'
import { textsOf } from '@/i18n/getMessage'
import { NotificationControlItem } from './NotificationControlItem'
import { PreferencePage } from './PreferencePage'

type Props = Pick<ScreenProps<ScreenName>, 'navigation'>

export const SettingNotificationGeneral = ({ navigation }: Props) => (
  <PreferencePage navigation={navigation} name="general">
    <ApiNameControl />
  </PreferencePage>
)
export const SettingNotificationSocial = ({ navigation }: Props) => (
  <PreferencePage navigation={navigation} name="social" />
)
export const SettingNotificationCopyTrading = ({ navigation }: Props) => (
  <PreferencePage navigation={navigation} name="copy_trading" />
)
export const SettingNotificationAccount = ({ navigation }: Props) => (
  <PreferencePage navigation={navigation} name="account" />
)
export const SettingNotificationLeagues = ({ navigation }: Props) => (
  <PreferencePage navigation={navigation} name="league" />
)

/**
 * Binds the long prefix, so the calls below give only the last part of each key.
 */
const text = textsOf('SettingsNotification.SettingsNotificationGeneral.myNotification')

/** By which name notifications call the user's own account. The example shows how it is, not what was pressed. */
function ApiNameControl() {
  // With the preference on, the description takes `keyName`, read from 'off.text', and the example
  // 'apiname.ex'. Whatever falsy value `isOn` gives leads to `userName` and 'nickname.ex'.
  // Swapping the two names here would turn both the switch texts and the description around.
  const { me } = useMe()
  // The keys of these two texts are crossed.
  const [userName, keyName] = [text('on.text'), text('off.text')]

  return (
    <NotificationControlItem
      prefName="api_name_included"
      preference="api_name_included"
      label={text('label')}
      offText={userName}
      onText={keyName}
      description={text(
        'desc',
        isOn(me?.preferences?.api_name_included)
          ? { text: keyName, example: text('apiname.ex') }
          : { text: userName, example: text('nickname.ex') },
      )}
    />
  )
}
