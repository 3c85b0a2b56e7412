import { keyLabel } from './keyLabel'

const binance = { display_name: 'Binance' }

test.each([
  [binance, { name: 'Savings1' }, 'Binance - Savings1'],
  [binance, { name: 'Savings12' }, 'Binance - Savin...'],
  [binance, { name: '' }, 'Binance'],
  [binance, {}, 'Binance'],
  [undefined, { name: 'Main' }, 'Main'],
])('%j and %j read "%s"', (exchange, key, text) => expect(keyLabel(exchange, key, 8)).toBe(text))
