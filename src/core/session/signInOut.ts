import { SECOND, wait } from '@/core/config/time'
import { supportMessenger } from '@/core/device/supportMessenger'
import { tellOfSuccess } from '@/core/feedback/tellOfSuccess'
import { quietDataOrThrow } from '@/core/http/results'
import { leaveLoginBeneath } from '@/core/navigation/navigation'
import { initializePushNotification } from '@/core/push/initializePushNotification'
import { clearNotifications } from '@/core/push/messages'
import { queryClient } from '@/core/query/queryClient'
import { sendEventProcess } from '@/core/telemetry/events'
import { clearDataDogUser, removeUserCrashlytics, setLogUserLogout } from '@/core/telemetry/user'
import { getMessage } from '@/i18n/getMessage'
import { clearAllAccounts, removeAccount } from './accountCalls'
import { dropAccount, listSignIn, storedAccounts, updateAccount } from './accounts'
import { currentUser, setCurrentUser, signedInId, type UserKey } from './currentUser'
import { forgetDrafts } from './drafts'
import { apiFetchMe } from './me'

/** Makes an account current, whether it has just signed in or is chosen from the list. */
function onLogin(account: UserKey) {
  const current = currentUser()
  if (account.id === current?.id && account.accessToken === current.accessToken) return
  sendEventProcess('login__success', { id: account.id })
  listSignIn(account)
  loginForOutsideComponent(account)
}

/** Makes an account current for a link or a tapped notification, which tells of it in its own way. */
export function loginForOutsideComponent({ id, accessToken }: UserKey, isSigningIn = true) {
  setCurrentUser({ id, accessToken }, isSigningIn)
  // Reads the list of accounts, so it comes after every change of it.
  void initializePushNotification()
}

/** Also for the list of accounts: of whoever isn't current nothing else brings the details. */
async function loadName({ id, accessToken }: UserKey) {
  const me = await quietDataOrThrow(apiFetchMe(accessToken))
  if (!me) return undefined
  const { name, thumbnail, network, email } = me
  updateAccount(id, { name, thumbnail, network, email })
  return name
}

/** A slow answer keeps nobody from hearing of it. */
async function tellOfAccount(text: string, account: UserKey) {
  const name = await Promise.race([loadName(account).catch(() => {}), wait(3 * SECOND)])
  tellOfSuccess(text, name ?? undefined)
}

/** For a sign-in that ends when the user has gone on: it takes nobody's place, and nobody from their screen. */
export function signInUnseen(account: UserKey, text = getMessage('Auth.Login.success')) {
  const current = signedInId()
  if (current && current !== account.id) {
    listSignIn(account)
    void initializePushNotification({ mayAsk: false })
  } else onLogin(account)
  leaveLoginBeneath()
  void tellOfAccount(text, account)
}

export { listSignIn as addAccountListForOutsideComponent }

function forgetUser() {
  supportMessenger.logout()
  clearDataDogUser()
}

const forgetRecords = (userId: string) =>
  queryClient.removeQueries({ predicate: ({ queryKey }) => queryKey.includes(userId) })

/** Nobody is left. Whoever takes up the phone next needn't see what the last one was told. */
function forgetEveryone() {
  setLogUserLogout()
  removeUserCrashlytics()
  void clearNotifications()
}

/** The first account that remains takes over. */
function leaveUser(user: UserKey) {
  const next = removeAccount(user.id)?.[0]
  forgetUser()
  if (!next) forgetEveryone()
  setCurrentUser(next && { id: next.id, accessToken: next.accessToken ?? '' })
  forgetRecords(user.id)
}

/** Signs the current user out. */
function onLogout() {
  const user = currentUser()
  if (!user) return
  leaveUser(user)
  forgetDrafts(user.id)
}

function onClearAll() {
  forgetUser()
  forgetEveryone()
  const userIds = storedAccounts().map(({ id }) => id)
  // The list first: without a current user, the first account on it would become current.
  clearAllAccounts()
  setCurrentUser()
  userIds.forEach(userId => {
    forgetRecords(userId)
    forgetDrafts(userId)
  })
}

/**
 * Signs out a user whom the service doesn't take any more; whoever else is current stays so. What they were writing
 * is there when they sign in again, which a deleted account never does.
 */
export function logoutEndedUser(userId: string, isDeleted = false) {
  const user = currentUser()
  if (user?.id === userId) leaveUser(user)
  else {
    dropAccount(userId)
    forgetRecords(userId)
  }
  if (isDeleted) forgetDrafts(userId)
}

export const useLogin = () => ({ onLogin })
export const useLogout = () => ({ onLogout, onClearAll })
