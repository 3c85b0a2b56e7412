/*
 * Lets the user pick how long notifications are paused, and reports the end of the pause rather
 * than its length. A press computes that second, hands it to the owner, logs the choice and closes
 * the sheet. One flag, cleared on opening and set by the first choice, keeps later presses out and
 * tells onDismiss whether anything was chosen.
 */
import { Fragment, useRef } from 'react'
import { sendEvent } from '@/core/telemetry/events'
import { spacing } from '@/core/theme/theme'
import { getMessage, type MessageKeyIn } from '@/i18n/getMessage'
import { Divider } from '@/ui/Divider/Divider'
import { ModalListButtonItem } from '@/ui/ModalListButtonItem/ModalListButtonItem'
import type { Sheet } from '@/ui/shared/bottomSheets'
import { Text } from '@/ui/Text/Text'
import { ZelBottomSheetModal } from '@/ui/ZelBottomSheetModal/ZelBottomSheetModal'
import { endOfPause, PauseTime } from './PauseTime'

/**
 * item is what gets logged and is the React key as well, so it must differ between choices.
 */
type Choice = {
  length: PauseTime
  item: string
  text: MessageKeyIn<'SettingsNotification.PauseNotificationModal.choice'>
}

const CHOICES: Choice[] = [
  { length: PauseTime.eightHour, item: '8h', text: 'eight' },
  { length: PauseTime.twentyFourHour, item: '24h', text: 'twentyFour' },
  { length: PauseTime.always, item: 'always', text: 'always' },
]

type Props = {
  sheet: Sheet
  /** Gets the second until which notifications are held back. Nothing calls it when nothing was chosen. */
  updatePauseAllPref: (until: number) => void
  /**
   * Runs each time the sheet is dismissed, after a choice as well as without one.
   */
  onDismiss: () => void
}

/** How long all notifications are held back. */
export function PauseNotificationModal({ sheet, updatePauseAllPref, onDismiss }: Props) {
  // A ref and not state, since a second press may come before the next render and must already see
  // the change.
  const hasChosen = useRef(false)
  const log = (item: string) => sendEvent('notification_settings_pause_all', { item })

  const choose = ({ length, item }: Choice) => {
    // The sheet takes presses until it is gone.
    if (hasChosen.current) return
    hasChosen.current = true
    // Counted from the moment of the press, not from the opening of the sheet: at second 1,000,000
    // the choice of eight hours gives 1,028,800.
    updatePauseAllPref(endOfPause(length))
    log(item)
    sheet.close()
  }
  return (
    <ZelBottomSheetModal
      sheet={sheet}
      name="Pause All setting"
      title={getMessage('SettingsNotification.PauseNotificationModal.title')}
      isBarVisible
      onOpen={() => {
        // The component outlives a single opening. Without this reset, the choice made at the next
        // opening would be ignored.
        hasChosen.current = false
      }}
      onDismiss={() => {
        // Closing without a choice is logged as 'default'; after a choice, its own item has
        // already been logged.
        if (!hasChosen.current) log('default')
        onDismiss()
      }}
    >
      <Text color="Gray02" style={styles.description}>
        {getMessage('SettingsNotification.PauseNotificationModal.desc')}
      </Text>
      {CHOICES.map(choice => (
        <Fragment key={choice.item}>
          <Divider />
          <ModalListButtonItem
            label={getMessage(`SettingsNotification.PauseNotificationModal.choice.${choice.text}`)}
            textStyle={styles.choice}
            onPress={() => choose(choice)}
          />
        </Fragment>
      ))}
    </ZelBottomSheetModal>
  )
}

/**
 * In a plain object 'center' would widen to string, which textAlign does not accept; "as const"
 * keeps it literal.
 */
const styles = {
  description: {
    textAlign: 'center',
    paddingHorizontal: spacing.spacing_20,
    paddingBottom: spacing.spacing_20,
  },
  choice: { textAlign: 'center' },
} as const
