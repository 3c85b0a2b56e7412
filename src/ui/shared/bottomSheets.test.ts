import { renderHook } from '@testing-library/react-native'
import { DeviceEventEmitter } from 'react-native'
import { backButton } from '@/core/device/backButton'
import { trace } from '@/core/device/trace'
import { navigate } from '@/core/navigation/navigation'
import { useBottomSheetBackHandler, useBottomSheetOpenListener } from './bottomSheets'

test('the back button closes an open sheet, and is free again once the sheet or its screen is gone', () => {
  const events: unknown[] = []
  trace.listen(({ values }) => events.push(...values))
  const goBack = jest.fn(() => true)
  backButton.listen(goBack)
  const dismiss = jest.fn()
  const sheet = { current: { dismiss } }
  const { result, unmount } = renderHook(() => useBottomSheetBackHandler(sheet, 'Share'))
  const moveTo = (position: number) => result.current.handleSheetPositionChange(position)
  const pressBack = () => DeviceEventEmitter.emit('hardwareBackPress')

  moveTo(0)
  moveTo(1)
  expect(events).toEqual(['[MODAL] Share'])
  pressBack()
  expect(dismiss).toHaveBeenCalledTimes(1)
  expect(goBack).not.toHaveBeenCalled()

  moveTo(-1)
  pressBack()
  expect(goBack).toHaveBeenCalledTimes(1)

  moveTo(0)
  unmount()
  pressBack()
  expect(goBack).toHaveBeenCalledTimes(2)
  expect(dismiss).toHaveBeenCalledTimes(1)
})

test('a screen that opens closes the sheet that would cover it', () => {
  const dismiss = jest.fn()
  const sheet = { current: { dismiss } }
  const { result } = renderHook(() => useBottomSheetBackHandler(sheet))
  result.current.handleSheetPositionChange(0)
  navigate('Post')
  expect(dismiss).toHaveBeenCalledTimes(1)
  result.current.handleSheetPositionChange(-1)
  navigate('Post')
  expect(dismiss).toHaveBeenCalledTimes(1)
})

test('each opening calls the newest function, a move between open positions none', () => {
  const calls: string[] = []
  const { result, rerender } = renderHook(
    ({ name }: { name: string }) => useBottomSheetOpenListener(() => calls.push(name)),
    { initialProps: { name: 'first' } },
  )
  const { handlePositionChange } = result.current
  rerender({ name: 'second' })
  for (const position of [0, 1, 0, -1, 1]) handlePositionChange(position)
  expect(calls).toEqual(['second', 'second'])
})
