import { act, renderHook } from '@testing-library/react-native'
import { AccessibilityInfo, DeviceEventEmitter } from 'react-native'
import { useStandsStill } from './useStandsStill'

test('what moves by itself stands still as long as a screen reader is on', async () => {
  jest.spyOn(AccessibilityInfo, 'isScreenReaderEnabled').mockResolvedValue(true)
  jest
    .spyOn(AccessibilityInfo, 'addEventListener')
    .mockImplementation((name, listener) => DeviceEventEmitter.addListener(name, listener))
  const { result } = renderHook(useStandsStill)
  await act(async () => {})
  expect(result.current).toBe(true)
  act(() => void DeviceEventEmitter.emit('screenReaderChanged', false))
  expect(result.current).toBe(false)
})
