const AROUND_NUMBERS = /[\s\p{Sc}Ξ원%]/gu

/** A copied number without what others write around it: blanks, a currency's sign, digits of full width. */
export const bareNumber = (text: string) => text.normalize('NFKC').replace(AROUND_NUMBERS, '')
