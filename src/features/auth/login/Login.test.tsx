import { NavigationContainer } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native'
import { StrictMode } from 'react'
import type { ScreenParams } from '@/app/routes'
import { Alert } from '@/core/feedback/Alert'
import { currentUser, setCurrentUser } from '@/core/session/currentUser'
import { StorageKeys } from '@/core/storage/storageKeys'
import { kvGetBoolean, kvSetBoolean } from '@/core/storage/store'
import { fakeService } from '@/testing/fakeService'
import { Login } from './Login'

jest.mock('@/core/push/initializePushNotification', () => ({
  initializePushNotification: async () => {},
}))

const Stack = createNativeStackNavigator<ScreenParams>()

const openLogin = (params?: ScreenParams['LoginNew']) =>
  render(
    <StrictMode>
      <NavigationContainer>
        <Stack.Navigator>
          <Stack.Screen name="LoginNew" component={Login} initialParams={params} />
        </Stack.Navigator>
      </NavigationContainer>
    </StrictMode>,
  )

const call = 'POST /signin/coinbase'

beforeEach(() => {
  setCurrentUser()
  kvSetBoolean(StorageKeys.IsMultiLogin, true)
})

test('a code that comes along signs in once, as the first account on the device', async () => {
  const { sent } = fakeService({ [call]: () => ({ user_id: '16', access_token: 'token' }) })
  openLogin({ coinbase: true, code: 'once' })
  await waitFor(() => expect(currentUser()?.id).toBe('16'))
  expect(sent(call).map(({ body }) => body)).toEqual([{ access_token: '', code: 'once' }])
  expect(kvGetBoolean(StorageKeys.IsMultiLogin)).toBeNull()
})

test.each([{ coinbase: true }, { code: 'once' }])('%j alone signs nobody in', async params => {
  const { seen } = fakeService()
  openLogin(params)
  await Promise.resolve()
  expect(seen).toEqual([])
})

test('a provider that the build has no account with says so, and names itself', () => {
  const told = jest.spyOn(Alert, 'show').mockImplementation(() => {})
  openLogin()
  fireEvent.press(screen.getByText('Select a different method'))
  const providers = ['Google', 'Apple', 'Kakao', 'Facebook']
  for (const provider of providers) fireEvent.press(screen.getByText(`Continue with ${provider}`))
  expect(told.mock.calls.map(([{ message }]) => message)).toEqual(
    providers.map(provider =>
      expect.stringContaining(`Signing in with ${provider} isn't possible`),
    ),
  )
})
