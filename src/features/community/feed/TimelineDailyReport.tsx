/*
 * Shows a button that uploads a picture of the report and opens the post editor with the address
 * it gets back. `useReportPicture` supplies both halves of the picture: `drawing`, which is
 * rendered beside the button, and `take`, which is handed to the upload. After the upload the
 * editor opens only if the screen is still in view and the user is still the same. A failure ends
 * in an event, and the button stays for another try.
 */
import { useNavigation } from '@react-navigation/native'
import { StyleSheet, View } from 'react-native'
import { MainTabs, SCREEN } from '@/app/routes'
import { reasonOf } from '@/core/http/results'
import { navigate } from '@/core/navigation/navigation'
import { rememberUser } from '@/core/session/currentUser'
import { sendEvent, sendEventError } from '@/core/telemetry/events'
import { spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { useTodaysReport } from '@/features/notifications/queries/dailyReport'
import { uploadReport } from '@/features/notifications/shared/report/uploadReport'
import { useReportPicture } from '@/features/notifications/shared/report/useReportPicture'
import { getMessage } from '@/i18n/getMessage'
import { Icon } from '@/ui/Icon/Icon'
import { useOneAtATime } from '@/ui/shared/useOneAtATime'
import { ZelButton } from '@/ui/ZelButton/ZelButton'

/** Begins a post with today's report as its picture, for whoever has one. */
export function TimelineDailyReport() {
  const { colors } = useAppTheme()
  const { report } = useTodaysReport()
  const { take, drawing } = useReportPicture(report)
  // This is a function and not a value, so it can be asked after the upload. A value read at the
  // press would be out of date by then.
  const { isFocused } = useNavigation()
  const { run } = useOneAtATime()

  const share = () =>
    run(async () => {
      sendEvent('timeline_header__daily_report_share_pressed')
      // Has to run before the upload is awaited, as the user of the press is the one to compare
      // with afterwards.
      const isSameUser = rememberUser()
      try {
        const address = await uploadReport(take)
        // Whoever has gone elsewhere meanwhile isn't called back.
        if (!isFocused() || !isSameUser()) return
        // `initial: false` keeps the stack's first screen beneath the editor. Without it the
        // editor could become the only screen of the tab, with nothing to go back to.
        navigate(MainTabs.Timeline, {
          screen: SCREEN.TimelinePostEditorContainer,
          params: { images: [address] },
          initial: false,
        })
      } catch (failure) {
        sendEventError('timeline_header__daily_report_share_error', { error: reasonOf(failure) })
      }
    })

  // Stands below the hooks, since React needs them to run in the same order on every render.
  // Without a report neither the button nor the drawing is mounted.
  if (!report) return null
  return (
    <View style={styles.place}>
      <ZelButton
        type="primary"
        leftIcon={<Icon name="chart-line-up" size={16} color={colors.White} />}
        text={getMessage('Community.daily.report.button')}
        onPress={share}
      />
      {drawing}
    </View>
  )
}

const styles = StyleSheet.create({ place: { padding: spacing.spacing_20 } })
