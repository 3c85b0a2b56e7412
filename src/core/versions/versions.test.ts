/*
 * Checks how versions are compared, which ones are kept in storage and when a newer store version
 * holds back a copy. The service and the store page are faked, and the installed version is fixed
 * at 3.4.0. What is stored by one step is left for the next, which shows that a failed fetch
 * doesn't wipe it.
 */
import { KEY_MINIMUM_VERSION, KEY_RECENT_VERSION, KEY_STORE_VERSION } from '@/core/config/constants'
import { Alert } from '@/core/feedback/Alert'
import { kvGetString, kvSetString } from '@/core/storage/store'
import { fakeService, httpStatus, NotData } from '@/testing/fakeService'
import { updateServerVersions, updateStoreVersion } from './boot'
import { showUpdateAlertForCopyBot } from './playStore'
import { compareVersions } from './versions'

// Jest lifts this call above the imports, so `playStore` already sees the fixed version when it
// loads.
jest.mock('@/core/device/deviceInfo', () => ({
  deviceInfo: { versionName: '3.4.0', locales: () => [] },
}))

const storePage = (text: string) =>
  fakeService({ 'GET /store/apps/details': () => new NotData(200, text) })

// Parts are compared as numbers: 1.9.9 is lower than 1.10.0 because 9 < 10, though as text "9"
// sorts after "1".
test.each([
  ['1.9.9', '1.10.0', true],
  ['1.10.0', '1.9.9', false],
  ['1.2', '1.2.0', false],
  ['1.2.0', '1.2', false],
  ['1.2', '1.2.1', true],
])('%s is lower than %s: %p', (a, b, isLower) => expect(compareVersions(a, b)).toBe(isLower))

test("the server's versions take the place of the stored ones only where it names them", async () => {
  kvSetString(KEY_MINIMUM_VERSION, '1.0.0')
  kvSetString(KEY_RECENT_VERSION, '2.0.0')
  fakeService({
    'GET /boot': () => ({ version: { android_minimum: '1.1.0', android_recent: '' } }),
  })
  await updateServerVersions()
  // The first answer replaced the minimum, and its empty recent version was skipped. This failing
  // one must leave both as they are.
  fakeService({ 'GET /boot': () => httpStatus(500) })
  await updateServerVersions()
  expect([kvGetString(KEY_MINIMUM_VERSION), kvGetString(KEY_RECENT_VERSION)]).toEqual([
    '1.1.0',
    '2.0.0',
  ])
})

test.each([
  ['names a newer version', '<div>Version</div>: <b>3.10.1</b>', true],
  ['names the installed version', 'Version 3.4.0', false],
  ['speaks of other versions', 'Version 2026 needs Version 9.0 or Version 4.1.2.7', false],
  ['names none', 'Not found', false],
])('a copy start is held back by an update: the store %s', async (_what, page, isHeldBack) => {
  const show = jest.fn()
  Alert.setRef({ show, hide: jest.fn() })
  const { seen } = storePage(page)
  expect(await showUpdateAlertForCopyBot()).toBe(isHeldBack)
  expect(show).toHaveBeenCalledTimes(isHeldBack ? 1 : 0)
  // The page is asked for without any headers of the service's client.
  expect(seen[0]?.headers).toEqual({})
})

test('a store that cannot be reached changes nothing', async () => {
  storePage('Version 3.10.1')
  // Fills the key while the page can still be read, so that the last expectation has something to
  // lose.
  await updateStoreVersion()
  global.fetch = jest.fn(() => Promise.reject(new TypeError('no network')))
  await updateStoreVersion()
  expect(await showUpdateAlertForCopyBot()).toBe(false)
  expect(kvGetString(KEY_STORE_VERSION)).toBe('3.10.1')
})
