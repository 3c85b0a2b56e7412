import type { ApiResult } from '@/core/http/api'
import { rememberUser, signedInId } from '@/core/session/currentUser'
import { isDoubtful } from '@/core/session/sendOnce'

/** Makes something, unless a former press that ended in silence has made it. */
export async function unlessMade<T>(
  what: string,
  find: (userId: string) => Promise<Partial<T> | undefined>,
  make: () => Promise<ApiResult<T>>,
): Promise<ApiResult<Partial<T>>> {
  if (!isDoubtful(what)) return make()
  const isSameUser = rememberUser()
  const made = await find(signedInId()).catch(() => undefined)
  if (made) return [made, undefined]
  // A request takes the token of its moment.
  return isSameUser() ? make() : [undefined, {}]
}
