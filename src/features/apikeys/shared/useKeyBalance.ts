import { useCurrency } from '@/core/display/currencies'
import { displayBalance } from '@/core/display/money'
import { useHoldings } from '../queries/myKeys'

/** What lies on a key, in the user's currency; "-" while nobody knows. */
export function useKeyBalance(keyId: string) {
  const { currency } = useCurrency()
  const holdings = useHoldings(keyId)
  return holdings ? displayBalance(currency, holdings.total_value) : '-'
}
