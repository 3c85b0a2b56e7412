/*
 * Sends toasts through showToast to a mounted ZelToast and checks the text on the screen, the
 * callbacks and the traced events. Time is faked, so a test moves it on by hand with pass. The
 * event list, the least time to act and the two callbacks are shared by the tests and set back
 * before each one.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { AccessibilityInfo, DeviceEventEmitter, StyleSheet } from 'react-native'
import { SafeAreaProvider } from 'react-native-safe-area-context'
import { trace } from '@/core/device/trace'
import { lowerBarHeight, showToast, type ToastOptions } from '@/core/feedback/showToast'
import { cellStore } from '@/core/state/cells'
import { fitsInOneRow } from './PlainLook'
import { ZelToast } from './ZelToast'

const onPress = jest.fn()
const onDismiss = jest.fn()
let events: unknown[] = []
// Registered once for the whole file. It reads the variable events anew at each call, so the fresh
// array from beforeEach is the one that gets filled.
trace.listen(({ values }) => events.push(values[0]))

const SYSTEM_BAR = 48
const metrics = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 0, left: 0, right: 0, bottom: SYSTEM_BAR },
}
const place = (hosts = <ZelToast />) => (
  <SafeAreaProvider initialMetrics={metrics}>{hosts}</SafeAreaProvider>
)
/**
 * The options come last, so a test can take a handler away by passing undefined for it. The async
 * act also lets the promise of the recommended timeout settle before the test goes on.
 */
const show = (options: ToastOptions) =>
  act(async () => showToast({ onPress, onDismiss, ...options }))
const pass = (ms: number) => act(() => jest.advanceTimersByTime(ms))

/** What the phone's user has set as the least time to take action. */
let timeToAct = 0
// timeToAct is read when the mock is called, so a test has to set it before it shows its toast.
jest
  .spyOn(AccessibilityInfo, 'getRecommendedTimeoutMillis')
  .mockImplementation(async time => Math.max(time, timeToAct))

beforeEach(() => {
  jest.useFakeTimers()
  onPress.mockClear()
  onDismiss.mockClear()
  timeToAct = 0
  events = []
})

test('a toast shows for three seconds', async () => {
  render(place())
  await show({ text: 'Copied' })
  pass(2900)
  expect(screen.getByText('Copied')).toBeOnTheScreen()
  expect(onDismiss).not.toHaveBeenCalled()
  // 2900 and 400 make 3300, which leaves room for the three seconds and the 150 of the way out.
  pass(400)
  expect(screen.queryByText('Copied')).toBeNull()
  expect(onDismiss).toHaveBeenCalledTimes(1)
  expect(events).toEqual(['[TOAST] default'])
})

test('a toast stays as long as the phone is set to wait for its user', async () => {
  timeToAct = 10_000
  render(place())
  await show({ text: 'Copied' })
  pass(9900)
  expect(screen.getByText('Copied')).toBeOnTheScreen()
  // 10300 in all: the ten seconds of the setting and the way out after them.
  pass(400)
  expect(screen.queryByText('Copied')).toBeNull()
})

test('a toast takes the place of the last one, and changes in place under its own id', async () => {
  render(place())
  await show({ text: 'Copied' })
  await show({ id: 'upload', text: 'Sending' })
  expect(screen.queryByText('Copied')).toBeNull()
  expect(onDismiss).toHaveBeenCalledTimes(1)
  pass(2000)
  await show({ id: 'upload', text: 'Sent' })
  // 2000 and 2900 make 4900 since "Sending" came, more than three seconds, so the toast is still
  // there only because the change started its time anew.
  pass(2900)
  expect(screen.getByText('Sent')).toBeOnTheScreen()
  // The one call belongs to "Copied", which was replaced. A change under the same id dismisses
  // nothing and, as the next line shows, traces nothing.
  expect(onDismiss).toHaveBeenCalledTimes(1)
  expect(events).toHaveLength(2)
})

test('the button of a floating toast acts at once and once, and the toast goes after its fall', async () => {
  render(place())
  await show({ contentType: 'floating', text: 'New', buttonText: 'See', autoHide: false })
  // Longer than the 500 that a floating toast takes to rise.
  pass(600)
  fireEvent.press(screen.getByText('See'))
  fireEvent.press(screen.getByText('See'))
  expect(onPress).toHaveBeenCalledTimes(1)
  expect(onDismiss).not.toHaveBeenCalled()
  // Just FALL_TIME: onDismiss comes at the end of the way out, while onPress came with the first
  // touch.
  pass(150)
  expect(onDismiss).toHaveBeenCalledTimes(1)
  expect(events).toEqual(['[TOAST] floating', '(action) Toast_button_press'])
})

test('only a floating toast needs something to do for its button', async () => {
  render(place())
  await show({ text: 'Plain', buttonText: 'OK', onPress: undefined })
  expect(screen.getByText('OK')).toBeOnTheScreen()
  await show({ contentType: 'floating', text: 'Floating', buttonText: 'OK', onPress: undefined })
  expect(screen.queryByText('OK')).toBeNull()
})

test('a window above the screens shows the toasts while it is open', async () => {
  const { rerender } = render(place())
  const window = (
    <>
      <ZelToast />
      <ZelToast key="window" />
    </>
  )
  rerender(place(window))
  await show({ text: 'In the window' })
  // Two hosts are mounted, and a single match shows that only one of them draws the toast.
  expect(screen.getAllByText('In the window')).toHaveLength(1)
  rerender(place())
  expect(screen.queryByText('In the window')).toBeNull()
  // The toast ended with its window, and its caller was still told, once.
  expect(onDismiss).toHaveBeenCalledTimes(1)
  await show({ text: 'On the screen' })
  expect(screen.getByText('On the screen')).toBeOnTheScreen()
})

test('a toast stands above the keyboard, the field on it and the bar of the system', async () => {
  const field = 52
  cellStore.set(lowerBarHeight, field)
  render(place())
  await show({ text: 'Copied' })
  const keyboard = 300
  act(() => DeviceEventEmitter.emit('keyboardDidShow', { endCoordinates: { height: keyboard } }))
  const { bottom } = StyleSheet.flatten(
    screen.UNSAFE_getByProps({ 'aria-live': 'polite' }).props.style,
  )
  // With a keyboard of 300 the sum is 48 + 300 + 52 = 400. The host adds its gap of 20 above the
  // keyboard, hence a lower bound and not an exact value.
  expect(bottom).toBeGreaterThanOrEqual(SYSTEM_BAR + keyboard + field)
  // The cell outlives the test, and a height left in it would lift the toasts of later ones.
  cellStore.set(lowerBarHeight, 0)
})

// Both limits are tried from each side at a width of 390: 34 or 35 letters of text beside a short
// button, and 8 or 9 letters on the button beside a short text.
test.each([
  [34, 'Undo', true],
  [35, 'Undo', false],
  [10, 'Undo all', true],
  [10, 'Undo them', false],
])('a text of %p letters and the button "%s" in one row: %p', (length, button, fits) =>
  expect(fitsInOneRow('x'.repeat(length), button, 390)).toBe(fits),
)
