import { successOnly, tellOfFailure } from '@/core/http/results'
import { askOnce } from '@/core/query/reload'
import { isDoubtful, sendOnce, useIsUnderWay } from '@/core/session/sendOnce'
import { meOf, patchMe, reloadMe } from '@/core/session/useMe'
import { apiPostEditPassword } from '@/features/profile/api/editing'

/** From their first password on, a user is offered to change it. */
export const noteFirstPassword = (userId: string) => patchMe(userId, { has_password: true })

const CHANGE = 'change password'
export const useIsPasswordUnderWay = () => useIsUnderWay(CHANGE)

/** Gives the signed-in user another password. The first one has an empty old one. */
export const changePassword = (
  old: string,
  password: string,
  tell: (failure: unknown) => void = tellOfFailure,
) =>
  sendOnce({
    what: CHANGE,
    call: () => successOnly(apiPostEditPassword({ old, new: password })),
    // Which password a user has can't be seen, only that there is a first one. An earlier press may have set that.
    look:
      old === '' && !isDoubtful(CHANGE)
        ? async userId => (await askOnce(meOf(userId)))?.has_password
        : undefined,
    apply: noteFirstPassword,
    tell(failure) {
      // There may be a first one by now, which is why another is refused.
      if (old === '') void reloadMe()
      tell(failure)
    },
  })
