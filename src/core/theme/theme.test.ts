/*
 * Checks which theme the provider hands out and which colours the rules pick from it. The first
 * test runs the hook inside the real provider, with a mocked device scheme and a choice written to
 * storage. The others call the colour rules directly with the light theme.
 */
import { act, renderHook } from '@testing-library/react-native'
import { useColorScheme } from 'react-native'
import { kvSetString } from '@/core/storage/store'
import {
  getBotStatusColor,
  getMDDColor,
  getPriceUpDownColorMode,
  getRankBadgeColor,
} from './colorRules'
import { darkTheme, lightTheme } from './theme'
import { ThemeProvider, useAppTheme } from './useAppTheme'

const { Gray02, Primary_Shade, Red_Shade, Blue_Shade, Tag_Orange } = lightTheme.colors

test('the theme follows the device until the user has chosen one', () => {
  jest.mocked(useColorScheme).mockReturnValue('dark')
  const { result } = renderHook(useAppTheme, { wrapper: ThemeProvider })
  expect(result.current).toBe(darkTheme)
  // "system" leads back to the mocked dark device, whereas "sepia" has no entry in `appThemes` and
  // falls back to light.
  for (const [choice, theme] of [
    ['light', lightTheme],
    ['system', darkTheme],
    ['sepia', lightTheme],
  ] as const) {
    // Inside `act` the redraw that the write sets off is finished before the result is read.
    act(() => kvSetString('app-theme', choice))
    expect(result.current).toBe(theme)
  }
})

// As a number, -0.004 is judged by its displayed percentage, 0.00, and is grey. As written money
// it keeps its sign and is red.
test.each([
  [undefined, Gray02],
  [0, Gray02],
  [0.01, Primary_Shade],
  [-0.01, Red_Shade],
  [-0.004, Gray02],
  ['-0.004 BTC', Red_Shade],
])('a change of %p has the colour %p', (value, color) =>
  expect(getPriceUpDownColorMode(lightTheme, value)).toBe(color),
)

// Each limit belongs to the band above it: 19.99 is still the first colour, 20 already the second.
test.each([
  [undefined, '#999999'],
  [0, '#999999'],
  [19.99, Primary_Shade],
  [20, Blue_Shade],
  [30, Tag_Orange],
  [40, Red_Shade],
])('a drawdown of %p has the colour %p', (drawdown, color) =>
  expect(getMDDColor(lightTheme, drawdown)).toBe(color),
)

test('only the first three ranks have a badge', () => {
  expect([0, 1, 3, 4].map(getRankBadgeColor)).toEqual([undefined, '#ffcd27', '#aa8f5c', undefined])
})

test('only a running and a paused bot have a colour', () => {
  const colorOf = (status: string) => getBotStatusColor(lightTheme, status)
  expect(['running', 'paused', 'stopped'].map(colorOf)).toEqual([
    Primary_Shade,
    Red_Shade,
    undefined,
  ])
})
