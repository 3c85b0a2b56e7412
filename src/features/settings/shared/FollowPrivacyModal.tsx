/*
 * Sets up `ChoiceSheet` for the preference `rank_share_enabled`, with true as open and false as
 * private. The sheet reports each press through `onPress`, but calls `onChange` only for a value
 * other than the current one, so pressing the choice in force is logged and saves nothing.
 */
import type { About } from '@/core/http/results'
import { isOn, type MePreferenceChange, type MePreferences } from '@/core/session/me'
import { sendEvent } from '@/core/telemetry/events'
import { getMessage } from '@/i18n/getMessage'
import type { Sheet } from '@/ui/shared/bottomSheets'
import { ChoiceSheet } from './ChoiceSheet'

type Props = {
  sheet: Sheet
  /**
   * Holds `rank_share_enabled` under another name. `isOn` converts it before `ChoiceSheet`
   * compares it with true and false.
   */
  follow_privacy: MePreferences['rank_share_enabled']
  /**
   * `about` comes from `ChoiceSheet` and names the setting and its place, for telling of a failure
   * after the sheet has closed.
   */
  mutateMePreference: (change: MePreferenceChange, about: About) => unknown
}

/** Whether others see whom the user follows. */
export const FollowPrivacyModal = ({ sheet, follow_privacy, mutateMePreference }: Props) => (
  <ChoiceSheet
    sheet={sheet}
    pageName="Follow Privacy setting"
    title={getMessage('SettingsAccount.SettingsAccount.followPrivacy.title')}
    choices={[
      {
        value: true,
        label: getMessage('SettingsAccount.SettingsAccount.followPrivacy.open'),
        description: getMessage('SettingsAccount.SettingsAccount.followPrivacy.open.dsc'),
      },
      {
        value: false,
        label: getMessage('SettingsAccount.SettingsAccount.followPrivacy.private'),
        description: getMessage('SettingsAccount.SettingsAccount.followPrivacy.private.dsc'),
      },
    ]}
    current={isOn(follow_privacy)}
    onPress={item => sendEvent('follow_privacy_setting__item', { item })}
    onChange={(value, about) => mutateMePreference({ rank_share_enabled: value }, about)}
  />
)
