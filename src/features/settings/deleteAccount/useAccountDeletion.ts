import { useRef } from 'react'
import { ApiStatus } from '@/core/http/api'
import { successOnly } from '@/core/http/results'
import { navigationReset } from '@/core/navigation/navigation'
import { signedInId } from '@/core/session/currentUser'
import { apiDeleteAccount, apiFetchMe } from '@/core/session/me'
import { sendOnce, useIsUnderWay } from '@/core/session/sendOnce'
import { logoutDeletedUser } from '@/core/session/signInOut'
import { DeleteSTEP, useDeleteAccountControl } from './useDeleteAccountControl'

const DELETION = 'delete account'

const sendDeletion = () =>
  sendOnce({
    what: DELETION,
    call: () => successOnly(apiDeleteAccount()),
    look: async () => (await apiFetchMe())[1]?.status === ApiStatus.UserDeleted,
  })

const FIRST = { deleteStep: DeleteSTEP.STEP_1 }

/** Deletes the current account on the server, and signs it out of the app once its sheet is closed. */
export function useAccountDeletion() {
  const { state, onNextStep, reset } = useDeleteAccountControl(FIRST)
  const isDeleting = useIsUnderWay(DELETION)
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
    if (!(await sendDeletion())) return
    if (!isClosed.current) onNextStep()
    else if (userId.current === signedInId()) leave()
  }

  return {
    ...state,
    isDeleting,
    onNextStep,
    deleteAccount,
    afterClosing() {
      isClosed.current = true
      if (state.deleteStep === DeleteSTEP.STEP_3) leave()
      reset()
    },
  }
}
