import { PRODUCTION_API_URL, PUBLIC_WEB_URL, TEST_SERVER_API_URL } from '@/core/config/constants'
import { Alert } from '@/core/feedback/Alert'
import { StorageKeys } from '@/core/storage/storageKeys'
import { kvRemove, kvSetBoolean, kvSetString } from '@/core/storage/store'
import { getMessage } from '@/i18n/getMessage'
import { fakeService, httpStatus, refusal } from '@/testing/fakeService'
import * as keys from './developerSettings'
import { getAPIEndPoint } from './endPoint'
import { getPointRedirectURL, getRedirectURL } from './redirectUrl'

test.each([
  ['of the store', false, 'development', '', PRODUCTION_API_URL],
  ['of a developer', true, '', '', PRODUCTION_API_URL],
  ['of a developer', true, 'development', '', TEST_SERVER_API_URL],
  ['of a developer', true, 'local', '', 'https://10.0.0.2/v3'],
  ['of a developer', true, 'local', '4100', 'http://10.0.0.2:4100/v3'],
])(
  'an app %s (%p) with the type "%s" and the port "%s" asks %s',
  (_whose, mode, type, port, url) => {
    kvSetBoolean(keys.KEY_ENABLE_DEVELOPER_MODE, mode)
    kvSetString(keys.KEY_API_ENDPOINT_TYPE, type)
    kvSetString(keys.KEY_LOCAL_IP, '10.0.0.2')
    kvSetString(keys.KEY_LOCAL_PORT, port)
    expect(getAPIEndPoint()).toBe(url)
    kvRemove(keys.KEY_ENABLE_DEVELOPER_MODE)
  },
)

test("the store's app doesn't ask the server of a developer who used it before", () => {
  kvSetBoolean(keys.KEY_ENABLE_DEVELOPER_MODE, true)
  kvSetString(keys.KEY_API_ENDPOINT_TYPE, 'local')
  const debug = jest.replaceProperty(
    globalThis as unknown as { __DEV__: boolean },
    '__DEV__',
    false,
  )
  expect(getAPIEndPoint()).toBe(PRODUCTION_API_URL)
  debug.restore()
  kvRemove(keys.KEY_ENABLE_DEVELOPER_MODE)
})

test('a page of the web site gets a fresh token, and without one opens with a reason', async () => {
  const show = jest.fn()
  Alert.setRef({ show, hide: () => {} })
  kvSetString(StorageKeys.Language, 'ko')
  const page = `${PUBLIC_WEB_URL}/ko/middleware/account/wallet/`

  const { seen } = fakeService({ 'POST /refresh/token': () => ({ refresh_token: 'a/b' }) })
  expect(await getRedirectURL('account/wallet', '7&8')).toBe(`${page}a%2Fb?id=7%268`)
  expect(await getPointRedirectURL('7')).toBe(
    `${PUBLIC_WEB_URL}/ko/account/point?id=a%2Fb&user_id=7`,
  )
  expect(await getRedirectURL('')).toBe(`${PUBLIC_WEB_URL}/ko/middleware//`)
  expect(seen).toHaveLength(2)

  expect(show).not.toHaveBeenCalled()
  for (const [answer, message] of [
    [httpStatus(500), getMessage('error.code.5000')],
    [refusal(5001, 'Sign in again'), 'Sign in again'],
  ] as const) {
    fakeService({ 'POST /refresh/token': () => answer })
    expect(await getRedirectURL('account/wallet', '7')).toBe(page)
    expect(show).toHaveBeenLastCalledWith(expect.objectContaining({ message }))
  }
})
