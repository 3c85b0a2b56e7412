import { QueryCacheKeys } from '@/core/query/QueryCacheKeys'
import { queryClient } from '@/core/query/queryClient'
import { useStoredJson } from '@/core/storage/bindings'
import { kvGetObj, kvRemove, kvSetObj } from '@/core/storage/store'
import { StorageKeys } from '@/core/storage/storageKeys'

/** Who is current. An empty token is nobody signed in. */
export type UserKey = { id: string; accessToken: string }

// The store alone says who is current, and is asked at the moment of use. Nothing else remembers it,
// so no request can leave with the token of somebody who isn't current any more.
export const currentUser = () => kvGetObj<UserKey>(StorageKeys.UserKey) ?? undefined

/** What the client sends as `access-token`. */
export const currentToken = () => currentUser()?.accessToken || undefined

const signedIn = (user?: UserKey) => (user?.accessToken && user.id) || ''

/** The id of the signed-in user; empty while there is none. */
export const signedInId = () => signedIn(currentUser())
export const useSignedInId = () => signedIn(useStoredJson<UserKey>(StorageKeys.UserKey)[0])

export function setCurrentUser(user?: UserKey) {
  if (!user) return kvRemove(StorageKeys.UserKey)
  kvSetObj(StorageKeys.UserKey, user)
  // What was known of this user may be from before they changed it elsewhere.
  void queryClient.invalidateQueries({ queryKey: QueryCacheKeys.mine.getMe(user.id) })
}

export function useUserKey() {
  const [userKey] = useStoredJson<UserKey>(StorageKeys.UserKey)
  const isLogin = Boolean(userKey?.accessToken)
  return {
    userKey,
    setUserKey: setCurrentUser,
    isLogin,
    isMe: (id?: string) => isLogin && Boolean(userKey?.id) && id === userKey?.id,
  }
}
