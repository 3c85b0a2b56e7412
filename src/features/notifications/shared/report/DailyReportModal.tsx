import { useNavigation } from '@react-navigation/native'
import { useEffect, useEffectEvent, useRef, useState, type RefObject } from 'react'
import { StyleSheet, View } from 'react-native'
import { SCREEN } from '@/app/routes'
import { useCurrency } from '@/core/display/currencies'
import { Alert } from '@/core/feedback/Alert'
import { navigate } from '@/core/navigation/navigation'
import { rememberUser, signedInId } from '@/core/session/currentUser'
import { useUpdateMePreference } from '@/core/session/useUpdateMePreference'
import { useLocalStoreByUserId } from '@/core/storage/useLocalStoreByUserId'
import { sendEvent } from '@/core/telemetry/events'
import { spacing } from '@/core/theme/theme'
import { ShareModal } from '@/features/share/shared/ShareModal'
import { getMessage } from '@/i18n/getMessage'
import { Icon } from '@/ui/Icon/Icon'
import { Loaded } from '@/ui/Loaded/Loaded'
import type { CaptureHandle } from '@/ui/platform/CaptureArea'
import { useBottomSheetModal, type Sheet } from '@/ui/shared/bottomSheets'
import { ZelBottomSheetModal } from '@/ui/ZelBottomSheetModal/ZelBottomSheetModal'
import { ZelButton } from '@/ui/ZelButton/ZelButton'
import type { DailyReportRecord } from '../../api/dailyReport'
import { useCacheDailyReport } from '../../queries/dailyReport'
import { readNewestReport } from '../../queries/notifications'
import { DailyReport } from './DailyReport'
import { DailyReportPlaceholder } from './DailyReportPlaceholder'
import { reportTexts } from './reportTexts'

type Props = {
  /** Opened with the id of a report; the latest one has none. */
  sheet: Sheet<string>
  /** It opens from the list of notifications, where each is marked by its own press. */
  isNotification?: boolean
  /** The user was never asked whether to go on with daily reports. */
  show_receive_report?: boolean
  /** Runs when the sheet is done with: for what comes next at the start of the app. */
  onNextEvent?: () => void
}

/** The sheet with one daily report. */
export function DailyReportModal({
  sheet,
  isNotification = false,
  show_receive_report = false,
  onNextEvent,
}: Props) {
  const { mutateMePreference } = useUpdateMePreference()
  const { isFocused } = useNavigation()
  const isSameUser = useRef<() => boolean>(() => true)
  const hasLeft = useRef(false)
  const shareSheet = useBottomSheetModal()
  const captureRef = useRef<CaptureHandle>(null)

  const openPortfolio = () => {
    // The next screen closes the sheet by itself.
    hasLeft.current = true
    sheet.close()
    navigate(SCREEN.ProfileMine)
    sendEvent('daily_report__portfolio_button_pressed')
  }

  const choose = (isWanted: boolean) => {
    sendEvent(`daily_report__notification_set_${isWanted ? 'on' : 'off'}`)
    void mutateMePreference(
      { portfolio_msg_enabled: isWanted },
      {
        name: getMessage('SettingsNotification.SettingsNotificationGeneral.portfolio.label'),
        place: getMessage('SettingsNotification.SettingsNotification.title'),
      },
    )
    onNextEvent?.()
  }

  const closeAndSetReportNotification = () => {
    sendEvent('daily_report__dismissed')
    // What has closed it may be another screen, or another account: there it is no question.
    if (!isSameUser.current() || !isFocused()) return
    if (!show_receive_report || hasLeft.current || isNotification) {
      if (!(hasLeft.current && isNotification)) onNextEvent?.()
      return
    }
    Alert.show({
      pageName: 'daily_report_configuration',
      type: 'optional',
      title: getMessage('Rank.DailyReport.alert.title'),
      message: getMessage('Rank.DailyReport.alert.desc'),
      optionalButton: {
        cancelText: getMessage('Rank.DailyReport.alert.button.disagree'),
        confirmText: getMessage('Rank.DailyReport.alert.button.agree'),
        onCancel: () => choose(false),
        onPress: () => choose(true),
      },
    })
  }

  return (
    <>
      <ZelBottomSheetModal
        sheet={sheet}
        name="Daily Report"
        aria-label={getMessage('SettingsNotification.SettingsNotificationGeneral.portfolio.label')}
        onOpen={() => {
          isSameUser.current = rememberUser()
          if (!isNotification) void readNewestReport()
        }}
        onDismiss={closeAndSetReportNotification}
      >
        {reportId => (
          <OpenReport
            id={reportId}
            captureRef={captureRef}
            onShare={shareSheet.open}
            onOpenPortfolio={openPortfolio}
          />
        )}
      </ZelBottomSheetModal>
      <ShareModal
        sheet={shareSheet}
        type="Daily Report"
        captureRef={captureRef}
        setNavigateOtherPage={() => {
          hasLeft.current = true
        }}
        parentModalHandleClose={sheet.close}
      />
    </>
  )
}

type OpenReportProps = {
  id: string
  captureRef: RefObject<CaptureHandle | null>
  onShare: () => void
  onOpenPortfolio: () => void
}

function OpenReport({ id, captureRef, onShare, onOpenPortfolio }: OpenReportProps) {
  // A tapped notification may make another account current, who would ask for a report that isn't theirs.
  const [userId] = useState(signedInId)
  const load = useCacheDailyReport(userId, id)
  const report = load.data
  const { currency } = useCurrency()
  useNoteAsSeen(userId, report?.created_at)

  const share = (shown: DailyReportRecord) => {
    const { date, balance, earning } = reportTexts(shown, currency)
    sendEvent('daily_report__share_button_pressed', { reportID: id, date, balance, earning })
    onShare()
  }
  return (
    <>
      <Loaded load={load} placeholder={<DailyReportPlaceholder />}>
        {data => <DailyReport ref={captureRef} report={data} />}
      </Loaded>
      <View style={styles.buttons}>
        {report && (
          <ZelButton
            type="fill"
            widthSize="full"
            text={getMessage('Rank.DailyReport.share.button.title')}
            rightIcon={<Icon name="share-network" size={16} />}
            onPress={() => share(report)}
          />
        )}
        <ZelButton
          type="primary"
          widthSize="full"
          text={getMessage('Rank.DailyReport.button.title')}
          onPress={onOpenPortfolio}
        />
      </View>
    </>
  )
}

/** What was seen doesn't open by itself at the next start. */
function useNoteAsSeen(userId: string, createdAt?: number) {
  const { key, setNeverAgainEvents } = useLocalStoreByUserId('DailyReport', userId)
  const note = useEffectEvent((time: number) => setNeverAgainEvents(key, [String(time)]))
  useEffect(() => {
    if (createdAt) note(createdAt)
  }, [createdAt])
}

const styles = StyleSheet.create({
  buttons: {
    flexDirection: 'row',
    gap: spacing.spacing_10,
    paddingHorizontal: spacing.spacing_20,
    paddingBottom: spacing.spacing_20,
  },
})
