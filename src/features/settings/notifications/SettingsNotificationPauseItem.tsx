/*
 * Shows the switch that pauses all notifications. Switching it on only opens
 * PauseNotificationModal, and the choice made there is saved; switching it off saves at once. The
 * saved value is the second at which the pause ends, so the switch goes off by the clock, without
 * another save.
 */
import { useState } from 'react'
import { serviceTime } from '@/core/http/serviceTime'
import { useMe } from '@/core/session/useMe'
import { sendEvent } from '@/core/telemetry/events'
import { getMessage } from '@/i18n/getMessage'
import { FailureLine } from '@/ui/ApiErrorView/FailureLine'
import { useBottomSheetModal } from '@/ui/shared/bottomSheets'
import { useOverTime } from '@/ui/shared/useOverTime'
import { ZelSwitch } from '@/ui/ZelSwitch/ZelSwitch'
import { SettingsListItem } from '../shared/SettingsListItem'
import { PauseNotificationModal } from './PauseNotificationModal'
import { PauseTime } from './PauseTime'
import { usePreferenceChoice } from './usePreferenceChoice'

/** Holds all notifications back, for as long as the user chooses. */
export function SettingsNotificationPauseItem() {
  const title = getMessage('SettingsNotification.SettingsNotification.pause.all')
  const { failure, refetch } = useMe()
  const sheet = useBottomSheetModal()
  // Keeps the switch on while the sheet is open, before anything is saved. Dismissing the sheet
  // clears it, and the saved value decides again.
  const [isChoosing, setIsChoosing] = useState(false)
  const { value = 0, isKnown, isSaving, choose } = usePreferenceChoice('pause_until_time', title)
  // A failure counts only as long as no value is known. It then replaces the switch with a line to
  // try again.
  const whyUnknown = isKnown ? undefined : failure
  // The value is in seconds and serviceTime in milliseconds: 1,028,800 against 1,000,000,000 ms
  // compares with 1,000,000 and means paused. A missing value counts as 0, which is not paused.
  const isPaused = useOverTime(() => value > serviceTime() / 1000)

  const pauseUntil = (until: number) => choose({ pause_until_time: until })
  const toggle = (isOn: boolean) => {
    // The second press of two comes while the sheet rises.
    if (isChoosing) return
    if (isOn) {
      setIsChoosing(true)
      sheet.open()
    } else {
      // Writes 0, an end that has long passed.
      pauseUntil(PauseTime.default)
    }
    // 'on' means that the sheet was opened, not that a pause was chosen; the modal logs the
    // outcome.
    sendEvent('settings_notification__pause_all', { state: isOn ? 'on' : 'off' })
  }
  return (
    <>
      <SettingsListItem title={title} hideChevron disableTouch>
        {!whyUnknown && (
          <ZelSwitch
            aria-label={title}
            isActive={isChoosing || isPaused}
            isLoading={isSaving || !isKnown}
            onPress={toggle}
          />
        )}
      </SettingsListItem>
      {whyUnknown && <FailureLine failure={whyUnknown} onTryAgain={refetch} />}
      <PauseNotificationModal
        sheet={sheet}
        updatePauseAllPref={pauseUntil}
        onDismiss={() => setIsChoosing(false)}
      />
    </>
  )
}
