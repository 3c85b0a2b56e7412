import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import type { ScreenParams } from '@/app/routes'
import { HOUR } from '@/core/config/time'
import { trace } from '@/core/device/trace'
import { QueryCacheKeys } from '@/core/query/QueryCacheKeys'
import { queryClient } from '@/core/query/queryClient'
import { storedAccounts } from '@/core/session/accounts'
import { currentUser } from '@/core/session/currentUser'
import { StorageKeys } from '@/core/storage/storageKeys'
import { kvSetObj } from '@/core/storage/store'
import { fakeService, httpStatus } from '@/testing/fakeService'
import { SettingPassword } from '../password/SettingPassword'
import { CodeConfirm } from './CodeConfirm'

jest.mock('@/core/push/initializePushNotification', () => ({
  initializePushNotification: async () => {},
}))

const Stack = createNativeStackNavigator<ScreenParams>()
const navigation = createNavigationContainerRef<ScreenParams>()
const email = 'code@example.com'

function renderSteps() {
  render(
    <NavigationContainer ref={navigation}>
      <Stack.Navigator>
        <Stack.Screen name="AccountSettings">{() => null}</Stack.Screen>
        <Stack.Screen name="CodeConfirm" component={CodeConfirm} />
        <Stack.Screen name="SettingPassword" component={SettingPassword} />
        <Stack.Screen name="ExchangeConnection">{() => null}</Stack.Screen>
        <Stack.Screen name="ApiCreateSelect">{() => null}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
  )
}

async function openCodeConfirm(type: 'login' | 'set') {
  renderSteps()
  await act(async () => navigation.navigate('CodeConfirm', { type, email }))
}

beforeEach(() => {
  jest.useFakeTimers()
  trace.clear()
})

const press = (name: string) => act(async () => fireEvent.press(screen.getByText(name)))
const type = (placeholder: string, text: string) =>
  fireEvent.changeText(screen.getByPlaceholderText(placeholder), text)
const pass = (seconds: number) => act(async () => jest.advanceTimersByTime(seconds * 1000))

test('another code can be asked for 181 seconds after each, at once if none was sent', async () => {
  fakeService({ 'POST /signin/code': () => httpStatus(500) })
  await openCodeConfirm('login')
  const service = fakeService()
  await pass(1)
  expect(screen.queryByText(/code we just sent/)).toBeNull()
  await press('Resend code')
  expect(screen.getByText(/code we just sent/)).toBeTruthy()
  for (const asked of [1, 2]) {
    expect(service.sent('POST /signin/code')).toHaveLength(asked)
    expect(screen.getByText('Resend in 180 seconds')).toBeTruthy()
    // The phone's clock may be put back meanwhile.
    jest.setSystemTime(Date.now() - HOUR)
    await pass(180)
    expect(screen.getByText('Resend in 0 seconds')).toBeTruthy()
    await pass(1)
    await press('Resend code')
  }
})

test('a forgotten password gets its code while the one for signing in is still on its way', async () => {
  const { sent } = fakeService({ 'POST /signin/code': () => new Promise(() => {}) })
  await openCodeConfirm('login')
  await act(async () => navigation.goBack())
  await act(async () => navigation.navigate('CodeConfirm', { type: 'reset', email }))
  expect(sent(`GET /password/reset/${email}`)).toHaveLength(1)
})

test.each([
  ['stays signed in with the token that follows', '6', 'new'],
  ['keeps the token if it was for another account', '9', 'old'],
])('whoever sets a first password %s', async (_what, id, token) => {
  kvSetObj(StorageKeys.UserKey, { id: '6', accessToken: 'old' })
  kvSetObj(StorageKeys.Accounts, [{ id: '6', accessToken: 'old', name: 'CodeOnly' }])
  const me = QueryCacheKeys.mine.getMe(id)
  queryClient.setQueryData(me, { id, has_password: false })
  const { sent } = fakeService({
    'POST /password/reset/check': () => ({ success: true }),
    'POST /password/reset': () => ({ user_id: id, access_token: 'new' }),
  })

  await openCodeConfirm('set')
  expect(sent(`GET /password/reset/${email}`)).toHaveLength(1)
  type('Enter code', 'aB12')
  await press('Continue')
  type('Enter your password', 'Fresh-Passw0rd')
  type('Enter your password again', 'Fresh-Passw0rd')
  await press('Set Password')

  const [{ body, token: sentToken } = {}] = sent('POST /password/reset')
  expect(body).toEqual({ code: 'aB12', email, password: 'Fresh-Passw0rd' })
  expect(sentToken).toBe('-')
  expect(navigation.getCurrentRoute()?.name).toBe('AccountSettings')
  expect(currentUser()).toEqual({ id: '6', accessToken: token })
  expect(storedAccounts()).toEqual([{ id: '6', accessToken: token, name: 'CodeOnly' }])
  expect(queryClient.getQueryData(me)).toMatchObject({ has_password: true })
  expect(JSON.stringify(trace.list())).not.toContain('login__success')
})

test('whoever skips a password that is being saved is not brought back', async () => {
  let answer = (_data: object) => {}
  fakeService({ 'POST /edit/password': () => new Promise(done => (answer = done)) })
  renderSteps()
  await act(async () => navigation.navigate('SettingPassword', { type: 'register' }))
  type('Enter your password', 'Fresh-Passw0rd')
  type('Enter your password again', 'Fresh-Passw0rd')
  await press('Set Password')
  await press('Skip')
  await act(async () => navigation.navigate('ApiCreateSelect'))
  await act(async () => answer({ success: true }))
  expect(navigation.getCurrentRoute()?.name).toBe('ApiCreateSelect')
})
