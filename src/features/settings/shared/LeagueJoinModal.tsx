/*
 * Sets up `ChoiceSheet` for `auto_join_league`, with true as automatic and false as manual. It
 * passes what is in force and what is marked separately, since a user without a stored choice sees
 * "Manual" marked although nothing has been saved.
 */
import type { About } from '@/core/http/results'
import { isOn, type MePreferenceChange, type MePreferences } from '@/core/session/me'
import { sendEvent } from '@/core/telemetry/events'
import { getMessage } from '@/i18n/getMessage'
import type { Sheet } from '@/ui/shared/bottomSheets'
import { ChoiceSheet } from './ChoiceSheet'

type Props = Pick<MePreferences, 'auto_join_league'> & {
  sheet: Sheet
  /** Until then nothing is marked, as "Manual" is for whoever has never chosen. */
  isKnown: boolean
  mutateMePreference: (change: MePreferenceChange, about: About) => unknown
}

/** Whether the user takes part in each new league by itself. */
export function LeagueJoinModal({ sheet, isKnown, auto_join_league, mutateMePreference }: Props) {
  // May be undefined, which is kept apart from false.
  const joinsByItself = isOn(auto_join_league)
  // Runs only when the value differs from the one in force, so the event counts changes and not
  // presses.
  const change = (value: boolean, about: About) => {
    void mutateMePreference({ auto_join_league: value }, about)
    sendEvent('league_join__item', { item: 'auto join' })
  }
  // For a known user without a choice, `current` is undefined and `marked` is false. A press on
  // "Manual" compares false with undefined, counts as a change and is saved. Were `current` false
  // as well, that press would only close the sheet.
  return (
    <ChoiceSheet
      sheet={sheet}
      pageName="League join"
      title={getMessage('SettingsAccount.LeagueJoinModal.joinLeague.title')}
      choices={[
        {
          value: true,
          label: getMessage('SettingsAccount.LeagueJoinModal.type.automatic'),
          description: getMessage('SettingsAccount.LeagueJoinModal.type.automatic.desc'),
        },
        {
          value: false,
          label: getMessage('SettingsAccount.LeagueJoinModal.type.manual'),
          description: getMessage('SettingsAccount.LeagueJoinModal.type.manual.desc'),
        },
      ]}
      current={joinsByItself}
      marked={isKnown ? (joinsByItself ?? false) : undefined}
      onChange={change}
    />
  )
}
