import type { ApiResult } from '@/core/http/api'
import { mayPass } from '@/core/query/failedLoads'
import { rememberUser, signedInId } from './currentUser'
import { isDoubtful } from './sendOnce'

/** Makes something, unless a former press that ended in silence has made it. */
export async function unlessMade<T>(
  what: string,
  find: (userId: string) => Promise<Partial<T> | undefined>,
  make: () => Promise<ApiResult<T>>,
): Promise<ApiResult<Partial<T>>> {
  if (!isDoubtful(what)) return make()
  const isSameUser = rememberUser()
  const made = await find(signedInId()).catch(failure => {
    // Without an answer to that, it could be made twice.
    if (mayPass(failure)) throw failure
  })
  if (made) return [made, undefined]
  // A request takes the token of its moment.
  return isSameUser() ? make() : [undefined, {}]
}

const former = new Map<string, unknown>()

/**
 * What is known at a press, or was at the first of several whose end nobody knows: what has come since then may
 * have been made by any of them.
 */
export function knownBefore<T>(what: string, known: T) {
  const name = `${signedInId()} ${what}`
  if (!isDoubtful(what)) former.set(name, known)
  return former.get(name) as T
}
