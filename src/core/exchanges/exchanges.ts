import { queryOptions, useQuery } from '@tanstack/react-query'
import { atom } from 'jotai'
import { apiGet } from '@/core/http/api'
import { ApiFailure, quietDataOr } from '@/core/http/results'
import { useFailure } from '@/core/query/failedLoads'
import { longLived } from '@/core/query/queryClient'
import { reload } from '@/core/query/reload'
import { signedInId, useSignedInId } from '@/core/session/currentUser'
import { cellStore } from '@/core/state/cells'
import { useCell } from '@/core/state/useCell'

/** What the service knows of an exchange. Keys, ranks and bots name theirs by `name`. */
export type ExchangeRecord = {
  name: string
  display_name: string
  icon: string
  /** The addresses that a key has to allow, joined by commas; some exchanges ask for none. */
  ip?: string
  pass_phrase: boolean
  guide: Partial<{
    guide_link: string
    register_link: string
    /** May hold tags. */
    benefit: string
    benefit_signup: string
    /** Items separated by "/"; the one that names cashback is the cashback offer. */
    benefit_account: string
    benefit_none: string
  }>
  guide_screenshot?: { image: string }[]
  /** Stands in for `register_link` where there is one. */
  ref_url?: string
  oauth_link?: string
  oauth_login_link?: string
  /** Copy bots on this exchange need the service's fixed address. */
  copier_require_ip: boolean
  is_copybot_allowed: boolean
}

const THIRTY_MINUTES = 1_800_000

// The last good catalogue, for the whole run: an empty answer or an error doesn't take the names away.
const catalogue = atom<ReadonlyMap<string, ExchangeRecord>>(new Map())

export const apiGetExchange = () => apiGet<ExchangeRecord[]>('/exchanges')

const exchangesOf = (userId: string) =>
  queryOptions({
    ...longLived,
    queryKey: ['/exchanges', userId],
    async queryFn() {
      const exchanges = await quietDataOr(apiGetExchange(), [])
      if (exchanges.length > 0) {
        cellStore.set(catalogue, new Map(exchanges.map(exchange => [exchange.name, exchange])))
      }
      return exchanges
    },
    staleTime: THIRTY_MINUTES,
    refetchInterval: THIRTY_MINUTES,
  })

/** Loads the exchanges again; worth waiting for, since it always settles. */
export const reloadExchanges = () => reload(exchangesOf(signedInId()))

// A refusal leaves an empty list, and the service always has some.
const noExchanges = new ApiFailure()

/** The exchanges in the service's order; not `enabled`, it only reads what is there. */
export function useAllExchanges(enabled = true) {
  const options = exchangesOf(useSignedInId())
  const { data, refetch } = useQuery({ ...options, enabled })
  const failure = useFailure(options.queryKey)
  return {
    exchanges: data ?? [],
    /** Why there are none. */
    failure: data?.length === 0 ? noExchanges : failure,
    refetch,
  }
}

/** The exchange of that name as it is known now; components that show it use `useExchange`. */
export const getExchange = (name?: string) => cellStore.get(catalogue).get(name ?? '')

export const useExchange = (name?: string) => useCell(catalogue).get(name ?? '')

/** The display names of exchanges, in the catalogue's order. */
export function useExchangeNames(names: readonly string[]) {
  const exchanges = [...useCell(catalogue).values()]
  return exchanges
    .filter(({ name }) => names.includes(name))
    .map(exchange => exchange.display_name)
    .join(',')
}
