import type { Country } from '../api/countries'

/** As somebody types it who has other letters on the keyboard: "Türkiye" and "TURKIYE" are the same. */
const plainLetters = (text: string) =>
  text.normalize('NFD').replace(/\p{M}/gu, '').toLowerCase().replaceAll('ı', 'i')

export function findCountries(countries: readonly Country[], search: string) {
  const wanted = plainLetters(search.trim())
  return countries.filter(({ name }) => plainLetters(name).includes(wanted))
}
