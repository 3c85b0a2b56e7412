/*
 * Holds the step of the deletion, sends the request and settles the session. While the sheet is
 * open, success moves on to the last step and afterClosing signs out; if it was closed or the user
 * changed, the ended session is left at once.
 */
import { useRef, useState } from 'react'
import { ApiStatus } from '@/core/http/api'
import { successOnly } from '@/core/http/results'
import { rememberUser, signedInId } from '@/core/session/currentUser'
import { isDeleted, leaveEndedSession } from '@/core/session/endedSession'
import { apiDeleteAccount, apiFetchMe } from '@/core/session/me'
import { sendOnce, useIsUnderWay } from '@/core/session/sendOnce'
import { logoutEndedUser } from '@/core/session/signInOut'
import { getMessage } from '@/i18n/getMessage'
import { breakTouches } from '@/ui/platform/TouchBreak'
import { DeleteSTEP, useDeleteAccountControl } from './useDeleteAccountControl'

/**
 * The same key for sending and for watching, so isDeleting follows this very request.
 */
const DELETION = 'delete account'
const FIRST = { deleteStep: DeleteSTEP.STEP_1 }

/** Deletes the account for which it was opened, and signs it out of the app once its sheet is closed. */
export function useAccountDeletion() {
  const { state, onNextStep, reset } = useDeleteAccountControl(FIRST)
  const isDeleting = useIsUnderWay(DELETION)
  // React calls the function it is given once, at the first render, so the check and the id stay
  // those of the user who opened this.
  const [isSameUser] = useState(rememberUser)
  const [userId] = useState(signedInId)
  const isClosed = useRef(false)

  const deleteAccount = async () => {
    // After a change of user, the request would delete the wrong account.
    if (!isSameUser()) return
    isClosed.current = false
    const isGone = await sendOnce({
      what: DELETION,
      call: () => successOnly(apiDeleteAccount()),
      about: { place: getMessage('navigation.Main.account') },
      // Looks up whether the account is gone, from the second item of the answer.
      look: async () => isDeleted((await apiFetchMe())[1]),
    })
    if (!isGone) return
    if (isClosed.current || !isSameUser())
      return leaveEndedSession(userId, { status: ApiStatus.UserDeleted })
    // The button that closes the sheet comes up under the finger.
    breakTouches()
    onNextStep()
  }

  return {
    ...state,
    isDeleting,
    onNextStep,
    deleteAccount,
    afterClosing() {
      isClosed.current = true
      // Before STEP_3 nothing is known to be deleted, so closing signs nobody out.
      if (state.deleteStep === DeleteSTEP.STEP_3) logoutEndedUser(userId, true)
      reset()
    },
  }
}
