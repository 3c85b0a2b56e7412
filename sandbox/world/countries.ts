import { getCountries, getCountryCallingCode } from 'libphonenumber-js'
import type { LanguageCode } from '../../src/i18n/languages'

// Territories that have no flag picture of their own.
const withoutFlag = ['AC', 'TA']

export const flagAddress = (origin: string, code: string) =>
  `${origin}/images/flags/${code.toLowerCase()}.svg`

/** Every country with its name in the caller's language, in the order of those names. */
export function countryRecords(origin: string, language: LanguageCode) {
  const names = new Intl.DisplayNames(language, { type: 'region' })
  return getCountries()
    .filter(code => !withoutFlag.includes(code))
    .map(code => ({
      name: names.of(code) ?? code,
      code,
      calling_code: `+${getCountryCallingCode(code)}`,
      url: flagAddress(origin, code),
    }))
    .toSorted((a, b) => a.name.localeCompare(b.name, language))
}
