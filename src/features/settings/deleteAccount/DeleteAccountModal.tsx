/*
 * Draws the sheet of the deletion and picks its content by the step that useAccountDeletion
 * reports. The buttons log their event and then either close the sheet or start the deletion. What
 * a closed sheet means for the session is decided in the hook's afterClosing, which runs on
 * dismissal.
 */
import { StyleSheet } from 'react-native'
import { sendEvent } from '@/core/telemetry/events'
import { spacing } from '@/core/theme/theme'
import type { Sheet } from '@/ui/shared/bottomSheets'
import { ZelBottomSheetModal } from '@/ui/ZelBottomSheetModal/ZelBottomSheetModal'
import { DeleteAccount } from './DeleteAccount'
import { DeleteAccountCheck } from './DeleteAccountCheck'
import { DeleteAccountDone } from './DeleteAccountDone'
import { useAccountDeletion } from './useAccountDeletion'
import { DeleteSTEP } from './useDeleteAccountControl'

/** The end of an account: a warning, a typed confirmation and a farewell. */
export function DeleteAccountModal({ sheet }: { sheet: Sheet }) {
  const { deleteStep, isDeleting, onNextStep, deleteAccount, afterClosing } = useAccountDeletion()

  const onCancel = () => {
    sendEvent('delete_account__cancel')
    sheet.close()
  }
  // The promise isn't awaited: progress comes back through isDeleting and success through
  // deleteStep.
  const onDelete = () => {
    sendEvent('delete_account__delete')
    void deleteAccount()
  }
  // Only asks the sheet to close; the account is signed out by afterClosing.
  const onClose = () => {
    sendEvent('delete_account__close')
    sheet.close()
  }

  return (
    <ZelBottomSheetModal
      sheet={sheet}
      name="Delete account"
      isBarVisible
      contentStyle={styles.content}
      onDismiss={afterClosing}
    >
      {deleteStep === DeleteSTEP.STEP_1 && (
        <DeleteAccount onCancel={onCancel} onNextStep={onNextStep} />
      )}
      {deleteStep === DeleteSTEP.STEP_2 && (
        <DeleteAccountCheck onCancel={onCancel} onDelete={onDelete} isDeleting={isDeleting} />
      )}
      {deleteStep === DeleteSTEP.STEP_3 && <DeleteAccountDone onClose={onClose} />}
    </ZelBottomSheetModal>
  )
}

/**
 * The steps return fragments, so this gap separates their parts directly.
 */
const styles = StyleSheet.create({
  content: {
    gap: spacing.spacing_20,
    paddingTop: spacing.spacing_10,
    paddingHorizontal: spacing.spacing_20,
    paddingBottom: spacing.spacing_30,
  },
})
