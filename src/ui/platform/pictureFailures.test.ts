import { act, renderHook } from '@testing-library/react-native'
import { network } from '@/core/device/network'
import { retryPictures, usePictureFailure } from './pictureFailures'

let tellConnection: (isConnected: boolean | null) => void
jest.spyOn(network, 'listen').mockImplementation(fn => {
  tellConnection = fn
  return () => {}
})

test('a failed picture gets another try at a refresh and when the connection returns', () => {
  const { result } = renderHook(() => usePictureFailure('a'))
  const hasFailedAfter = (...steps: (() => void)[]) => {
    act(() => result.current[1]())
    for (const step of steps) act(step)
    return result.current[0]
  }
  const connected = (isConnected: boolean | null) => () => tellConnection(isConnected)
  expect(hasFailedAfter()).toBe(true)
  expect(hasFailedAfter(retryPictures)).toBe(false)
  expect(hasFailedAfter(connected(true))).toBe(true)
  expect(hasFailedAfter(connected(false), connected(null))).toBe(true)
  expect(hasFailedAfter(connected(true))).toBe(false)
})
