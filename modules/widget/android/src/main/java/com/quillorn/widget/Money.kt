package com.quillorn.widget

import java.math.BigDecimal
import java.math.MathContext
import java.math.RoundingMode

// Amounts as the app itself writes them, in `src/core/display/money.ts`. Nothing of Android is used here, so that it can be tried anywhere.
// The system's own formats would follow the phone's language, and write 1.234,56.

/** How many decimals a kind of figure has below 1 and from 1 upward. */
internal class Decimals(val small: Int, val usual: Int)

internal class Currency(
  val symbol: String,
  /** The sign before an amount. */
  val unicode: String,
  /** What one unit is worth in US dollars. */
  val value: Double,
  val balanceDecimals: Decimals,
  val circleDecimals: Decimals,
)

private val BILLION = BigDecimal(1_000_000_000)
private val ENGLISH_UNITS = listOf("", "K", "M", "B", "T")
private val KOREAN_UNITS = listOf("", "만", "억", "조", "경")

/** A balance or any other sum of money. */
internal fun displayBalance(currency: Currency, dollars: Double) = display(currency, dollars) { size ->
  val decimals = currency.balanceDecimals
  write(size, if (size >= BILLION) 0 else if (size < BigDecimal.ONE) decimals.small else decimals.usual)
}

/** A balance in short form: "$1.2K", "₩1,234.6만" */
internal fun displayBalanceShorthand(currency: Currency, dollars: Double, isKorean: Boolean) =
  display(currency, dollars) { size ->
    val decimals = currency.circleDecimals
    when {
      currency.symbol.equals("BTC", ignoreCase = true) -> write(size, decimals.usual)
      size < BigDecimal.ONE -> write(size, decimals.small)
      else -> shorten(size, minOf(currency.balanceDecimals.usual, decimals.usual), isKorean)
    }
  }

/** A percentage without its sign. */
internal fun displayPercent(value: Double): String {
  val size = decimalOf(value).abs()
  val text = write(size, if (size > BigDecimal(10_000)) 0 else 2)
  return signOf(value, text) + text
}

private fun display(currency: Currency, dollars: Double, write: (BigDecimal) -> String): String {
  val amount = inCurrency(dollars, currency.value)
  val size = write(decimalOf(amount).abs())
  return signOf(amount, size) + currency.unicode + size
}

/** Whether a figure reads as more than nothing, as "0.00" doesn't. */
internal fun isSomething(written: String) = written.any { it in '1'..'9' }

private fun signOf(amount: Double, written: String) = if (amount < 0 && isSomething(written)) "-" else ""

private fun inCurrency(dollars: Double, value: Double) = when (value) {
  0.0 -> 0.0
  1.0 -> dollars
  else -> decimalOf(dollars).divide(decimalOf(value), MathContext(20)).toDouble()
}

private fun decimalOf(number: Double) = if (number.isFinite()) BigDecimal.valueOf(number) else BigDecimal.ZERO

/** Writes an amount from 1 upward in the largest unit that the language has for it. */
private fun shorten(size: BigDecimal, decimals: Int, isKorean: Boolean): String {
  val units = if (isKorean) KOREAN_UNITS else ENGLISH_UNITS
  val digitsPerUnit = if (isKorean) 4 else 3
  val digits = size.precision() - size.scale()
  val unit = minOf((digits - 1) / digitsPerUnit, units.size - 1)
  return write(size.movePointLeft(unit * digitsPerUnit), if (unit > 0) 1 else decimals) + units[unit]
}

private fun write(size: BigDecimal, decimals: Int): String {
  val text = size.setScale(decimals, RoundingMode.HALF_UP).toPlainString()
  val whole = text.substringBefore('.')
  return whole.reversed().chunked(3).joinToString(",").reversed() + text.drop(whole.length)
}
