import { dataOrThrow } from '@/core/http/results'
import { patch } from '@/core/query/patch'
import { QueryCacheKeys } from '@/core/query/QueryCacheKeys'
import { signedInId } from '@/core/session/currentUser'
import type { MeRecord } from '@/core/session/me'
import { apiPostEditPassword } from '@/core/session/profile'

/** From their first password on, a user is offered to change it. */
export const noteFirstPassword = (userId: string) =>
  patch<MeRecord>(QueryCacheKeys.mine.getMe(userId), me => me && { ...me, has_password: true })

/** Gives the signed-in user another password. The first one has an empty old one. */
export async function changePassword(old: string, password: string) {
  const userId = signedInId()
  const data = await dataOrThrow(apiPostEditPassword({ old, new: password }))
  if (data?.success) noteFirstPassword(userId)
  return data
}
