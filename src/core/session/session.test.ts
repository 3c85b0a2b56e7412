/*
 * Runs the account hooks together, as the app does, against a faked service, and checks who is
 * current, which token each request carries and what the widget and the watching services are
 * told. Accounts and the current user live in storage and the records in the query cache, so a
 * test can prepare a former run by writing to storage before `startApp`. Sign-ins and sign-outs go
 * through the hooks within `act`, and `sent` then shows the requests in the order they were made.
 * Storage and cache outlive a test, which is why they are emptied after each.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native'
import { CACHE_KEY_DEVICE_RANDOM_ID } from '@/core/config/constants'
import { trace } from '@/core/device/trace'
import { ApiStatus, apiGet } from '@/core/http/api'
import { httpClient } from '@/core/http/client'
import { KEY_API_ENDPOINT_TYPE, KEY_ENABLE_DEVELOPER_MODE } from '@/core/http/developerSettings'
import { clearNavigationQueue, NavigationQueue } from '@/core/navigation/navigation'
import { queryClient } from '@/core/query/queryClient'
import { cellStore, hasSeenNewCopyTradingKey } from '@/core/state/cells'
import { StorageKeys } from '@/core/storage/storageKeys'
import { kvGetString, kvRemove, kvSetBoolean, kvSetObj, kvSetString } from '@/core/storage/store'
import { widget } from '@/core/widget/nativeWidget'
import { fakeService, httpStatus, refusal, type Answer } from '@/testing/fakeService'
import { ann, ben, cleo } from '@/testing/people'
import { withQueries } from '@/testing/withQueries'
import { tellOfFormerSignOuts, updateAccountsLanguage, updateFirebaseToken } from './accountCalls'
import { dropAccount, useAccounts } from './accounts'
import { currentToken, useUserKey, type UserKey } from './currentUser'
import { isOn, type MeRecord } from './me'
import { useLogin, useLogout } from './signInOut'
import { reloadMe, useMe } from './useMe'
import { useCallMeAndHandleResponse, useInitUserKey } from './userStartUp'
import { useUpdateMePreference } from './useUpdateMePreference'

jest.mock('@/core/device/updates', () => ({ updates: { running: () => ({ id: '' }) } }))
jest.mock('@/core/device/notificationPermission', () => ({
  notificationPermission: { check: async () => 'granted' },
}))
jest.mock('@/core/device/pushMessaging', () => ({
  pushMessaging: { getToken: async () => 'push-token' },
}))
// Looking for what the phone shows would load the real one.
jest.mock('@/core/push/messages', () => ({ clearNotifications: async () => {} }))
jest.mock('@/core/widget/nativeWidget', () => ({
  widget: { setLoginAccounts: jest.fn(), getCountWidgets: () => 0 },
}))

const nameOf = (token?: string) => token?.split('-')[0]
/**
 * The record is made from the token of the request: “ben-1” gives the user “ben”. So a record that
 * shows up under the wrong user betrays a request with the wrong token.
 */
const record: Answer = ({ token }) => ({ id: nameOf(token), name: nameOf(token), network: 'gmail' })

/** The app as far as accounts go. */
const startApp = () =>
  renderHook(() => {
    // The start-up hooks come first, as the others read what they set up. Tests read `app.current`
    // afresh after each step, because it is replaced with each render.
    useInitUserKey()
    useCallMeAndHandleResponse()
    return {
      ...useUserKey(),
      ...useAccounts(),
      ...useLogin(),
      ...useLogout(),
      ...useUpdateMePreference(),
      me: useMe().me,
    }
  }, withQueries).result

const tokensOf = (accounts: readonly UserKey[]) => accounts.map(account => account.accessToken)
/**
 * One list of tokens for each call to the widget, oldest first; the accounts reach it as JSON
 * text.
 */
const widgetAccounts = () =>
  jest.mocked(widget.setLoginAccounts).mock.calls.map(([text]) => tokensOf(JSON.parse(text)))

beforeEach(() => {
  kvSetString(CACHE_KEY_DEVICE_RANDOM_ID, 'device')
  // The function itself is handed over, not its value, so that a request takes the token of
  // whoever is current when it is sent.
  httpClient.setHeader('access-token', currentToken)
})

afterEach(() => {
  // A record left in the cache would show at once in the next test, since the same people sign in
  // again. `clearAllMocks` at the end forgets the calls but keeps what the mocks do.
  queryClient.clear()
  kvRemove(StorageKeys.UserKey)
  kvRemove(StorageKeys.Accounts)
  jest.clearAllMocks()
})

test('the first request after a switch carries the new token, and each user keeps their own record', async () => {
  const { sent } = fakeService({ 'GET /me': record })
  const app = startApp()
  act(() => app.current.onLogin(ann))
  await waitFor(() => expect(app.current.me?.name).toBe('ann'))
  // The request follows the sign-in within the same `act`, without waiting for a render in
  // between, so a token that only a render brought up to date would still be Ann's.
  await act(async () => {
    app.current.onLogin(ben)
    await apiGet('/first')
  })
  expect(sent('GET /first')[0]?.token).toBe('ben-1')
  await waitFor(() => expect(app.current.me?.name).toBe('ben'))
  act(() => app.current.onLogin(ann))
  // There is no waiting here: Ann's record has to come from the cache, where Ben's must not have
  // replaced it.
  expect(app.current.me?.name).toBe('ann')
})

test('the greeting of a new copy ends with its account', () => {
  const { current } = startApp()
  act(() => current.onLogin(ann))
  cellStore.set(hasSeenNewCopyTradingKey, true)
  act(() => current.onLogin(ann))
  expect(cellStore.get(hasSeenNewCopyTradingKey)).toBe(true)
  act(() => current.onLogin(ben))
  expect(cellStore.get(hasSeenNewCopyTradingKey)).toBe(false)
})

test('signing out ends the own session only, and the first account that remains takes over', async () => {
  const { sent } = fakeService({ 'GET /me': record })
  const app = startApp()
  for (const user of [ann, ben, cleo]) act(() => app.current.onLogin(user))
  // Ben becomes current but keeps his place in the list: Ann, Ben, Cleo. After his sign-out the
  // first that remains is Ann, not Cleo, who signed in last; after Ann's it is Cleo, and then
  // nobody.
  act(() => app.current.onLogin(ben))

  act(() => app.current.onLogout())
  expect(app.current.userKey).toEqual(ann)
  act(() => app.current.onLogout())
  expect(app.current.userKey).toEqual(cleo)
  act(() => app.current.onLogout())
  expect(app.current.userKey).toBeUndefined()

  await act(() => apiGet('/last'))
  expect(sent('POST /logout').map(({ token }) => token)).toEqual(['ben-1', 'ann-1', 'cleo-1'])
  expect(sent('GET /last')[0]?.headers).not.toHaveProperty('access-token')
  expect(widgetAccounts().slice(-3)).toEqual([['ann-1', 'cleo-1'], ['cleo-1'], []])
})

test('the widget learns of an account that is added without becoming the current one', () => {
  fakeService({ 'GET /me': record })
  const app = startApp()
  act(() => app.current.appendAccount(ben))
  expect(app.current.userKey).toBeUndefined()
  expect(widgetAccounts()).toEqual([[ben.accessToken]])
})

test('signing out of all accounts ends each session with its own token and leaves nobody', async () => {
  const { sent } = fakeService({ 'GET /me': record })
  const app = startApp()
  for (const user of [ann, ben]) act(() => app.current.onLogin(user))
  await act(async () => app.current.onClearAll())
  // Two different tokens show that each sign-out brings its own, rather than that of the current
  // user.
  expect(sent('POST /logout').map(({ token }) => token)).toEqual(['ann-1', 'ben-1'])
  expect(app.current).toMatchObject({ userKey: undefined, accounts: [], isLogin: false })
})

test.each([
  ['never reached the service', () => Promise.reject(new Error('no network'))],
  ['the service says to have failed at', () => refusal(5000)],
])('a sign-out that %s is told again, unless the account is back', async (_what, answer) => {
  jest.useFakeTimers()
  let isOffline = true
  const { sent } = fakeService({ 'GET /me': record, 'POST /logout': () => isOffline && answer() })
  const app = startApp()
  for (const user of [ann, ben, cleo]) act(() => app.current.onLogin(user))
  act(() => app.current.onLogout())
  await act(async () => app.current.onClearAll())
  // Ben is back under a new token before the connection is. His old sign-out is then dropped, so
  // “ben-1” must be missing from the second round.
  act(() => app.current.onLogin({ id: 'ben', accessToken: 'ben-2' }))
  isOffline = false
  await act(() => jest.advanceTimersByTimeAsync(60_000))
  const ended = sent('POST /logout').map(({ token }) => token)
  expect(ended.slice(0, 3)).toEqual(['cleo-1', 'ann-1', 'ben-1'])
  // The first three requests are the failed tries, in the order of signing out. The order of the
  // repeats isn't fixed, hence the sorting; each comes once, because the service answers by now.
  expect(ended.slice(3).sort()).toEqual(['ann-1', 'cleo-1'])
  jest.useRealTimers()
})

test('a sign-out that the service has not heard of when the app ends is told at the next start', async () => {
  jest.useFakeTimers()
  let isOffline = true
  const { sent } = fakeService({
    'GET /me': record,
    'POST /logout': () => isOffline && Promise.reject(new Error('no network')),
  })
  const app = startApp()
  act(() => app.current.onLogin(ann))
  await act(async () => app.current.onLogout())
  // Plays the end of the app: a repeat that waits in memory is gone, so the next start can know of
  // the sign-out only from what was stored.
  jest.clearAllTimers()

  isOffline = false
  for (const start of ['the next', 'a later one']) {
    // The first start tells the service again, which makes two requests. The second must find
    // nothing left to tell, so the list stays at two.
    await act(async () => tellOfFormerSignOuts())
    expect([start, sent('POST /logout').map(({ token }) => token)]).toEqual([
      start,
      ['ann-1', 'ann-1'],
    ])
  }
  jest.useRealTimers()
})

test('the services that watch the app know who is signed in, and forget whoever signs out', async () => {
  fakeService({ 'GET /me': record })
  const app = startApp()
  /** What each service was last told about the user. */
  const known = () =>
    Object.fromEntries(
      trace
        .list()
        .filter(({ call }) => /^(login|logout|clear|setUser|setUserId)$/.test(call))
        .map(({ service, call, values }) => [service, [call, ...values]]),
    )
  const knowing = (name: string) => ({
    analytics: ['setUserId', name],
    crashReports: ['setUserId', name],
    monitoring: ['setUser', { id: name, name }],
    supportMessenger: ['login', name],
  })
  for (const user of [ann, ben]) {
    act(() => app.current.onLogin(user))
    await waitFor(() => expect(known()).toEqual(knowing(user.id)))
  }
  act(() => app.current.onLogout())
  // Checked without waiting, so Ann has to be announced by the time the sign-out has rendered.
  expect(known()).toEqual(knowing('ann'))
  act(() => app.current.onLogout())
  expect(known()).toEqual({
    analytics: ['clear'],
    crashReports: ['setUserId', ''],
    monitoring: ['setUser', {}],
    supportMessenger: ['logout'],
  })
})

test.each([
  ['without a current user', undefined],
  ['with one whose id is lost', { accessToken: 'ben-1' }],
])('%s, the first stored account is current from the start', (_, stored) => {
  fakeService({ 'GET /me': record })
  // Stored before `startApp`, because the current user is worked out at the start. An entry
  // without an id counts as none, even though it holds Ben's token, and the list decides.
  kvSetObj(StorageKeys.UserKey, stored)
  kvSetObj(StorageKeys.Accounts, [ann, ben])
  expect(startApp().current.userKey).toEqual(ann)
})

test('a listed account that signs in again keeps its place and details and takes the new token', async () => {
  const { sent } = fakeService({ 'GET /me': record })
  const app = startApp()
  act(() => app.current.onLogin(ann))
  // Name and network come with the record and are added to the listed account. Signing in again
  // before that would leave no details to keep, and the test would prove nothing.
  await waitFor(() => expect(app.current.accounts[0]?.name).toBe('ann'))
  act(() => app.current.onLogin(ben))
  await act(async () => app.current.onLogin({ id: 'ann', accessToken: 'ann-2' }))

  expect(app.current.accounts).toMatchObject([
    { id: 'ann', accessToken: 'ann-2', name: 'ann', network: 'gmail' },
    ben,
  ])
  expect(widgetAccounts()).toContainEqual(['ann-2', 'ben-1'])
  await waitFor(() =>
    expect(sent('POST /firebase').slice(-2)).toMatchObject([
      { token: 'ann-2', body: { token: 'push-token' } },
      { token: 'ben-1', body: { token: 'push-token' } },
    ]),
  )
})

test('a device that was signed in without a connection is registered for messages later', async () => {
  jest.useFakeTimers()
  let isConnected = false
  const { sent } = fakeService({
    'POST /firebase': () => isConnected || Promise.reject(new Error('no network')),
  })
  kvSetObj(StorageKeys.Accounts, [ann, ben])
  updateFirebaseToken('old')
  updateFirebaseToken('new')
  await jest.advanceTimersByTimeAsync(15_000)
  dropAccount('ben')
  isConnected = true
  const before = sent('POST /firebase').length
  await jest.advanceTimersByTimeAsync(600_000)
  // Exactly one request in ten minutes: the token “new” has taken the place of “old”, Ben is left
  // out since his account was dropped, and nothing is repeated after success.
  expect(sent('POST /firebase').slice(before)).toMatchObject([
    { token: 'ann-1', body: { token: 'new' } },
  ])
  jest.useRealTimers()
})

test('a new language is told to the service for each account, in its own name', async () => {
  const { sent } = fakeService()
  kvSetObj(StorageKeys.Accounts, [ann, { id: 'old', accessToken: '' }, ben])
  await act(async () => updateAccountsLanguage('ko'))
  expect(sent('POST /edit/prefs')).toMatchObject([
    { token: 'ann-1', body: { language: 'ko' } },
    { token: 'ben-1', body: { language: 'ko' } },
  ])
})

test('a deleted user is signed out, but nobody who has become current meanwhile', async () => {
  let answerAnn = () => {}
  const { sent } = fakeService({
    'GET /me': async request => {
      if (nameOf(request.token) === 'ben') return record(request)
      // Ann's answer is held back until the test calls `answerAnn`, so that it can arrive after
      // Ben has become current. Cleo is refused at once.
      if (nameOf(request.token) === 'ann') await new Promise<void>(done => (answerAnn = done))
      return refusal(ApiStatus.UserDeleted)
    },
  })
  const app = startApp()
  act(() => app.current.onLogin(ben))
  act(() => app.current.onLogin(ann))
  await waitFor(() => expect(sent('GET /me').at(-1)?.token).toBe('ann-1'))
  act(() => app.current.onLogin(ben))
  await act(async () => answerAnn())
  expect(app.current.userKey).toEqual(ben)

  act(() => app.current.onLogin(cleo))
  // Cleo is still current when her refusal comes, so she is signed out and Ben takes over. The
  // list below holds Ben alone: Ann's late refusal has removed her account too, without touching
  // him.
  await waitFor(() => expect(app.current.userKey).toEqual(ben))
  expect(tokensOf(app.current.accounts)).toEqual(['ben-1'])
})

test('what another server thinks of a token signs nobody out, also when its answer comes late', async () => {
  let answer = () => {}
  const { sent } = fakeService({
    'GET /me': async () => {
      await new Promise<void>(done => (answer = done))
      return refusal(ApiStatus.Unauthorized)
    },
  })
  kvSetBoolean(KEY_ENABLE_DEVELOPER_MODE, true)
  kvSetString(KEY_API_ENDPOINT_TYPE, 'development')
  const app = startApp()
  act(() => app.current.onLogin(ann))
  await waitFor(() => expect(sent('GET /me')).toHaveLength(1))
  // The request went out in developer mode, and the mode ends before its answer comes. The refusal
  // has to be judged by the server that was asked, not by the one in use now, or it would sign Ann
  // out.
  kvRemove(KEY_ENABLE_DEVELOPER_MODE)
  // A load that has failed tries again later, when this is over.
  jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick', 'setImmediate'] })
  await act(async () => answer())
  jest.useRealTimers()
  expect(app.current.userKey).toEqual(ann)

  // The service's own word counts.
  void act(() => void reloadMe())
  await waitFor(() => expect(sent('GET /me')).toHaveLength(2))
  await act(async () => answer())
  expect(app.current.userKey).toBeUndefined()
})

test('a setting changes in the record of the user who changed it, and only when it was saved', async () => {
  let answer: (value?: unknown) => void = () => {}
  const saved: Record<string, object> = {}
  fakeService({
    'GET /me': request => {
      const me = record(request) as MeRecord
      return { ...me, preferences: saved[me.id!] ?? {} }
    },
    'POST /edit/prefs': () => new Promise(done => (answer = done)),
  })
  const app = startApp()
  const autoJoin = () => app.current.me?.preferences?.auto_join_league
  for (const user of [ben, ann]) {
    act(() => app.current.onLogin(user))
    await waitFor(() => expect(app.current.me?.id).toBe(user.id))
  }

  const changed = app.current.mutateMePreference({ auto_join_league: true })
  // The change is still on its way when Ben takes over. Its result belongs in Ann's record, so
  // Ben's must show no such setting when the answer arrives.
  act(() => app.current.onLogin(ben))
  // The service gives the setting as 1, whereas the change was sent as true; `isOn` reads both,
  // which is why the checks go through it.
  saved[ann.id] = { auto_join_league: 1 }
  await act(async () => answer())
  expect(autoJoin()).toBeUndefined()
  await act(async () => {
    app.current.onLogin(ann)
    await changed
  })
  await waitFor(() => expect(isOn(autoJoin())).toBe(true))

  // The failed change gives undefined instead of raising, and the setting stays on as it was saved
  // last.
  const failed = app.current.mutateMePreference({ auto_join_league: false })
  answer(httpStatus(500))
  expect(await failed).toBeUndefined()
  expect(isOn(autoJoin())).toBe(true)
})

test('waiting for a reload ends when the server fails, and keeps what was known', async () => {
  let answer: Answer = record
  fakeService({ 'GET /me': request => answer(request) })
  const app = startApp()
  act(() => app.current.onLogin(ann))
  await waitFor(() => expect(app.current.me?.name).toBe('ann'))
  for (const failure of [httpStatus(500), null]) {
    answer = () => failure
    // `reloadMe` has to settle after a failed server and after an empty answer alike, or the test
    // would hang here; neither may wipe the cached name.
    await act(reloadMe)
    expect(app.current.me?.name).toBe('ann')
  }
  answer = () => ({ id: 'ann', name: 'Ann II' })
  await act(reloadMe)
  await waitFor(() => expect(app.current.me?.name).toBe('Ann II'))
})

test('an unconfirmed address is asked for once, whatever changes in the record, and no more after signing in with it', async () => {
  const me = { id: 'ann', email: 'ann@example.com', network: 'email', email_confirmed: false }
  let followers = 0
  // Only the token “ann-1” meets an unconfirmed address; Ben's and “ann-2” are confirmed.
  // `followers` changes between loads so that a test step can tell a fresh record from the cached
  // one.
  fakeService({
    'GET /me': ({ token }) => ({ ...me, followers, email_confirmed: token !== ann.accessToken }),
  })
  const app = startApp()
  act(() => app.current.onLogin(ann))
  // No navigator is rendered here, so the way to the confirmation waits in the queue, where it can
  // be read. It is emptied below so that a second one would show.
  await waitFor(() =>
    expect(NavigationQueue.held).toEqual({
      name: 'Login',
      params: {
        initialRoute: 'CodeConfirm',
        initialParams: { type: 'login', email: 'ann@example.com', isUnconfirmed: true },
      },
    }),
  )

  clearNavigationQueue()
  followers = 1
  await act(reloadMe)
  await waitFor(() => expect(app.current.me?.followers).toBe(1))
  await act(() => app.current.mutateMePreference({ auto_join_league: true }))
  // The answers to `GET /me` hold no preferences, so these come from writing the change into the
  // cached record. That makes a new record object, which must not ask again.
  await waitFor(() => expect(app.current.me?.preferences).toEqual({ auto_join_league: true }))
  act(() => app.current.onLogin(ben))
  await waitFor(() => expect(app.current.me?.email_confirmed).toBe(true))
  followers = 2
  // Ann returns with her old token, and her address is still unconfirmed. Waiting for two
  // followers makes sure that the fresh record has been seen before the queue is checked.
  act(() => app.current.onLogin(ann))
  await waitFor(() => expect(app.current.me?.followers).toBe(2))
  expect(NavigationQueue.held).toBeUndefined()
  act(() => app.current.onLogin({ id: 'ann', accessToken: 'ann-2' }))
  await waitFor(() => expect(app.current.me?.email_confirmed).toBe(true))
  expect(NavigationQueue.held).toBeUndefined()
})

test('a broken list of accounts reads as empty and stays as it is until something is written', () => {
  fakeService()
  kvSetString(StorageKeys.Accounts, '[{"id":')
  const app = startApp()
  expect(app.current.accounts).toEqual([])
  // Reading must not repair the stored text. Only the sign-in below writes, and it starts from an
  // empty list.
  expect(kvGetString(StorageKeys.Accounts)).toBe('[{"id":')
  act(() => app.current.onLogin(ann))
  expect(app.current.accounts).toEqual([ann])
})
