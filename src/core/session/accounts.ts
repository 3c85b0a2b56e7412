import { useStoredJson } from '@/core/storage/bindings'
import { StorageKeys } from '@/core/storage/storageKeys'
import { kvGetObj, kvSetObj, listIn } from '@/core/storage/store'
import { setLoginAccounts } from '@/core/widget/widget'
import type { UserKey } from './currentUser'
import type { LoginNetwork } from './signIn'

type AccountDetails = { name?: string; thumbnail?: string; network?: LoginNetwork; email?: string }

/** An account that is signed in on this device; its details come with the first load of its user. */
export type LoginAccount = UserKey & AccountDetails

export const accountsIn = (stored: unknown) =>
  listIn<LoginAccount>(stored, entry => Boolean(Object(entry).id))

// Read again right before each change, so that two writers lose nothing.
export const storedAccounts = () => accountsIn(kvGetObj(StorageKeys.Accounts))

const setAccounts = (accounts: LoginAccount[]) => kvSetObj(StorageKeys.Accounts, accounts)

/** A widget that is new on the phone, or was updated with the app, knows nobody yet. */
export const tellWidgetOfAccounts = (accounts = storedAccounts()) =>
  setLoginAccounts(JSON.stringify(accounts))

export function setAccountsAndTellWidget(accounts: LoginAccount[]) {
  setAccounts(accounts)
  tellWidgetOfAccounts(accounts)
}

const replace = (account: LoginAccount, fields: Partial<LoginAccount>) =>
  setAccountsAndTellWidget(
    storedAccounts().map(entry => (entry.id === account.id ? { ...entry, ...fields } : entry)),
  )

export const accountOf = (id: string) => storedAccounts().find(account => account.id === id)

function appendAccount(account: LoginAccount) {
  if (!accountOf(account.id)) setAccountsAndTellWidget([...storedAccounts(), account])
}

/** Brings an account's details up to date; alone, a new token is no reason to write. */
export function updateAccount(id: string, fields: Partial<LoginAccount>) {
  const account = accountOf(id)
  const details = ['name', 'thumbnail', 'network', 'email'] as const
  if (account && details.some(name => account[name] !== fields[name])) replace(account, fields)
}

/** Lists the account that has just signed in. A listed one keeps its place and takes the new token. */
export function listSignIn({ id, accessToken }: UserKey) {
  const account = accountOf(id)
  if (!account) appendAccount({ id, accessToken })
  else if (account.accessToken !== accessToken) replace(account, { accessToken })
}

export function dropAccount(id: string) {
  const remaining = storedAccounts().filter(account => account.id !== id)
  setAccountsAndTellWidget(remaining)
  return remaining
}

/** The accounts that are signed in on this device, in the order in which they were added. */
export function useAccounts() {
  const [stored] = useStoredJson(StorageKeys.Accounts)
  return {
    accounts: accountsIn(stored),
    setAccounts,
    appendAccount,
    updateAccount,
  }
}
