import { findCountries } from './findCountries'

const countries = ['Türkiye', 'Italy', '대한민국'].map(name => ({
  name,
  code: name,
  calling_code: '',
  url: '',
}))

test.each([
  ['turkiye', 'Türkiye'],
  ['TÜRKİYE ', 'Türkiye'],
  ['İtaly', 'Italy'],
  ['ıtal', 'Italy'],
  ['한민', '대한민국'],
])('%p finds %p', (search, name) =>
  expect(findCountries(countries, search).map(country => country.name)).toEqual([name]),
)
