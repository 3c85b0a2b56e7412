/*
 * Pins the order of the steps for binance, okex, bybit and bitget, and that copyIp drops out when
 * ip is empty or undefined.
 */
import { guideStepsOf } from './guideSteps'

test.each([
  ['binance', '1.2.3.4', 'login manage generate permission copyIp into'],
  ['okex', '1.2.3.4', 'login manage copyIp permission into'],
  ['bybit', '1.2.3.4', 'login manage permission copyIp into'],
  ['bitget', '', 'login manage generate permission into'],
  ['okex', undefined, 'login manage permission into'],
])('%s with the addresses %p: %s', (name, ip, steps) =>
  expect(guideStepsOf({ name, ip }).join(' ')).toBe(steps),
)
