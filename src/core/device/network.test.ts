import * as expoNetwork from 'expo-network'
import { AppState } from 'react-native'
import { network } from './network'

jest.mock('expo-network', () => ({
  NetworkStateType: { NONE: 'NONE', UNKNOWN: 'UNKNOWN', WIFI: 'WIFI' },
  addNetworkStateListener: jest.fn(() => ({ remove: () => {} })),
  getNetworkStateAsync: jest.fn(),
}))

const { NONE, UNKNOWN, WIFI } = expoNetwork.NetworkStateType
const online = { type: WIFI, isConnected: true }
const offline = { type: NONE, isConnected: false }

test('only what the app in front is without counts as a lost connection', async () => {
  const listenToApp = jest.spyOn(AppState, 'addEventListener')
  const readState = jest.mocked(expoNetwork.getNetworkStateAsync).mockResolvedValue(online)
  const turnTo = async (state: 'active' | 'background') => {
    AppState.currentState = state
    listenToApp.mock.calls[0]![1](state)
    await Promise.resolve()
  }
  AppState.currentState = 'active'
  const told: (boolean | null)[] = []
  network.listen(isConnected => told.push(isConnected))
  const change = jest.mocked(expoNetwork.addNetworkStateListener).mock.calls[0]![0]
  await Promise.resolve()
  expect(told).toEqual([true])

  await turnTo('background')
  change(offline)
  await turnTo('active')
  expect(told).toEqual([true])

  change({ type: UNKNOWN, isConnected: false })
  change(offline)
  change(offline)
  expect(told).toEqual([true, null, false])

  await turnTo('background')
  readState.mockResolvedValue(online)
  await turnTo('active')
  expect(told).toEqual([true, null, false, true])
})
