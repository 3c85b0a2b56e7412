import { renderHook } from '@testing-library/react-native'
import { usePrevious } from './usePrevious'

test('the previous value is that of the last draw', () => {
  const { result, rerender } = renderHook(usePrevious<number>, { initialProps: 5 })
  const seen = [result.current]
  for (const value of [7, 9, 9]) {
    rerender(value)
    seen.push(result.current)
  }
  expect(seen).toEqual([5, 5, 7, 9])
})
