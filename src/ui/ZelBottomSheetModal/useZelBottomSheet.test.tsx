import { renderHook } from '@testing-library/react-native'
import { SafeAreaProvider } from 'react-native-safe-area-context'
import { analytics } from '@/core/device/analytics'
import { useZelBottomSheet } from './useZelBottomSheet'

const metrics = {
  frame: { x: 0, y: 0, width: 360, height: 640 },
  insets: { top: 24, right: 0, bottom: 0, left: 0 },
}

test('closing a sheet that is not there is reported, and changes nothing', () => {
  const track = jest.spyOn(analytics, 'track')
  const { result } = renderHook(() => useZelBottomSheet({ current: null }, 'Period'), {
    wrapper: ({ children }) => (
      <SafeAreaProvider initialMetrics={metrics}>{children}</SafeAreaProvider>
    ),
  })
  result.current.handleClose()
  expect(track.mock.calls).toEqual([['(error) bottomsheet__failed_dismiss_no_ref', undefined]])
})
