const AROUND_NUMBERS = /[\s\p{Sc}Ξ원%]/gu

/** A copied number without what others write around it: blanks, a currency's sign, digits of full width. */
export const bareNumber = (text: string) => text.normalize('NFKC').replace(AROUND_NUMBERS, '')

/** Whether a comma stands before each three digits of a number, and nowhere else. */
export const isInThousands = (text: string) => /^-?[1-9]\d{0,2}(,\d{3})+(\.\d*)?$/.test(text)

export const withoutCommas = (text: string) => text.replaceAll(',', '')
