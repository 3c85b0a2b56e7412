/*
 * Offers to put the widget on the home screen, in a dialog that comes up by itself. An effect
 * starts a timer once there is a balance, the screen has the focus and speaking is allowed,
 * provided that the offer is still due. When the timer runs out, the offer is noted on the device
 * and shown; the user then closes it or has the widget added. The note is what keeps the dialog
 * from coming a second time.
 */
import { useIsFocused } from '@react-navigation/native'
import { useEffect, useState } from 'react'
import { StyleSheet } from 'react-native'
import { showToast } from '@/core/feedback/showToast'
import { useMaySpeak } from '@/core/feedback/useMaySpeak'
import { isNoted, note } from '@/core/storage/notes'
import { StorageKeys } from '@/core/storage/storageKeys'
import { sendEvent, sendEventProcess } from '@/core/telemetry/events'
import { spacing } from '@/core/theme/theme'
import { addWidgetToHomeScreen, getCountWidgetsAndroid } from '@/core/widget/widget'
import { getMessage } from '@/i18n/getMessage'
import { ActionButtons } from '@/ui/ActionButtons/ActionButtons'
import { DialogCard } from '@/ui/platform/DialogCard'
import { DialogScroll } from '@/ui/platform/DialogScroll'
import { ModalWindow } from '@/ui/platform/ModalWindow'
import { useOneAtATime } from '@/ui/shared/useOneAtATime'
import { Text } from '@/ui/Text/Text'
import { WidgetPicture } from './WidgetPicture'

/** What the user has come for is seen first, and whatever else has to be said. */
const AFTER_OPENING = 1500

/**
 * Both must hold. A count other than 0 keeps the dialog away, also when it is no number at all.
 */
const isDue = () => !isNoted(StorageKeys.ShowAddWidget) && getCountWidgetsAndroid() === 0

/** Suggests the home-screen widget, once on a device, to somebody who has something to see on it. */
export function AddWidgetModal({ balanceExists }: { balanceExists: boolean }) {
  const [isVisible, setIsVisible] = useState(false)
  // A notification may lead elsewhere: there it would take the back button, and on Android unseen.
  const isFocused = useIsFocused()
  const maySpeak = useMaySpeak()
  const { isRunning, run } = useOneAtATime()

  // Folded into one value, so that the effect runs again when the outcome changes and not with
  // every cause.
  const isFree = balanceExists && isFocused && maySpeak
  useEffect(() => {
    if (!isFree || !isDue()) return
    const timer = setTimeout(() => {
      sendEventProcess('profile_mine__add_widget_open')
      // Noted when it is shown, not when it is answered: leaving the app with the dialog open
      // counts as having been asked.
      note(StorageKeys.ShowAddWidget)
      setIsVisible(true)
    }, AFTER_OPENING)
    // Leaving within the 1500 milliseconds stops the timer before anything is noted. The next time
    // all conditions hold, the full wait starts over.
    return () => clearTimeout(timer)
  }, [isFree])

  const close = () => {
    sendEvent('profile_mine__add_widget_close_pressed')
    setIsVisible(false)
  }
  const add = async () => {
    // A failure adds a toast, but the dialog closes in both cases. It stays open until the call
    // has ended, with the button busy meanwhile.
    if (!(await addWidgetToHomeScreen())) {
      const text = getMessage('Profile.ProfileMine.AddWidget.failed')
      showToast({ type: 'default', iconType: 'error', text })
    }
    setIsVisible(false)
  }
  const title = getMessage('Profile.ProfileMine.AddWidget.title')
  // Losing the focus takes the content away and leaves isVisible alone, so a dialog that wasn't
  // answered is back when the user returns.
  return (
    <ModalWindow
      content={(isVisible && isFocused) || undefined}
      label={title}
      style={styles.window}
    >
      {() => (
        <DialogCard style={styles.card}>
          <DialogScroll contentStyle={styles.content}>
            <WidgetPicture />
            <Text font="bodyTitle" style={styles.text}>
              {title}
            </Text>
            <Text font="bodySmall" color="Gray02" style={styles.text}>
              {getMessage('Profile.ProfileMine.AddWidget.dsc')}
            </Text>
          </DialogScroll>
          <ActionButtons
            cancelType="fill"
            cancelText={getMessage('Profile.ProfileMine.AddWidget.cancel')}
            onCancel={close}
            text={getMessage('Profile.ProfileMine.AddWidget.confirm')}
            isBusy={isRunning}
            isSent={false}
            onPress={() => {
              sendEvent('profile_mine__add_widget_add_btn_pressed')
              void run(add)
            }}
            style={styles.buttons}
          />
        </DialogCard>
      )}
    </ModalWindow>
  )
}

const styles = StyleSheet.create({
  window: { alignItems: 'center', justifyContent: 'center', padding: spacing.spacing_10 },
  card: { width: 320, maxWidth: '100%' },
  content: { alignItems: 'center', gap: spacing.spacing_10, padding: spacing.spacing_20 },
  text: { textAlign: 'center' },
  buttons: {
    paddingBottom: spacing.spacing_20,
    paddingHorizontal: spacing.spacing_20,
  },
})
