import { act, renderHook } from '@testing-library/react-native'
import { useCopyStateControl } from './useCopyStateControl'

const settings = { isEnableStopLoss: false, stopLossPercentage: 10, stopLossEstimated: 0 }

test('changes made in one go build on each other, and leave what was handed on as it was', () => {
  const { result } = renderHook(() => useCopyStateControl({ type: 'create', settings }))
  const handedOn = result.current.state
  act(() => {
    result.current.updateStopLossPercentage(25)
    result.current.updateStopLossEstimated(750)
    result.current.updateStopLoss(true)
  })
  expect(result.current.state).toEqual({
    type: 'create',
    settings: { isEnableStopLoss: true, stopLossPercentage: 25, stopLossEstimated: 750 },
  })
  expect(handedOn.settings).toEqual({
    isEnableStopLoss: false,
    stopLossPercentage: 10,
    stopLossEstimated: 0,
  })
  act(() => result.current.reset())
  expect(result.current.state).toEqual(handedOn)
})

test('a form without settings gets none', () => {
  const { result } = renderHook(() => useCopyStateControl({ minBalance: 200 }))
  act(() => {
    result.current.updateMirror(true)
    result.current.updateName('Harbour')
  })
  expect(result.current.state).toEqual({ minBalance: 200, name: 'Harbour' })
})
