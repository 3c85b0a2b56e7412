import { successOnly } from '@/core/http/results'
import { askOnce } from '@/core/query/reload'
import { sendOnce } from '@/core/session/sendOnce'
import { apiPostEditPassword } from '@/features/profile/api/editing'
import { meOf, patchMe } from '@/core/session/useMe'

/** From their first password on, a user is offered to change it. */
export const noteFirstPassword = (userId: string) => patchMe(userId, { has_password: true })

/** Gives the signed-in user another password. The first one has an empty old one. */
export const changePassword = (old: string, password: string, tell?: (failure: unknown) => void) =>
  sendOnce({
    what: 'change password',
    call: () => successOnly(apiPostEditPassword({ old, new: password })),
    // Whether a password has been replaced by another can't be seen.
    look: async userId => old === '' && (await askOnce(meOf(userId)))?.has_password,
    apply: noteFirstPassword,
    tell,
  })
