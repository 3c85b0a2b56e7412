/*
 * Sets up `ChoiceSheet` for the user's privacy level, with three choices. Each press is reported,
 * and a level other than the current one goes to `mutateMePrivacy` along with what a failure
 * message needs.
 */
import type { About } from '@/core/http/results'
import { UserPrivacy } from '@/core/profiles/profile'
import { sendEvent } from '@/core/telemetry/events'
import { getMessage } from '@/i18n/getMessage'
import type { Sheet } from '@/ui/shared/bottomSheets'
import { ChoiceSheet } from './ChoiceSheet'

type Props = {
  sheet: Sheet
  /**
   * When it is undefined or a level that isn't offered, no choice is marked, and any press counts
   * as a change.
   */
  privacy_level?: UserPrivacy
  /**
   * Takes the same arguments as the sheet's `onChange`, so it is passed on without a wrapper.
   */
  mutateMePrivacy: (level: UserPrivacy, about: About) => unknown
}

/** Who sees the user's profile and portfolio. Nobody can choose to be hidden completely, though some are. */
export const PrivacyModal = ({ sheet, privacy_level, mutateMePrivacy }: Props) => (
  <ChoiceSheet<UserPrivacy>
    sheet={sheet}
    pageName="Privacy setting"
    title={getMessage('SettingsAccount.PrivacyModal.privacy.title')}
    choices={[
      {
        value: UserPrivacy.OpenToAll,
        label: getMessage('constants.privacy_1'),
        description: getMessage('SettingsAccount.PrivacyModal.privacy.type.public.desc'),
      },
      {
        value: UserPrivacy.OpenToSubscriber,
        label: getMessage('constants.privacy_0'),
        description: getMessage('SettingsAccount.PrivacyModal.privacy.type.openSubscribers.desc'),
      },
      {
        value: UserPrivacy.Private,
        label: getMessage('constants.privacy_2'),
        description: getMessage('SettingsAccount.PrivacyModal.privacy.type.private.desc'),
      },
    ]}
    current={privacy_level}
    onPress={item => sendEvent('privacy_setting__item', { item })}
    onChange={mutateMePrivacy}
  />
)
