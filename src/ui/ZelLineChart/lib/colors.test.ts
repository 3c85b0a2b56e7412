import { darkTheme, lightTheme } from '@/core/theme/theme'
import { GraphType } from '../types'
import { seriesColors } from './colors'

const { Primary, Red, Blue } = lightTheme.colors

test.each([
  [GraphType.profit, -1, Red, '#FAD9DC'],
  [GraphType.profit, 0, Primary, '#D6F0EB'],
  [GraphType.adjustPnl, -1, Red, '#FAD9DC'],
  [GraphType.balance, -1, Blue, '#EBF4FC'],
  [undefined, -1, Primary, '#D6F0EB'],
] as const)('A series of %p that ends on %p', (dataType, last, chartColor, gradientColor) =>
  expect(seriesColors(lightTheme, dataType, last)).toEqual({ chartColor, gradientColor }),
)

test('A loss in the dark', () =>
  expect(seriesColors(darkTheme, GraphType.earning, -1)).toEqual({
    chartColor: darkTheme.colors.Red,
    gradientColor: '#733030',
  }))
