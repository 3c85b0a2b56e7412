import { CACHE_KEY_DEVICE_RANDOM_ID } from '@/core/config/constants'
import { MINUTE, SECOND, wait } from '@/core/config/time'
import { apiPost } from '@/core/http/api'
import { httpClient } from '@/core/http/client'
import { getAPIEndPoint } from '@/core/http/endPoint'
import { isUnexpected, quietDataOr, quietDataOrThrow } from '@/core/http/results'
import { mayPass } from '@/core/query/failedLoads'
import { StorageKeys } from '@/core/storage/storageKeys'
import { kvGetObj, kvGetString, kvSetObj } from '@/core/storage/store'
import { sendEventError } from '@/core/telemetry/events'
import { currentLanguageCode } from '@/i18n/currentLanguage'
import {
  accountOf,
  accountsIn,
  dropAccount,
  setAccountsAndTellWidget,
  storedAccounts,
  type LoginAccount,
} from './accounts'
import { apiLogoutMe } from './me'

// What the service is told in the name of an account that needn't be the current one, again and again until it
// has heard it.

/** Signs the current user out on the server and takes them off the list; what remains comes back. */
export function removeAccount(id: string) {
  if (!kvGetString(StorageKeys.Accounts)) return undefined
  const account = accountOf(id)
  // Takes its token now, before another account becomes current. Nothing waits for the answer.
  const isHeard = quietDataOrThrow(apiLogoutMe()).then(
    () => true,
    failure => !mayPass(failure),
  )
  if (account) void tellOfSignOut(account, isHeard)
  return dropAccount(id)
}

export function clearAllAccounts() {
  const accounts = storedAccounts()
  setAccountsAndTellWidget([])
  accounts.forEach(account => void tellOfSignOut(account))
}

const FIRST_PAUSE = 10 * SECOND
const LONGEST_PAUSE = 5 * MINUTE

/** Sends again what the service hasn't heard, ever more rarely, until it has or that isn't true any more. */
async function sendLater(
  send: () => Promise<boolean>,
  isTrue: () => boolean,
  pause = FIRST_PAUSE,
): Promise<void> {
  await wait(pause)
  if (!isTrue() || (await send())) return
  return sendLater(send, isTrue, Math.min(2 * pause, LONGEST_PAUSE))
}

/**
 * Who has signed out without the service having heard of it. Until it has, it takes their tokens and sends this
 * phone their messages, with what they own in them: so they are kept until then, also over restarts.
 */
const UNHEARD = 'app-unheard-sign-outs'
const unheard = () => accountsIn(kvGetObj(UNHEARD))

const postSignOut = (account: LoginAccount) =>
  postFor(account, '/logout', 'AccountHooks__clearFirebaseToken')

async function tellOfSignOut(account: LoginAccount, isHeard = postSignOut(account)) {
  const { id, accessToken } = account
  const others = () => unheard().filter(other => other.accessToken !== accessToken)
  kvSetObj(UNHEARD, [...others(), { id, accessToken }])
  // Whoever is signed in again by then would lose the new messages.
  const isStillOut = () => !accountOf(id)
  if (!(await isHeard)) await sendLater(() => postSignOut(account), isStillOut)
  kvSetObj(UNHEARD, others())
}

/** For the start of the app: it may have ended before the service heard of a sign-out. */
export const tellOfFormerSignOuts = () =>
  unheard().forEach(account => {
    if (!accountOf(account.id)) void tellOfSignOut(account)
  })

/**
 * A request in the name of an account that needn't be the current one, without the current user's headers.
 * Gives whether there is nothing left to send.
 */
async function postFor(
  { accessToken }: LoginAccount,
  path: string,
  failureEvent: string,
  message?: { headers: Record<string, string>; body: unknown },
) {
  const deviceId = kvGetString(CACHE_KEY_DEVICE_RANDOM_ID)
  if (!accessToken || !deviceId) return true
  try {
    const { ok, status, statusText, body } = await httpClient.send({
      method: 'POST',
      url: getAPIEndPoint() + path,
      headers: {
        'content-type': 'application/json',
        'access-token': accessToken,
        'mobile-os': 'android',
        'unique-id': deviceId,
        ...message?.headers,
      },
      body: message?.body,
    })
    if (!ok) sendEventError(failureEvent, { status, message: statusText })
    return status < 500 && !isUnexpected(Object(body))
  } catch (error) {
    sendEventError(failureEvent, { error: String(error) })
    return false
  }
}

let latestRegistration: object | undefined

/** Registers the device for the push messages of every account on it. */
export function updateFirebaseToken(token: string) {
  const language = currentLanguageCode()
  const message = { headers: { Language: language, 'Display-Language': language }, body: { token } }
  latestRegistration = message
  storedAccounts().forEach(async account => {
    const register = () => postFor(account, '/firebase', 'AccountHooks__pushFirebaseToken', message)
    const isNewest = () =>
      message === latestRegistration && accountOf(account.id)?.accessToken === account.accessToken
    if (!(await register())) await sendLater(register, isNewest)
  })
}

export async function postUpdateLanguage({ accessToken }: LoginAccount, language: string) {
  if (!accessToken || !kvGetString(CACHE_KEY_DEVICE_RANDOM_ID)) return
  try {
    await quietDataOr(apiPost('/edit/prefs', { language }, accessToken), undefined)
  } catch {
    sendEventError('AccountHooks__updateLanguage')
  }
}

export const updateAccountsLanguage = (code: string = currentLanguageCode()) =>
  storedAccounts().forEach(account => postUpdateLanguage(account, code))
