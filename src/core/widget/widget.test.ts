/*
 * Runs addWidgetToHomeScreen against a pin request that gives true, gives false or rejects, and
 * checks both the returned value and the event left in the trace.
 */
import { trace } from '@/core/device/trace'
import { widget } from './nativeWidget'
import { addWidgetToHomeScreen } from './widget'

test.each([
  ['placed', async () => true, true, '(process) profile_mine__add_widget_success'],
  ['refused', async () => false, false, '(process) profile_mine__add_widget_fail'],
  ['failed', () => Promise.reject(new Error()), false, '(error) profile_mine__add_widget_err'],
])('a widget that is %s', async (_what, pin, isAdded, event) => {
  // Replaces the method on the same object that addWidgetToHomeScreen calls.
  jest.spyOn(widget, 'requestPinWidget').mockImplementation(pin)
  // The trace outlives a row, so earlier events must go before the list is read.
  trace.clear()
  expect(await addWidgetToHomeScreen()).toBe(isAdded)
  expect(trace.list()[0]?.values[0]).toBe(event)
})
