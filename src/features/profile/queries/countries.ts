import { useEffect } from 'react'
import { kvSetObj } from '@/core/storage/store'
import { StorageKeys } from '@/core/storage/storageKeys'
import { apiFetchCountries, type Country } from '../api/countries'

const MOST_TRIES = 1000

/** Asks until the list comes. A request without any answer ends it: the next start tries again. */
export async function fetchAllCountries(receive: (countries: Country[]) => void) {
  for (let tries = 0; tries < MOST_TRIES; tries += 1) {
    const result = await apiFetchCountries().catch(() => undefined)
    if (!result) return
    const [countries] = result
    if (countries) return receive(countries)
  }
}

export function useUpdateCountries() {
  useEffect(() => {
    void fetchAllCountries(countries => kvSetObj(StorageKeys.AllCountry, countries))
  }, [])
}
