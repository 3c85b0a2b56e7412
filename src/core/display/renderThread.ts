import { DEFAULT_CURRENCY, type CurrencyDecimals, type CurrencyRecord } from './currency'
import { groupThousands, isSomething } from './decimals'

// What charts write while a finger moves over them. These run on the render thread, where no library is
// at hand: they reckon in plain numbers, which does for a text that changes with every frame.

export const CurrencyDisplayMap: Readonly<
  Record<string, { price: CurrencyDecimals; balance: CurrencyDecimals } | undefined>
> = {
  USD: { price: { small: 8, default: 2 }, balance: { small: 2, default: 2 } },
  EUR: { price: { small: 8, default: 2 }, balance: { small: 2, default: 2 } },
  CNY: { price: { small: 8, default: 2 }, balance: { small: 2, default: 2 } },
  KRW: { price: { small: 2, default: 0 }, balance: { small: 0, default: 0 } },
  JPY: { price: { small: 2, default: 0 }, balance: { small: 0, default: 0 } },
}

const OTHER_CURRENCY_PLACES = 8

export function convertDollarsToCurrency(amount: number | string | undefined, value?: number) {
  'worklet'
  return Number(amount) && value ? Number(amount) / value : 0
}

export function convertCurrencyToDollars(amount: number | string | undefined, value?: number) {
  'worklet'
  return Number(amount) && value ? Number(amount) * value : 0
}

/** The number with exactly so many decimals. */
export function format(value: number | string, places: number) {
  'worklet'
  return groupThousands(Number(value).toFixed(places))
}

type Options = {
  currency?: CurrencyRecord
  number?: number
  isPrice?: boolean
  isApproximately?: boolean
  isVisibleUnicode?: boolean
  language?: string
}

/** An amount that is already in its currency. */
export function formatCurrencyNumber({
  currency = DEFAULT_CURRENCY,
  number = 0,
  isPrice = false,
  isApproximately = false,
  isVisibleUnicode = false,
  language = 'en',
}: Options) {
  'worklet'
  let size = Math.abs(number)
  if (isApproximately && size > 0) {
    const digit = 10 ** Math.floor(Math.log10(size))
    size = Math.round(size / digit) * digit
  }
  const places = CurrencyDisplayMap[currency.symbol.toUpperCase()]?.[isPrice ? 'price' : 'balance']
  const text = format(size, places?.[size < 1 ? 'small' : 'default'] ?? OTHER_CURRENCY_PLACES)
  const mark = language === 'en' ? '≈' : '약'
  const unicode = isVisibleUnicode ? currency.unicode : ''
  return `${isApproximately ? mark : ''}${number < 0 && isSomething(text) ? '-' : ''}${unicode}${text}`
}

/** An amount of US dollars as a balance in `currency`. */
export function displayBalancePureFn(
  currency: CurrencyRecord,
  dollars: number | string,
  isVisibleUnicode = false,
  isApproximately = false,
  language?: string,
) {
  'worklet'
  const number = convertDollarsToCurrency(dollars, currency.value)
  return formatCurrencyNumber({ currency, number, isVisibleUnicode, isApproximately, language })
}
