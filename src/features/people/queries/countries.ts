import { queryOptions, useQuery } from '@tanstack/react-query'
import { deviceInfo } from '@/core/device/deviceInfo'
import { someOrThrow } from '@/core/http/results'
import { longLived } from '@/core/query/queryClient'
import { useLoad } from '@/core/query/useLoad'
import { useStoredList } from '@/core/storage/bindings'
import { StorageKeys } from '@/core/storage/storageKeys'
import { kvSetObj } from '@/core/storage/store'
import { useLanguage } from '@/i18n/language'
import { apiFetchCountries, type Country } from '../api/countries'

/** Loads the countries once, and hands them over. */
export async function fetchAllCountries(receive: (countries: Country[]) => void) {
  const countries = await someOrThrow(apiFetchCountries())
  receive(countries)
  return countries
}

const countriesIn = (language: string) =>
  queryOptions({
    ...longLived,
    queryKey: ['countries', language],
    queryFn: () => fetchAllCountries(countries => kvSetObj(StorageKeys.AllCountry, countries)),
  })

/** Loads them once a run, in the language of the app. */
export const useUpdateCountries = () => void useQuery(countriesIn(useLanguage().language))

/** The country whose flag a profile shows. */
export const getRegionByFlagUrl = (countries?: readonly Country[], flagUrl?: string) =>
  countries?.find(({ url }) => url === flagUrl)

/** The countries with their flags and calling codes. Those of the last run serve until the others are there. */
export function useCountries() {
  const load = useLoad(countriesIn(useLanguage().language))
  const [stored, setAllCountries] = useStoredList<Country>(StorageKeys.AllCountry)
  const allCountries = stored.length > 0 ? stored : undefined
  return { ...load, data: allCountries, allCountries, setAllCountries }
}

/** The country that the device is set to. */
export function useCurrentCountry() {
  const { allCountries } = useCountries()
  const code = deviceInfo.locales()[0]?.regionCode
  return { currentCountry: allCountries?.find(country => country.code === code) }
}
