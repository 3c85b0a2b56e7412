import { Decimal } from 'decimal.js'
import { currentLanguageCode } from '@/i18n/currentLanguage'
import { getMessage } from '@/i18n/getMessage'
import { DEFAULT_CURRENCY, type CurrencyRecord } from './currency'
import {
  decimalOf,
  isSomething,
  numberOf,
  writeDecimal,
  writeUnlessZero,
  type Figure,
} from './decimals'

// The home-screen widget writes balances by a twin of this, `Money.kt` in `modules/widget`: whatever changes here
// changes there.

/** Units of the short forms; each is a thousand or ten thousand times the one before. */
export const ENGLISH_SUFFICE = ['', 'K', 'M', 'B', 'T'] as const
export const KOREAN_SUFFICE = ['', '만', '억', '조', '경'] as const

/** From here on an amount says enough without decimals. */
const BILLION = new Decimal(1_000_000_000)

/** US dollars in a currency whose unit is worth `value` of them; 0 when either is missing. */
export function convertDollarsToCurrency(amount: Figure, value?: number) {
  const dollars = numberOf(amount)
  if (!dollars || !value) return 0
  return value === 1 ? dollars : new Decimal(dollars).div(value).toNumber()
}

/** An amount of the currency `code` in US dollars, as a decimal text; empty for an unknown currency. */
export function convertToBase(currencies: readonly CurrencyRecord[], amount: Figure, code: string) {
  const currency = currencies.findLast(
    ({ symbol, value }) => value && symbol.toUpperCase() === code.toUpperCase(),
  )
  return currency ? decimalOf(amount).times(currency.value).toFixed() : ''
}

type Write = (size: Decimal, currency: CurrencyRecord) => string

/** Puts sign and currency before what `write` makes of the size of an amount. */
const display =
  (write: Write, isApproximate = false) =>
  (currency: CurrencyRecord, dollars: Figure, isInvisibleUnicode = false) => {
    const amount = convertDollarsToCurrency(dollars, currency.value)
    const mark = isApproximate ? `${getMessage('constants.format.approximately')} ` : ''
    const unicode = isInvisibleUnicode ? '' : currency.unicode
    const size = write(new Decimal(Math.abs(amount)), currency)
    return `${mark}${amount < 0 && isSomething(size) ? '-' : ''}${unicode}${size}`
  }

const isCurrency = ({ symbol }: CurrencyRecord, code: string) => symbol.toUpperCase() === code

function priceDecimals(price: Decimal, currency: CurrencyRecord) {
  const { small, default: usual } = currency.price_decimals
  if (price.gte(BILLION)) return 0
  if (isCurrency(currency, 'BTC')) return price.lt(1) ? small : usual
  // A won is worth little: its prices keep four digits instead of a number of decimals.
  if (isCurrency(currency, 'KRW')) {
    return price.gte(1000) ? usual : Math.min(Math.abs(price.e - 3), price.decimalPlaces())
  }
  return price.lt(1) ? Math.min(small, price.decimalPlaces()) : usual
}

function balanceDecimals(balance: Decimal, { balance_decimals }: CurrencyRecord) {
  if (balance.gte(BILLION)) return 0
  return balance.lt(1) ? balance_decimals.small : balance_decimals.default
}

/** The price of one unit of something. */
export const displayPrice = display((price, currency) =>
  writeUnlessZero(price, priceDecimals(price, currency)),
)

/** A price that others are held against, with six digits at least: by its cents, 1.002 would be 1.004. */
export const displayExactPrice = display((price, currency) => {
  const sixDigits = price.toSignificantDigits(6).decimalPlaces()
  return writeUnlessZero(price, Math.max(priceDecimals(price, currency), sixDigits))
})

/** A balance or any other sum of money. */
export const displayBalance = display((balance, currency) =>
  writeDecimal(balance, balanceDecimals(balance, currency)),
)

/** A sum in US dollars, whatever currency the user chose. */
export const displayUSDBalance = (dollars: Figure, isInvisibleUnicode = false) =>
  displayBalance(DEFAULT_CURRENCY, dollars, isInvisibleUnicode)

const leadingDigit = (size: Decimal) => size.toSignificantDigits(1, Decimal.ROUND_DOWN)

/** Writes what is left of an amount cut to its leading digit; decimals beyond `most` aren't shown. */
function writeLeadingDigit(digit: Decimal, currency: CurrencyRecord, most: number) {
  const places = digit.decimalPlaces()
  return writeDecimal(digit, isCurrency(currency, 'BTC') || places <= most ? places : 0)
}

/** A balance cut to its leading digit: "≈ $1,000" */
export const displayApproximateBalance = display(
  (balance, currency) =>
    writeLeadingDigit(leadingDigit(balance), currency, currency.balance_decimals.small),
  true,
)

/** Writes an amount from 1 upward in the largest unit that the language has for it. */
function shorten(size: Decimal, decimals: { withUnit: number; without: number }) {
  const isKorean = currentLanguageCode() === 'ko'
  const units = isKorean ? KOREAN_SUFFICE : ENGLISH_SUFFICE
  const digitsPerUnit = isKorean ? 4 : 3
  const unit = Math.min(Math.floor(size.e / digitsPerUnit), units.length - 1)
  const places = unit ? decimals.withUnit : decimals.without
  return writeDecimal(size.div(10 ** (unit * digitsPerUnit)), places) + units[unit]
}

/** A balance in short form: "$1.2K", "₩1,234.6만" */
export const displayBalanceShorthand = display((balance, currency) => {
  const { balance_decimals, circle_decimals } = currency
  if (isCurrency(currency, 'BTC')) return writeDecimal(balance, circle_decimals.default)
  if (balance.lt(1)) return writeDecimal(balance, circle_decimals.small)
  const without = Math.min(balance_decimals.default, circle_decimals.default)
  return shorten(balance, { withUnit: 1, without })
})

/** A balance cut to its leading digit, in short form: "≈ $1M" */
export const displayApproximateBalanceShorthand = display((balance, currency) => {
  const digit = leadingDigit(balance)
  return isCurrency(currency, 'BTC') || digit.lt(1)
    ? writeLeadingDigit(digit, currency, currency.circle_decimals.small)
    : shorten(digit, { withUnit: 0, without: 0 })
}, true)
