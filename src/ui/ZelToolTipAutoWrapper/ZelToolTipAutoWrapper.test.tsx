/*
 * Follows one tooltip whose target starts far below the window, is then hidden behind another tab,
 * and at last comes into view. The measured place and the focus are both mocked, so the test
 * decides what the wrapper sees at each step.
 */
import { useIsFocused } from '@react-navigation/native'
import { act, render } from '@testing-library/react-native'
import { View } from 'react-native'
import { SECOND } from '@/core/config/time'
import { ZelToolTipAutoWrapper } from './ZelToolTipAutoWrapper'

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: jest.fn(),
}))

const measure = jest.mocked(View.prototype.measureInWindow)

test('what waits to be scrolled into view rests behind another tab, and comes after that', async () => {
  jest.useFakeTimers()
  const onDismiss = jest.fn()
  const tip = () => (
    <ZelToolTipAutoWrapper
      id="tip"
      type="simple"
      content="Here"
      duration={SECOND}
      onDismiss={onDismiss}
    >
      <View />
    </ZelToolTipAutoWrapper>
  )
  const place = (...[x, y, width, height]: [number, number, number, number]) =>
    measure.mockImplementation(tell => tell(x, y, width, height))
  // Two seconds cover the half second until the tooltip is ready and at least one of the looks
  // that it takes each second.
  const wait = () => act(() => jest.advanceTimersByTimeAsync(2 * SECOND))

  jest.mocked(useIsFocused).mockReturnValue(true)
  place(10, 5000, 50, 20)
  const { rerender } = render(tip())
  await wait()

  // Android takes the screen out of the layout, perhaps before the tooltip hears of it.
  place(0, 0, 0, 0)
  // A width of 0 is ignored and the last place kept, so the tooltip goes on waiting.
  await wait()
  jest.mocked(useIsFocused).mockReturnValue(false)
  rerender(tip())
  // Forgets the calls made while the tab was in front, so that only later ones count.
  measure.mockClear()
  await wait()
  expect(measure).not.toHaveBeenCalled()

  jest.mocked(useIsFocused).mockReturnValue(true)
  rerender(tip())
  place(10, 300, 50, 20)
  await wait()
  // The first wait finds the target in view, and the second leaves time for the duration of one
  // second to run out.
  await wait()
  expect(onDismiss).toHaveBeenCalledTimes(1)
})
