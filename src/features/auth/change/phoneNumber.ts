// In groups of three, three and four, after whatever people write before them.
const COMPLETE = /^[+\d\s-]*\(?\d{3}\)?[-. ]?\d{3}[-. ]?\d{4}$/
const SHORTEST_WITH_CODE = 10
const LONGEST_SHOWN = 14

const digitsOf = (text: string) => text.replace(/\D/g, '')

/**
 * The digits that follow a region's calling code: without that code and without the 0 that is dialled at
 * home. Empty for a number of another region.
 */
export function nationalNumber(text: string, callingCode = '') {
  const digits = digitsOf(text)
  const code = digitsOf(callingCode)
  const rest = digits.slice(code.length)
  const isInternational = text.trimStart().startsWith('+')
  const hasCode = code !== '' && digits.startsWith(code)
  if (isInternational && !hasCode) return ''
  // Many numbers begin with the digits of the code at home too.
  const isWithCode = hasCode && (isInternational || rest.length >= SHORTEST_WITH_CODE)
  return (isWithCode ? rest : digits).replace(/^0/, '')
}

/** What a field shows of a number while it is typed. */
export function typedNumber(text: string, callingCode?: string) {
  // A pasted one gives up its blanks and hyphens before any of its digits.
  const isLong = text.length > LONGEST_SHOWN
  const shown = isLong ? text.replace(/[^+\d]/g, '').slice(0, LONGEST_SHOWN) : text
  return (COMPLETE.test(shown) && nationalNumber(shown, callingCode)) || shown
}
