import { storedAccounts } from './accounts'
import { currentUser } from './currentUser'
import { loginForOutsideComponent } from './signInOut'

/** Makes the account current that something from outside is for; false when it isn't signed in here. */
export function switchToAccount(id?: string) {
  if (id === currentUser()?.id) return true
  const account = storedAccounts().find(stored => stored.id === id && stored.accessToken)
  if (account) loginForOutsideComponent(account, false)
  return account !== undefined
}
