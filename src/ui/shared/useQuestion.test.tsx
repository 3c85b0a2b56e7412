import { act, render, renderHook, screen } from '@testing-library/react-native'
import { SafeAreaProvider } from 'react-native-safe-area-context'
import { Alert } from '@/core/feedback/Alert'
import { ZelAlert } from '../ZelAlert/ZelAlert'
import { useQuestion } from './useQuestion'

const metrics = {
  frame: { x: 0, y: 0, width: 390, height: 800 },
  insets: { top: 0, left: 0, right: 0, bottom: 0 },
}

test('a question waits for its turn among other alerts, and can be asked again', () => {
  jest.useFakeTimers()
  const { result } = renderHook(() => useQuestion())
  render(
    <SafeAreaProvider initialMetrics={metrics}>
      <ZelAlert />
    </SafeAreaProvider>,
  )
  const ask = () =>
    act(() => result.current({ pageName: 'unlink', title: 'Unlink?', optionalButton: {} }))
  const expectAlert = (title: string) => {
    act(() => jest.advanceTimersByTime(1000))
    expect(screen.getByText(title)).toBeTruthy()
    act(() => Alert.hide())
  }

  ask()
  act(() => Alert.show({ pageName: 'news', title: 'Something else has failed' }))
  expectAlert('Unlink?')
  expectAlert('Something else has failed')
  ask()
  expectAlert('Unlink?')
  jest.useRealTimers()
})
