/*
 * Runs the hook with a faked device and a faked rotation setting, first with the value read at the
 * start, then with changes told later.
 */
import { act, renderHook } from '@testing-library/react-native'
import { deviceInfo } from '@/core/device/deviceInfo'
import { rotationSetting } from '@/core/device/rotationSetting'
import { useGetScreenOption } from './useGetScreenOption'

test.each([
  ['a tablet that turns', true, async () => 1, 'all'],
  ['a tablet that stands', true, async () => 0, 'portrait'],
  ['a tablet that tells nothing', true, () => Promise.reject(new Error()), 'portrait'],
  ['a phone', false, async () => 1, 'portrait'],
])('%s, and what a change of its setting does', async (_device, isTablet, get, first) => {
  jest.replaceProperty(deviceInfo, 'isTablet', isTablet)
  jest.spyOn(rotationSetting, 'get').mockImplementation(get)
  // Holds the hook's listener. On a phone nothing subscribes, so this empty function stays and
  // `tell` changes nothing.
  let tell = (_setting: number) => {}
  jest.spyOn(rotationSetting, 'listen').mockImplementation(fn => {
    tell = fn
    return () => {}
  })
  const { result } = renderHook(useGetScreenOption)
  // Lets the promise of `get` settle, whether it resolves or rejects, before the first check.
  await act(async () => {})
  expect(result.current).toBe(first)
  act(() => tell(0))
  expect(result.current).toBe('portrait')
  act(() => tell(1))
  expect(result.current).toBe(isTablet ? 'all' : 'portrait')
})
