import { createEmitter } from '@/core/device/emitter'
import { inAppBrowser } from '@/core/device/inAppBrowser'
import { startOverForNextUser } from '@/core/navigation/navigation'
import { QueryCacheKeys } from '@/core/query/QueryCacheKeys'
import { queryClient } from '@/core/query/queryClient'
import { forgetAccount } from '@/core/state/cells'
import { useStoredJson } from '@/core/storage/bindings'
import { StorageKeys } from '@/core/storage/storageKeys'
import { kvGetObj, kvRemove, kvSetObj } from '@/core/storage/store'

/** Who is current. An empty token is nobody signed in. */
export type UserKey = { id: string; accessToken: string }

// The store alone says who is current, and is asked at the moment of use. Nothing else remembers it,
// so no request can leave with the token of somebody who isn't current any more.
export const currentUser = () => whole(kvGetObj<UserKey>(StorageKeys.UserKey))

/** What is stored may be damaged: a token without an id is nobody's. */
const whole = (stored?: UserKey | null) => (stored?.id ? stored : undefined)

/** What the client sends as `access-token`. */
export const currentToken = () => currentUser()?.accessToken || undefined

const signedIn = (user?: UserKey) => (user?.accessToken && user.id) || ''

/** The id of the signed-in user; empty while there is none. */
export const signedInId = () => signedIn(currentUser())
export const useSignedInId = () => signedIn(useStoredJson<UserKey>(StorageKeys.UserKey)[0])

const switches = createEmitter<void>()
let switchCount = 0
switches.listen(() => void (switchCount += 1))

/**
 * Makes a user current, or nobody. What was open for another user closes with it, so this is the one
 * place that writes who is current; whoever calls it then opens what is next.
 */
export function setCurrentUser(user?: UserKey, isSigningIn = false) {
  const formerId = signedInId()
  if (user) {
    kvSetObj(StorageKeys.UserKey, user)
    // What was known of this user may be from before they changed it elsewhere.
    void queryClient.invalidateQueries({ queryKey: QueryCacheKeys.mine.getMe(user.id) })
  } else {
    kvRemove(StorageKeys.UserKey)
  }
  if (signedInId() === formerId) return
  forgetAccount()
  // A page of the web site stays signed in as whoever opened it.
  inAppBrowser.close()
  if (formerId) startOverForNextUser(isSigningIn)
  switches.emit()
}

/** Waits until an account is the current one, which may be at once. A guest has none to come back to. */
export const whenCurrent = (userId: string) =>
  new Promise<void>(done => {
    if (userId === '' || userId === signedInId()) return done()
    const stop = switches.listen(() => {
      if (userId !== signedInId()) return
      stop()
      done()
    })
  })

/**
 * For what can't be undone: called when it is opened, it gives the question that is asked right before
 * each request, whether the user for whom it was opened is still the current one. Whoever has left and come
 * back isn't: what was open for them is closed.
 *
 * `const [isSameUser] = useState(rememberUser)`
 */
export function rememberUser() {
  const userId = signedInId()
  const count = switchCount
  return () => signedInId() === userId && count === switchCount
}

export function useUserKey() {
  const [stored] = useStoredJson<UserKey>(StorageKeys.UserKey)
  const userKey = whole(stored)
  const isLogin = Boolean(userKey?.accessToken)
  return {
    userKey,
    setUserKey: setCurrentUser,
    isLogin,
    isMe: (id?: string) => isLogin && id === userKey?.id,
  }
}
