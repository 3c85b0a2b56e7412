/*
 * Checks where an address ends up: in the in-app browser, with the system, or nowhere. Both ways
 * out are mocked, and `opened` lists the addresses that each of them got, so an expectation also
 * shows that nothing else was opened. The later tests use the app's own web site and help centre,
 * whose addresses are changed before they open.
 */
import { serviceLinks } from '@/core/config/serviceLinks'
import { inAppBrowser } from '@/core/device/inAppBrowser'
import { links } from '@/core/device/links'
import { parseAndHandleAction } from '@/core/push/parseAndHandleAction'
import { setCurrentUser } from '@/core/session/currentUser'
import { StorageKeys } from '@/core/storage/storageKeys'
import { kvSetObj } from '@/core/storage/store'
import { fakeService } from '@/testing/fakeService'
import { openWeb } from './openWeb'

jest.mock('@/core/device/links', () => ({ links: { open: jest.fn(async () => {}) } }))
jest.mock('@/core/device/inAppBrowser', () => ({
  inAppBrowser: {
    isAvailable: jest.fn(async () => true),
    open: jest.fn(async () => {}),
    close() {},
  },
}))

const page = 'https://news.example/today?id=7'

beforeEach(() => jest.clearAllMocks())

const opened = () => ({
  inApp: jest.mocked(inAppBrowser.open).mock.calls.flat(),
  bySystem: jest.mocked(links.open).mock.calls.flat(),
})

test('a page opens in the app, and its caller hears when it is closed', async () => {
  const onClose = jest.fn()
  await openWeb(page, true, onClose)
  expect(opened()).toEqual({ inApp: [page], bySystem: [] })
  expect(onClose).toHaveBeenCalledTimes(1)
})

test('the system opens a page that the in-app browser fails to open, or may not', async () => {
  // The failed attempt is recorded as well, which is why the page stands in both lists though only
  // the system opened it.
  jest.mocked(inAppBrowser.open).mockRejectedValueOnce(new Error('closed'))
  await openWeb(page)
  expect(opened()).toEqual({ inApp: [page], bySystem: [page] })
  jest.clearAllMocks()
  await openWeb(page, false)
  expect(opened()).toEqual({ inApp: [], bySystem: [page] })
})

// None of these is a web page, so the in-app browser is never tried. The kinds that may leave go
// to the system unchanged; the others are dropped without an error, among them a link of the app's
// own that names no known action.
test.each([
  [`mailto:${serviceLinks.supportEmail}`, true],
  ['tel:+8221234567', true],
  ['market://details?id=app', true],
  ['', false],
  ['javascript:alert(1)', false],
  ['intent://scan/#Intent;scheme=zxing;end', false],
  ['file:///sdcard/notes.txt', false],
  ['qor://x?link=of_tomorrow', false],
])('whether "%s" leaves the app: %s', async (address, leaves) => {
  await openWeb(address)
  expect(opened()).toEqual({ inApp: [], bySystem: leaves ? [address] : [] })
})

const { web, helpCentre, messengerHelpCentre } = serviceLinks

// The "/ko" is dropped and the token is put where the page expects it: in the path for the wallet,
// in the query for the points. The last address comes out as it went in, since another token would
// replace the one it has.
test.each([
  ['/ko/account/wallet?id=7', '/en/middleware/account/wallet/fresh?id=7'],
  ['/account/point?id=7', '/en/account/point?id=fresh&user_id=7'],
  // This one has its token already.
  ['/account/point?id=fresh&user_id=7', '/account/point?id=fresh&user_id=7'],
])('%s of the web site opens as %s', async (path, address) => {
  fakeService({ 'POST /refresh/token': () => ({ refresh_token: 'fresh' }) })
  setCurrentUser({ id: '7', accessToken: 'mine' })
  await openWeb(web + path)
  // The token is fetched in the background, so the page opens only after the promises have been
  // worked off.
  await new Promise(resolve => setTimeout(resolve))
  expect(opened().inApp).toEqual([web + address])
})

test("a tapped message opens the user's own points, and a made-up one no stranger's", async () => {
  fakeService({ 'POST /refresh/token': () => ({ refresh_token: 'fresh' }) })
  const me = { id: '7', accessToken: 'mine' }
  setCurrentUser(me)
  kvSetObj(StorageKeys.Accounts, [me])
  // The stranger's id comes first, and the messages are handled one after the other. One address
  // in the list therefore means that the first message opened nothing and didn't hinder the
  // second.
  for (const user_id of ['666', '7'])
    await parseAndHandleAction({ kind: 'point.daily', account_id: '7', user_id })
  expect(opened().inApp).toEqual([`${web}/en/middleware/account/point/fresh?id=7`])
})

test('a page of the help centre opens in the messenger', async () => {
  // Only the beginning of the address is exchanged; the path to the article stays.
  await openWeb(`${helpCentre}/en/articles/7`)
  expect(opened().inApp).toEqual([`${messengerHelpCentre}/en/articles/7`])
})
