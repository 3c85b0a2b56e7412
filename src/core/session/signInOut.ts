import { supportMessenger } from '@/core/device/supportMessenger'
import { initializePushNotification } from '@/core/push/initializePushNotification'
import { sendEventProcess } from '@/core/telemetry/events'
import { clearDataDogUser, removeUserCrashlytics, setLogUserLogout } from '@/core/telemetry/user'
import { clearAllAccounts, listSignIn, removeAccount } from './accounts'
import { currentUser, setCurrentUser, type UserKey } from './currentUser'

/** Makes an account current, whether it has just signed in or is chosen from the list. */
function onLogin(account: UserKey) {
  const current = currentUser()
  if (account.id === current?.id && account.accessToken === current.accessToken) return
  sendEventProcess('login__success', { id: account.id })
  listSignIn(account)
  loginForOutsideComponent(account)
}

/** The same for links and tapped notifications, which tell of it in their own way. */
export function loginForOutsideComponent({ id, accessToken }: UserKey) {
  setCurrentUser({ id, accessToken })
  // Reads the list of accounts, so it comes after every change of it.
  void initializePushNotification()
}

export { listSignIn as addAccountListForOutsideComponent }

function forgetUser() {
  supportMessenger.logout()
  clearDataDogUser()
}

function forgetEveryone() {
  setLogUserLogout()
  removeUserCrashlytics()
}

/** Signs the current user out. The first account that remains takes over. */
function onLogout() {
  const user = currentUser()
  if (!user) return
  const next = removeAccount(user.id)?.[0]
  forgetUser()
  if (!next) forgetEveryone()
  setCurrentUser(next && { id: next.id, accessToken: next.accessToken ?? '' })
}

function onClearAll() {
  forgetUser()
  forgetEveryone()
  // The list first: without a current user, the first account on it would become current.
  clearAllAccounts()
  setCurrentUser()
}

/** Ends the session of a user whom the server doesn't know any more, unless another has become current. */
export function logoutDeletedUser(userId: string) {
  if (currentUser()?.id === userId) onLogout()
}

export const useLogin = () => ({ onLogin })
export const useLogout = () => ({ onLogout, onClearAll })
