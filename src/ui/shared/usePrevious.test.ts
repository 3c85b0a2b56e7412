import { renderHook } from '@testing-library/react-native'
import { usePrevious } from './usePrevious'

test('the previous value is that of the last draw', () => {
  const { result, rerender } = renderHook(usePrevious<number>, { initialProps: 5 })
  const seen = [5, 7, 9, 9].map(value => {
    if (value !== 5) rerender(value)
    return result.current
  })
  expect(seen).toEqual([5, 5, 7, 9])
})
