import { getLeverageText } from './leverage'

const holding = (symbol: string, amount: number, current_price: number) => ({
  symbol,
  amount,
  current_price,
})
const bitcoin = holding('XBT', 2, 50_000)
const tether = holding('USDT', 1000, 1)
const shortInBitcoin = holding('XBTUSD', -300_000, 1)
const longInTether = holding('ETHUSDT', 1, 2500)

test.each([
  ['binance', [], 1000, [holding('BTC', -2, 500)], '1x'],
  ['binance', [], 0, [holding('BTC', -2, 500)], ''],
  ['binance', undefined, 1000, [], ''],
  ['bitmex', [bitcoin, tether], 1, [shortInBitcoin], 'XBT(3x)'],
  ['bitmex', [bitcoin, tether], 1, [shortInBitcoin, longInTether], 'USDT(2.5x) XBT(3x)'],
  ['bitmex', [bitcoin], 1, [longInTether], ''],
])('%s with %j, a balance of %p and %j gives %p', (exchange, assets, balance, positions, text) =>
  expect(getLeverageText(exchange, assets, balance, positions)).toBe(text),
)
