import type { Text } from '../bothLanguages'
import { coinsNow } from './movement'
import { derived } from './world'

const decimals = (small: number, usual = small) => ({ small, default: usual })

const fiat = (symbol: string, name: Text, unicode: string, value: number, hasCents = true) => ({
  symbol,
  name,
  unicode,
  value,
  is_fiat: true,
  is_stable: symbol === 'USD',
  price_decimals: hasCents ? decimals(8, 2) : decimals(2, 0),
  balance_decimals: hasCents ? decimals(2) : decimals(0),
  circle_decimals: decimals(0, 1),
})

export type Currency = ReturnType<typeof fiat>

/** What money can be shown in; `value` is in US dollars for one unit. */
export const currencies = derived((world): Currency[] => {
  const coin = (symbol: string, unicode: string) => {
    const { name, price } = coinsNow(world).find(listed => listed.symbol === symbol)!
    return {
      symbol,
      name,
      unicode,
      value: price,
      is_fiat: false,
      is_stable: false,
      price_decimals: decimals(8),
      balance_decimals: decimals(8),
      circle_decimals: decimals(4),
    }
  }
  return [
    fiat('USD', { en: 'US Dollar', ko: '미국 달러' }, '$', 1),
    fiat('KRW', { en: 'South Korean Won', ko: '대한민국 원' }, '₩', 0.00072, false),
    coin('BTC', '₿'),
    coin('ETH', 'Ξ'),
    fiat('EUR', { en: 'Euro', ko: '유로' }, '€', 1.17),
    fiat('JPY', { en: 'Japanese Yen', ko: '일본 엔' }, '¥', 0.0064, false),
    fiat('CNY', { en: 'Chinese Yuan', ko: '중국 위안' }, '¥', 0.142),
  ]
})
