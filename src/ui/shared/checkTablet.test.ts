import { deviceInfo } from '@/core/device/deviceInfo'
import { checkTablet } from './checkTablet'

test.each([
  [true, 'SM-F936N', false],
  [true, 'SM-X200', true],
  [false, 'SM-X200', false],
])('reported as a tablet %p, %s: %p', (isTablet, model, result) => {
  jest.replaceProperty(deviceInfo, 'isTablet', isTablet)
  jest.replaceProperty(deviceInfo, 'model', model)
  expect(checkTablet()).toBe(result)
})
