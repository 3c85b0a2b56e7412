/*
 * Runs the whole way of an exchange's authorization, from the opened page to the link that comes
 * back, against a fake service. `open` begins a flow and reads its mark from the address that was
 * handed to a browser; a test then builds the return link with that mark and gives it to
 * `handleAppUrl`. Results are read from the requests sent, the current user, the stored accounts,
 * the alerts and the navigation that is held in the queue. The answer of `handleAppUrl` comes at
 * once, while the sign-in goes on, so most tests wait for `settled` before they look.
 */
import { DAY, MINUTE, SECOND } from '@/core/config/time'
import { inAppBrowser } from '@/core/device/inAppBrowser'
import { links } from '@/core/device/links'
import { Alert } from '@/core/feedback/Alert'
import { currentToast } from '@/core/feedback/showToast'
import { clearNavigationQueue, NavigationQueue, navigationRef } from '@/core/navigation/navigation'
import { initializePushNotification } from '@/core/push/initializePushNotification'
import { storedAccounts } from '@/core/session/accounts'
import { currentUser, setCurrentUser } from '@/core/session/currentUser'
import { cellStore } from '@/core/state/cells'
import { StorageKeys } from '@/core/storage/storageKeys'
import { kvRemove, kvSetObj } from '@/core/storage/store'
import { fakeService, refusal } from '@/testing/fakeService'
import { handleAppUrl } from './handleAppUrl'
import { openAuthorizationPage } from './openAuthorizationPage'

/**
 * Each call gives another id, so two pages never share a mark.
 */
let ids = 0
jest.mock('@/core/device/randomId', () => ({ uuid: () => `id-${(ids += 1)}` }))
jest.mock('@/core/device/links', () => ({ links: { open: jest.fn(async () => {}) } }))
jest.mock('@/core/device/inAppBrowser', () => ({
  inAppBrowser: { isAvailable: async () => true, open: jest.fn(async () => {}), close: jest.fn() },
}))
jest.mock('@/core/push/initializePushNotification', () => ({
  initializePushNotification: jest.fn(async () => {}),
}))

const showAlert = jest.fn()
Alert.setRef({ show: showAlert, hide() {} })

const newcomer = { user_id: '7', access_token: 'token-7', is_first: true }

/** Opens the page of an exchange; returns the mark that its way back has to carry. */
async function open(...[purpose, exchange]: Parameters<typeof openAuthorizationPage>) {
  await openAuthorizationPage(purpose, exchange, `https://exchange.example/${exchange}?client=1`)
  // Either browser may have got the page: Coinbase's sign-in opens in the app, the others go to
  // the system. Calls to the in-app browser stand last in this list, so a test that uses both gets
  // the in-app address, even if the system's is newer.
  const opened = [jest.mocked(links.open), jest.mocked(inAppBrowser.open)]
  const address = opened.flatMap(opener => opener.mock.calls.flat()).at(-1) ?? ''
  return new URL(address).searchParams.get('state')
}

/**
 * A timer runs only after the promises that are ready have been worked off. It needs the real
 * clock: under fake timers this would wait until somebody advances them.
 */
const settled = () => new Promise(resolve => setTimeout(resolve))

// The begun flows stay in the store from test to test. That doesn't disturb the next one, since a
// return is matched by its own mark.
beforeEach(() => {
  jest.clearAllMocks()
  clearNavigationQueue()
  kvRemove(StorageKeys.UserKey)
  kvRemove(StorageKeys.Accounts)
})

// Done here and not at the end of the test, so that a failed expectation doesn't leave the fake
// clock to the tests after it.
afterEach(() => jest.useRealTimers())

test('the return from a page that was opened here signs in, once', async () => {
  const { sent } = fakeService({ 'POST /signin/okx': () => newcomer })
  const link = `qor://login/okx?code=abc&state=${await open('login', 'okex')}`

  // Both calls run before any answer of the service. The second one is refused all the same,
  // because the flow leaves the store at once and not when the sign-in is done. The path says
  // "okx" while the flow was begun for "okex"; the return is translated before the two are
  // compared.
  expect([handleAppUrl(link), handleAppUrl(link)]).toEqual([true, false])
  await settled()

  expect(sent('POST /signin/okx').map(({ body }) => body)).toEqual([
    { code: 'abc', redirect_url: 'qor://login/okx' },
  ])
  expect(currentUser()).toEqual({ id: '7', accessToken: 'token-7' })
  expect(NavigationQueue.held).toEqual({ name: 'AddNickname', params: { isNetwork: true } })
})

test('that somebody is being signed in is said as long as it is true', async () => {
  // Only a placeholder until the request arrives; from then on it is the function that lets the
  // service answer.
  let answer = (_user: object) => {}
  fakeService({ 'POST /signin/okx': () => new Promise(done => (answer = done)) })
  const link = `qor://login/okx?code=abc&state=${await open('login', 'okex')}`
  jest.useFakeTimers()
  handleAppUrl(link)
  await jest.advanceTimersByTimeAsync(25 * SECOND)
  expect(cellStore.get(currentToast)?.isVisible).toBe(true)
  answer(newcomer)
  // Advancing by nothing still lets the waiting promises go on, and with them the step that takes
  // the toast away.
  await jest.advanceTimersByTimeAsync(0)
  expect(cellStore.get(currentToast)?.isVisible).toBe(false)
})

test('a sign-in that ends when the user has gone elsewhere only joins the list of accounts', async () => {
  const ann = { id: 'ann', accessToken: 'token-ann' }
  kvSetObj(StorageKeys.Accounts, [ann])
  setCurrentUser(ann)
  let place = 'log-in'
  jest.spyOn(navigationRef, 'isReady').mockReturnValue(true)
  jest
    .spyOn(navigationRef, 'getCurrentRoute')
    .mockImplementation(() => ({ key: place, name: 'Login' }))
  fakeService({
    'POST /signin/okx': () => {
      // The user moves while the request is under way: after the place was remembered, before the
      // answer is looked at.
      place = 'a bot'
      return newcomer
    },
  })
  handleAppUrl(`qor://login/okx?code=abc&state=${await open('login', 'okex')}`)
  await settled()
  jest.restoreAllMocks()

  expect(currentUser()).toEqual(ann)
  expect(storedAccounts().map(({ id }) => id)).toEqual(['ann', '7'])
  // Its messages come here too.
  expect(initializePushNotification).toHaveBeenCalledWith({ mayAsk: false })
  expect(NavigationQueue.held).toBeUndefined()
})

const again = expect.objectContaining({ message: expect.stringContaining('Please try again.') })

// The third column is how much later the link comes, the fourth the calls of the alert: [[again]]
// is one call with one argument. Both limits are hit exactly. At 15 minutes a flow has run out but
// is still known, so the user is told; at a day it is no longer known, and the return is like one
// that nobody asked for.
test.each([
  ['for another purpose', 'qor://register/okx', 0, []],
  ['of another exchange', 'qor://login/binance', 0, []],
  ['after 15 minutes', 'qor://login/okx', 15 * MINUTE, [[again]]],
  ['after a day', 'qor://login/okx', DAY, []],
])(
  'a return %s is not taken, and only one that has run out is told of, once',
  async (_what, address, later, told) => {
    const { seen } = fakeService()
    const link = `${address}?code=abc&state=${await open('login', 'okex')}`
    // Set after the page was opened, so the flow keeps its real time and is at least `later` old.
    const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + later)

    // The late return is told of once because the first call removes its flow; the second finds
    // none and stays silent.
    expect([handleAppUrl(link), handleAppUrl(link)]).toEqual([false, false])
    await settled()
    clock.mockRestore()
    // The browser is closed before the return is judged, so a refused one closes it too.
    expect(inAppBrowser.close).toHaveBeenCalled()
    expect(seen).toEqual([])
    expect(NavigationQueue.held).toBeUndefined()
    expect(showAlert.mock.calls).toEqual(told)
  },
)

test.each([
  ['a refusal', refusal(5000, 'Not today'), 'Not today'],
  ['an answer without a token', { user_id: '7' }, expect.any(String)],
])('%s is shown and signs nobody in', async (_what, answer, message) => {
  fakeService({ 'POST /signin/coinbase': () => answer })
  const state = await open('login', 'coinbase')
  expect(inAppBrowser.open).toHaveBeenCalled()

  handleAppUrl(`qor://?link=coinbase_login&code=abc&state=${state}`)
  await settled()

  expect(showAlert).toHaveBeenCalledWith(expect.objectContaining({ message }))
  expect(currentUser()).toBeUndefined()
})

test('a fast key goes on in its screen, a Coinbase key is registered at once', async () => {
  const { sent } = fakeService()
  handleAppUrl(`qor://register/okx?code=abc&state=${await open('register', 'okex')}`)
  // Looked at without waiting: the code is only handed to the screen, and nothing is sent yet.
  // Nobody is signed in, neither when the page opens nor on the way back, which counts as the same
  // account.
  expect(NavigationQueue.held).toEqual({
    name: 'ApiCreateContainer',
    params: { exchange: 'okex', code: 'abc' },
  })

  handleAppUrl(
    `qor://?link=coinbase_api_connect&code=c&state=${await open('register', 'coinbase')}`,
  )
  await settled()
  // The list holds one request, so the code of the first exchange hasn't been sent along the way.
  expect(sent('POST /key').map(({ body }) => body)).toEqual([
    { exchange: 'coinbase', access_key: 'c' },
  ])
  expect(NavigationQueue.held?.name).toBe('ApiList')
})

// In both rounds Ann opens the page and Ben is current when the link comes. While Ann is stored,
// the app switches back to her and takes the key; once only Ben is stored, the switch fails, the
// return is refused and Ben stays.
test('a key goes to the account that asked for it, or to none', async () => {
  const [ann, ben] = ['ann', 'ben'].map(id => ({ id, accessToken: `token-${id}` }))
  const connect = async () => {
    setCurrentUser(ann)
    const state = await open('register', 'binance')
    setCurrentUser(ben)
    return handleAppUrl(`qor://register/binance?code=abc&state=${state}`)
  }
  kvSetObj(StorageKeys.Accounts, [ann, ben])
  expect([await connect(), currentUser()]).toEqual([true, ann])
  kvSetObj(StorageKeys.Accounts, [ben])
  expect([await connect(), currentUser()]).toEqual([false, ben])
})
