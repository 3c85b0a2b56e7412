import { queryOptions, useQuery } from '@tanstack/react-query'
import { useEffect } from 'react'
import { DAY, MINUTE, SECOND } from '@/core/config/time'
import { apiGet, apiGetList, type ApiResult } from '@/core/http/api'
import { pathValue } from '@/core/http/pathValue'
import { quietDataOr, someOrThrow } from '@/core/http/results'
import { longLived } from '@/core/query/queryClient'
import { useLoad } from '@/core/query/useLoad'
import { useStoredJson } from '@/core/storage/bindings'
import { StorageKeys } from '@/core/storage/storageKeys'
import { useLanguage } from '@/i18n/language'
import { DEFAULT_CURRENCY, type CurrencyRecord } from './currency'

export const apiFetchAllCurrencies = () => apiGetList<CurrencyRecord>('/currency/all')

export async function apiFetchCurrency(code: string): Promise<ApiResult<CurrencyRecord>> {
  const [data, ...failure] = await apiGet<CurrencyRecord | CurrencyRecord[]>(
    `/currency/${pathValue(code)}`,
  )
  return [Array.isArray(data) ? data[0] : data, ...failure]
}

// Every amount on the screen is reckoned with this record: half a one would spoil them all.
export const isWhole = (record?: Partial<CurrencyRecord> | null): record is CurrencyRecord =>
  Boolean(
    record?.symbol &&
    typeof record.unicode === 'string' &&
    Number(record.value) > 0 &&
    [record.price_decimals, record.balance_decimals, record.circle_decimals].every(
      decimals => Number.isInteger(decimals?.small) && Number.isInteger(decimals?.default),
    ),
  )

/** The currency that the user sees amounts in. */
export function useCurrency() {
  const [record, setCurrency] = useStoredJson<CurrencyRecord>(StorageKeys.Currency)
  const stored = isWhole(record) ? record : undefined

  useEffect(() => {
    if (!stored) setCurrency(DEFAULT_CURRENCY)
  }, [stored, setCurrency])

  return {
    currency: stored ?? DEFAULT_CURRENCY,
    displayCurrency: stored?.symbol ?? '',
    setCurrency,
  }
}

const currenciesIn = (language: string) =>
  queryOptions({
    ...longLived,
    queryKey: ['all-currencies', language],
    queryFn: async () => (await someOrThrow(apiFetchAllCurrencies())).filter(isWhole),
    staleTime: DAY,
    refetchInterval: DAY,
  })

/** The currencies to choose from. */
export function useAllCurrencies() {
  const load = useLoad(currenciesIn(useLanguage().language))
  return { ...load, currencies: load.data ?? [] }
}

const rateOf = ({ symbol, is_fiat }: CurrencyRecord) =>
  queryOptions({
    ...longLived,
    queryKey: ['app-default-currency', symbol],
    queryFn: () => quietDataOr(apiFetchCurrency(symbol), null),
    enabled: symbol !== DEFAULT_CURRENCY.symbol,
    staleTime: 15 * MINUTE,
    refetchInterval: is_fiat ? 15 * MINUTE : 30 * SECOND,
  })

/** Keeps the rate of the chosen currency fresh. Mounted once. */
export function useCurrencyUpdate() {
  const { currency, setCurrency } = useCurrency()
  const { data: latest } = useQuery(rateOf(currency))

  useEffect(() => {
    if (!isWhole(latest)) return
    if (latest.symbol !== currency.symbol || latest.value !== currency.value) setCurrency(latest)
  }, [latest, currency, setCurrency])
}
