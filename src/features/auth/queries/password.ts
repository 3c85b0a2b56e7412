import { dataOrThrow } from '@/core/http/results'
import { signedInId } from '@/core/session/currentUser'
import { apiPostEditPassword } from '@/features/profile/api/editing'
import { patchMe } from '@/core/session/useMe'

/** From their first password on, a user is offered to change it. */
export const noteFirstPassword = (userId: string) => patchMe(userId, { has_password: true })

/** Gives the signed-in user another password. The first one has an empty old one. */
export async function changePassword(old: string, password: string) {
  const userId = signedInId()
  const data = await dataOrThrow(apiPostEditPassword({ old, new: password }))
  if (data?.success) noteFirstPassword(userId)
  return data
}
