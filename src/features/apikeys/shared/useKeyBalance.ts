import { useCurrency } from '@/core/display/currencies'
import { displayBalance } from '@/core/display/money'
import type { ApiKeyRecord } from '@/core/exchanges/apiKeys'
import { useHoldings } from '../queries/myKeys'

/** What lies on a key, in the user's currency; nothing until the own profile is there. */
export function useKeyBalance({ key_id, is_first_time }: ApiKeyRecord) {
  const { currency } = useCurrency()
  const total = useHoldings(key_id)?.total_value
  if (total === undefined) return undefined
  // Nobody knows yet what is on a key that is still being connected.
  return is_first_time && !total ? '-' : displayBalance(currency, total)
}
