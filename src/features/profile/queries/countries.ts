import { useEffect } from 'react'
import { deviceInfo } from '@/core/device/deviceInfo'
import { longLived } from '@/core/query/queryClient'
import { useStoredJson } from '@/core/storage/bindings'
import { kvSetObj } from '@/core/storage/store'
import { StorageKeys } from '@/core/storage/storageKeys'
import { apiFetchCountries, type Country } from '../api/countries'

const MOST_TRIES = 1000

/** Asks until the list comes, at the pace of the other loads. */
export async function fetchAllCountries(receive: (countries: Country[]) => void) {
  for (let tries = 0; tries < MOST_TRIES; tries += 1) {
    const [countries] = await apiFetchCountries().catch(() => [])
    if (countries) return receive(countries)
    await new Promise(resolve => setTimeout(resolve, longLived.retryDelay))
  }
}

export function useUpdateCountries() {
  useEffect(() => {
    void fetchAllCountries(countries => kvSetObj(StorageKeys.AllCountry, countries))
  }, [])
}

/** The country whose flag a profile shows. */
export const getRegionByFlagUrl = (countries?: readonly Country[], flagUrl?: string) =>
  countries?.find(({ url }) => url === flagUrl)

/** The countries with their flags and calling codes, once they have been loaded on this device. */
export function useCountries() {
  const [allCountries, setAllCountries] = useStoredJson<Country[]>(StorageKeys.AllCountry)
  return { allCountries, setAllCountries }
}

/** The country that the device is set to. */
export function useCurrentCountry() {
  const { allCountries } = useCountries()
  const code = deviceInfo.locales()[0]?.regionCode
  return { currentCountry: allCountries?.find(country => country.code === code) }
}
