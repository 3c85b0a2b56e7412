import { useRef } from 'react'
import { dataOrThrow, successOnly } from '@/core/http/results'
import { navigationReset } from '@/core/navigation/navigation'
import { signedInId } from '@/core/session/currentUser'
import { apiDeleteAccount } from '@/core/session/me'
import { logoutDeletedUser } from '@/core/session/signInOut'
import { useOneAtATime } from '@/ui/shared/useOneAtATime'
import { DeleteSTEP, useDeleteAccountControl } from './useDeleteAccountControl'

const FIRST = { deleteStep: DeleteSTEP.STEP_1 }

/** Deletes the current account on the server, and signs it out of the app once its sheet is closed. */
export function useAccountDeletion() {
  const { state, onNextStep, reset } = useDeleteAccountControl(FIRST)
  const { isRunning, run } = useOneAtATime()
  const userId = useRef('')
  const isClosed = useRef(false)

  const leave = () => {
    // The app may have found out by itself that the user is gone, and have gone on to the next account.
    logoutDeletedUser(userId.current)
    navigationReset()
  }

  const deleteAccount = async () => {
    userId.current = signedInId()
    isClosed.current = false
    try {
      await dataOrThrow(successOnly(apiDeleteAccount()))
    } catch {
      // It has been shown, and can be tried again.
      return
    }
    if (!isClosed.current) onNextStep()
    else if (userId.current === signedInId()) leave()
  }

  return {
    ...state,
    isDeleting: isRunning,
    onNextStep,
    deleteAccount: () => run(deleteAccount),
    afterClosing() {
      isClosed.current = true
      if (state.deleteStep === DeleteSTEP.STEP_3) leave()
      reset()
    },
  }
}
