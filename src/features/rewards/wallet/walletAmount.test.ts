import { walletAmount } from './walletAmount'

test.each([
  [1234.5, 'USDT', '+$1,234.50 USDT'],
  [-30.25, 'USDC', '-$30.25 USDC'],
  [0, 'USD', '$0.00 USD'],
  [0.001, 'USDT', '$0.00 USDT'],
  [-1.5, 'SOL', '-1.5 SOL'],
  [12_000, 'KRW', '+12,000 KRW'],
  [0.0000001, 'BTC', '+0.0000001 BTC'],
  [undefined, 'KRW', '-'],
  [5, undefined, '-'],
])('%p %s reads %s', (amount, coin, text) => expect(walletAmount(amount, coin)).toBe(text))
