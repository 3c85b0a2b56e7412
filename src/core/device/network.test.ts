import * as expoNetwork from 'expo-network'
import { AppState } from 'react-native'
import { MINUTE, SECOND } from '@/core/config/time'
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
  const stop = network.listen(isConnected => told.push(isConnected))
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
  stop()
})

describe('without a connection', () => {
  const readState = jest.mocked(expoNetwork.getNetworkStateAsync)
  const told: (boolean | null)[] = []
  let change: (state: expoNetwork.NetworkState) => void
  let stop: () => void

  beforeEach(async () => {
    jest.useFakeTimers()
    AppState.currentState = 'active'
    readState.mockResolvedValue(online)
    told.length = 0
    stop = network.listen(isConnected => told.push(isConnected))
    change = jest.mocked(expoNetwork.addNetworkStateListener).mock.lastCall![0]
    await jest.advanceTimersByTimeAsync(0)
  })
  afterEach(() => {
    stop()
    jest.useRealTimers()
  })

  test('a late word of a loss that is long over doesn’t hold for good', async () => {
    change(offline)
    await jest.advanceTimersByTimeAsync(5 * SECOND)
    expect(told).toEqual([true, false, true])

    const before = readState.mock.calls.length
    await jest.advanceTimersByTimeAsync(MINUTE)
    expect(readState).toHaveBeenCalledTimes(before)
  })

  test('the lost network, which Android still names for a moment, isn’t taken for a new one', async () => {
    await jest.advanceTimersByTimeAsync(4.5 * SECOND)
    change(offline)
    await jest.advanceTimersByTimeAsync(SECOND)
    readState.mockResolvedValue(offline)
    await jest.advanceTimersByTimeAsync(MINUTE)
    expect(told).toEqual([true, false])

    stop()
    expect(jest.getTimerCount()).toBe(0)
  })
})
