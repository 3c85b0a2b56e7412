import { BottomSheetScrollView } from '@gorhom/bottom-sheet'
import { StyleSheet } from 'react-native'
import { sendEvent } from '@/core/telemetry/events'
import { spacing } from '@/core/theme/theme'
import { useZelBottomSheet, type SheetRef } from '@/ui/useZelBottomSheet/useZelBottomSheet'
import { ZelBottomSheetModal } from '@/ui/ZelBottomSheetModal/ZelBottomSheetModal'
import { useAccountDeletion } from './useAccountDeletion'
import { DeleteSTEP } from './useDeleteAccountControl'
import { DeleteAccount } from './DeleteAccount'
import { DeleteAccountCheck } from './DeleteAccountCheck'
import { DeleteAccountDone } from './DeleteAccountDone'

// Without a keyboard, which takes more.
const BELOW_BUTTONS = { paddingBottom: spacing.spacing_30 }

/** The end of an account: a warning, a typed confirmation and a farewell. */
export function DeleteAccountModal({ ref }: { ref: SheetRef }) {
  const controls = useZelBottomSheet(ref, 'Delete account', true, BELOW_BUTTONS)
  const { deleteStep, isDeleting, onNextStep, deleteAccount, afterClosing } = useAccountDeletion()

  const onCancel = () => {
    sendEvent('delete_account__cancel')
    controls.handleClose()
  }
  const onDelete = () => {
    sendEvent('delete_account__delete')
    void deleteAccount()
  }
  const onClose = () => {
    sendEvent('delete_account__close')
    controls.handleClose()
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
        {deleteStep === DeleteSTEP.STEP_1 && (
          <DeleteAccount onCancel={onCancel} onNextStep={onNextStep} />
        )}
        {deleteStep === DeleteSTEP.STEP_2 && (
          <DeleteAccountCheck onCancel={onCancel} onDelete={onDelete} isDeleting={isDeleting} />
        )}
        {deleteStep === DeleteSTEP.STEP_3 && <DeleteAccountDone onClose={onClose} />}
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
