/*
 * Lists the settings that useSettingRows yields and adds an icon to each. The hook supplies the
 * rows and the sheets that go with them, and gets logPress to report what was pressed. This file
 * itself decides only on the looks and on which event is sent.
 */
import type { ScreenProps } from '@/app/routes'
import { sendEvent, useLogEnterPage } from '@/core/telemetry/events'
import { Icon, type IconName } from '@/ui/Icon/Icon'
import { SettingsCard } from '../shared/SettingsCard'
import { SettingsListItem } from '../shared/SettingsListItem'
import { SettingsPage } from '../shared/SettingsPage'
import { useFreshMe } from '../shared/useFreshMe'
import { useSettingRows, type Setting } from '../shared/useSettingRows'

/**
 * Being a Record over Setting, it must name every setting: a new one does not compile until it has
 * an icon here. An entry without item is logged under another event name.
 */
const LOOKS: Record<Setting, { icon: IconName; item?: string }> = {
  language: { icon: 'translate', item: 'setting_language' },
  currency: { icon: 'currency-dollar', item: 'setting_currency' },
  appearance: { icon: 'circle-half', item: 'setting_appearance' },
  notifications: { icon: 'bell', item: 'notification' },
  privacy: { icon: 'lock', item: 'setting_privacy' },
  // Its event is that of the account tab.
  follow_privacy: { icon: 'eye' },
  leagueParticipation: { icon: 'trophy', item: 'setting_league_join' },
}

/**
 * 'language' sends settings__item with the item setting_language, while 'follow_privacy' has no
 * item and sends account__settings_follow_privacy_pressed.
 */
function logPress(setting: Setting) {
  const { item } = LOOKS[setting]
  if (item) sendEvent('settings__item', { item })
  else sendEvent(`account__settings_${setting}_pressed`)
}

/** All settings of the app and of the account. */
export function Settings({ navigation }: ScreenProps<'Settings'>) {
  const { me } = useFreshMe()
  // The sheets are rendered beside the card, not in it. Props of a row are spread after SVG, so a
  // row that brought its own SVG would replace the icon.
  const { rows, sheets } = useSettingRows(me, logPress)
  useLogEnterPage('Settings(main)')
  return (
    <SettingsPage navigation={navigation}>
      <SettingsCard>
        {rows.map(({ setting, ...row }) => (
          <SettingsListItem
            key={setting}
            SVG={<Icon name={LOOKS[setting].icon} size={20} />}
            {...row}
          />
        ))}
      </SettingsCard>
      {sheets}
    </SettingsPage>
  )
}
