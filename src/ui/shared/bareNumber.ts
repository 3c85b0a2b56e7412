const AROUND_NUMBERS = /[\s\p{Sc}Ξ원%]/gu

/** The digits of Arabic and of Persian, each of which ends in its own value. */
const ARABIC_DIGITS = /[\u0660-\u0669\u06f0-\u06f9]/g

/**
 * A number in plain digits, without what others write around it: blanks or a currency's sign. It may have been
 * copied, or typed on a phone with other digits.
 */
export const bareNumber = (text: string) =>
  text
    .normalize('NFKC')
    .replace(AROUND_NUMBERS, '')
    .replace(ARABIC_DIGITS, digit => String(digit.charCodeAt(0) % 16))
    .replace(/٫/g, '.')
    .replace(/٬/g, ',')

/** Whether a comma stands before each three digits of a number, and nowhere else. */
export const isInThousands = (text: string) => /^-?[1-9]\d{0,2}(,\d{3})+(\.\d*)?$/.test(text)

export const withoutCommas = (text: string) => text.replaceAll(',', '')
