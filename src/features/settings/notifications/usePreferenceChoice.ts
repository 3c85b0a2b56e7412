import { useState } from 'react'
import type { MePreferenceChange, MePreferences } from '@/core/session/me'
import { useMe } from '@/core/session/useMe'
import {
  useIsPreferenceUnderWay,
  useUpdateMePreference,
} from '@/core/session/useUpdateMePreference'
import { getMessage } from '@/i18n/getMessage'

/**
 * One preference with its control: what the user has chosen while that is being saved, then what the service
 * holds. A failure is told under the control's label.
 */
export function usePreferenceChoice<Name extends keyof MePreferences>(name: Name, label: string) {
  const { me } = useMe()
  const { mutateMePreference } = useUpdateMePreference()
  const isSaving = useIsPreferenceUnderWay(name)
  const [chosen, setChosen] = useState<MePreferences>()
  const shown: MePreferences = { ...me?.preferences, ...(isSaving && chosen) }
  return {
    value: shown[name],
    /** Until then nothing is known of it, not even its default. */
    isKnown: me !== undefined,
    isSaving,
    choose(change: MePreferenceChange) {
      setChosen(change)
      const place = getMessage('SettingsNotification.SettingsNotification.title')
      void mutateMePreference(change, { name: label, place })
    },
  }
}
