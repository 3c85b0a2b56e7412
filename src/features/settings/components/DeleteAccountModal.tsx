/*
 * Leads through the three steps of a deletion in one bottom sheet, with the step kept by
 * useDeleteAccountControl. The request is sent from the second step, and its success leads to the
 * third if the sheet is still open. Signing out waits until the sheet is dismissed, or follows the
 * answer directly if the sheet was dismissed first. Two refs carry the account's id and the
 * dismissal across the request.
 */
import { BottomSheetScrollView } from '@gorhom/bottom-sheet'
import { useRef } from 'react'
import { StyleSheet } from 'react-native'
import { dataOrThrow, successOnly } from '@/core/http/results'
import { navigationReset } from '@/core/navigation/navigation'
import { signedInId } from '@/core/session/currentUser'
import { apiDeleteAccount } from '@/core/session/me'
import { logoutDeletedUser } from '@/core/session/signInOut'
import { sendEvent } from '@/core/telemetry/events'
import { spacing } from '@/core/theme/theme'
import { useOneAtATime } from '@/features/auth/lib/useOneAtATime'
import { useZelBottomSheet, type SheetRef } from '@/ui/useZelBottomSheet/useZelBottomSheet'
import { ZelBottomSheetModal } from '@/ui/ZelBottomSheetModal/ZelBottomSheetModal'
import { DeleteSTEP, useDeleteAccountControl } from '../lib/useDeleteAccountControl'
import { DeleteAccount } from './DeleteAccount'
import { DeleteAccountCheck } from './DeleteAccountCheck'
import { DeleteAccountDone } from './DeleteAccountDone'

/**
 * Both the step at which the sheet starts and the one to which reset returns.
 */
const FIRST = { deleteStep: DeleteSTEP.STEP_1 }

/** Deletes the user's account, after a warning and a typed confirmation, and signs it out of the app. */
export function DeleteAccountModal({ ref }: { ref: SheetRef }) {
  const controls = useZelBottomSheet(ref, 'Delete account', true)
  const { state, onNextStep, reset } = useDeleteAccountControl(FIRST)
  const { isRunning, run } = useOneAtATime()
  // Whose account it is: another one may be current by the time that it is gone.
  const userId = useRef('')
  // A ref and not state, because deleteAccount reads it after an await, when a value from its own
  // render would be out of date.
  const isClosed = useRef(false)

  // Signs out by the remembered id, not by whoever is current, and then resets the navigation.
  const leave = () => {
    logoutDeletedUser(userId.current)
    navigationReset()
  }

  const deleteAccount = async () => {
    userId.current = signedInId()
    // Clears what an earlier dismissal left, or a later attempt would skip the last step.
    isClosed.current = false
    try {
      await dataOrThrow(successOnly(apiDeleteAccount()))
    } catch {
      // It has been shown, and can be tried again.
      return
    }
    // With the sheet open, the last step is shown and afterClosing signs out later. With it
    // closed, nobody would see that step, so the account is left at once, unless another one has
    // become current.
    if (!isClosed.current) onNextStep()
    else if (userId.current === signedInId()) leave()
  }

  const onCancel = () => {
    sendEvent('delete_account__cancel')
    controls.handleClose()
  }
  const onDelete = () => {
    sendEvent('delete_account__delete')
    void run(deleteAccount)
  }
  // Closing is enough here: the sign-out comes with the dismissal.
  const onClose = () => {
    sendEvent('delete_account__close')
    controls.handleClose()
  }
  // Dismissed during the request, the sheet is still at STEP_2, so this only notes it and goes
  // back to STEP_1; deleteAccount then does the leaving when the answer arrives.
  const afterClosing = () => {
    isClosed.current = true
    if (state.deleteStep === DeleteSTEP.STEP_3) leave()
    reset()
  }

  return (
    <ZelBottomSheetModal
      ref={ref}
      controls={controls}
      keyboardBehavior="extend"
      onDismiss={afterClosing}
    >
      <BottomSheetScrollView
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={[styles.content, controls.adjustContainerStyle]}
      >
        {state.deleteStep === DeleteSTEP.STEP_1 && (
          <DeleteAccount onCancel={onCancel} onNextStep={onNextStep} />
        )}
        {state.deleteStep === DeleteSTEP.STEP_2 && (
          <DeleteAccountCheck onCancel={onCancel} onDelete={onDelete} isDeleting={isRunning} />
        )}
        {state.deleteStep === DeleteSTEP.STEP_3 && <DeleteAccountDone onClose={onClose} />}
      </BottomSheetScrollView>
    </ZelBottomSheetModal>
  )
}

const styles = StyleSheet.create({
  content: {
    gap: spacing.spacing_20,
    paddingTop: spacing.spacing_10,
    paddingHorizontal: spacing.spacing_20,
  },
})
