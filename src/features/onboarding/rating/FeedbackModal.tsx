import { atom } from 'jotai'
import { StyleSheet } from 'react-native'
import { showToast } from '@/core/feedback/showToast'
import { filledOnly } from '@/core/http/results'
import { useSignedInId } from '@/core/session/currentUser'
import { sendOnce, useIsUnderWay } from '@/core/session/sendOnce'
import { cellStore } from '@/core/state/cells'
import { useCell } from '@/core/state/useCell'
import { sendEvent } from '@/core/telemetry/events'
import { spacing } from '@/core/theme/theme'
import { getMessage } from '@/i18n/getMessage'
import type { Sheet } from '@/ui/shared/bottomSheets'
import { WrittenAnswer } from '@/ui/WrittenAnswer/WrittenAnswer'
import { ZelBottomSheetModal } from '@/ui/ZelBottomSheetModal/ZelBottomSheetModal'
import { apiFeedbackContent } from '../api/feedback'
import type { ReviewTrigger } from './reviewTrigger'

const SENDING = 'send feedback'

const sendFeedback = (content: string, trigger: ReviewTrigger) =>
  sendOnce({
    what: SENDING,
    call: () => filledOnly(apiFeedbackContent('android', content, trigger)),
  })

/** A tap beside the sheet closes it, and what it has sent may fail later: the text stays until it was sent. */
const draft = atom({ userId: '', content: '' })

type Props = { sheet: Sheet<ReviewTrigger> }

/** Takes what somebody would have liked better. */
export const FeedbackModal = ({ sheet }: Props) => (
  <ZelBottomSheetModal
    sheet={sheet}
    name="Feedback"
    title={getMessage('Report.FeedbackModal.title')}
    enablePanDownToClose={false}
    contentStyle={styles.content}
  >
    {triggerDate => <FeedbackForm triggerDate={triggerDate} sheet={sheet} />}
  </ZelBottomSheetModal>
)

function FeedbackForm({ triggerDate, sheet }: Props & { triggerDate: ReviewTrigger }) {
  const userId = useSignedInId()
  const content = useCell(draft, kept => (kept.userId === userId ? kept.content : ''))
  const setContent = (next: string) => cellStore.set(draft, { userId, content: next })
  const isSending = useIsUnderWay(SENDING)

  const submit = async () => {
    if (isSending) return
    sendEvent('feedback__confirm', { triggerDate, content })
    if (!(await sendFeedback(content, triggerDate))) return
    setContent('')
    showToast({
      type: 'default',
      iconType: 'success',
      text: getMessage('Report.FeedbackModal.toast.text.success'),
    })
    sheet.close()
  }
  return (
    <WrittenAnswer
      placeholder={getMessage('Report.FeedbackModal.content.placeholder')}
      value={content}
      onChangeText={setContent}
      cancelText={getMessage('Report.FeedbackModal.button.text.cancel')}
      submitText={getMessage('Report.FeedbackModal.button.text.submit')}
      isSending={isSending}
      onCancel={sheet.close}
      onSubmit={() => void submit()}
    />
  )
}

const styles = StyleSheet.create({
  content: {
    gap: spacing.spacing_20,
    padding: spacing.spacing_20,
    paddingBottom: spacing.spacing_50,
  },
})
