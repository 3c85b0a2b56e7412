/*
 * Shows a sheet in which a user writes why they report somebody or something. The sheet carries
 * what is reported, and the form inside it holds the written reason. Submitting sends an event for
 * both types, but a request for content alone. The thanks and the closing follow when nothing has
 * failed.
 */
import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { showToast } from '@/core/feedback/showToast'
import { sendEvent } from '@/core/telemetry/events'
import { spacing } from '@/core/theme/theme'
import { getMessage } from '@/i18n/getMessage'
import type { Sheet } from '@/ui/shared/bottomSheets'
import { WrittenAnswer } from '@/ui/WrittenAnswer/WrittenAnswer'
import { ZelBottomSheetModal } from '@/ui/ZelBottomSheetModal/ZelBottomSheetModal'
import { mutateReportContent, useIsReportUnderWay } from '../queries/report'

/** What a report is about. */
export enum ReportType {
  /**
   * Zero is falsy, so a type has to be compared with ===, as submit does, and not tested for
   * truth.
   */
  User = 0,
  Content = 1,
}

/** Who is reported, or which post or comment. */
export type Reported = { type: ReportType; id: string }

/**
 * Takes the reason of a report, and begins anew at each opening. One about a user reaches the service's team
 * by its event.
 */
export const ReportModal = ({ sheet }: { sheet: Sheet<Reported> }) => (
  <ZelBottomSheetModal
    sheet={sheet}
    name="Report"
    title={getMessage('Report.ReportModal.title')}
    enablePanDownToClose={false}
    contentStyle={styles.content}
  >
    {reported => <ReportForm reported={reported} sheet={sheet} />}
  </ZelBottomSheetModal>
)

function ReportForm({ reported, sheet }: { reported: Reported; sheet: Sheet<Reported> }) {
  const { type, id } = reported
  const [reason, setReason] = useState('')
  // Kept by the id of what is reported and not in the form, so a form opened again for the same id
  // can still find its report under way.
  const isSending = useIsReportUnderWay(id)
  const submit = async () => {
    if (isSending) return
    sendEvent('report__confirm', { type, content: reason })
    // For a user the first half is false and no request is made. If a content report fails, the
    // form stays open with the reason still in it, and a further try sends the event above once
    // more.
    if (type === ReportType.Content && !(await mutateReportContent(id, reason))) return
    showToast({
      type: 'default',
      iconType: 'success',
      text: getMessage('Report.ReportModal.toast.text.success'),
    })
    // While the request was on its way, the sheet may have been closed and opened for something
    // else. The comparison is by object, not by id, so that a later opening with a new object
    // isn't closed by the end of this one.
    sheet.closeIf(current => current === reported)
  }
  return (
    <WrittenAnswer
      placeholder={getMessage('Report.ReportModal.content.placeholder')}
      value={reason}
      onChangeText={setReason}
      cancelText={getMessage('Report.ReportModal.button.text.cancel')}
      submitText={getMessage('Report.ReportModal.button.text.submit')}
      isSending={isSending}
      onCancel={sheet.close}
      onSubmit={() => void submit()}
    />
  )
}

const styles = StyleSheet.create({
  content: { gap: spacing.spacing_20, padding: spacing.spacing_20 },
})
