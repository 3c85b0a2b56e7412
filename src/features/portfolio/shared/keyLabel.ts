import type { UserApiKeyRecord } from '@/core/exchanges/apiKeys'
import type { ExchangeRecord } from '@/core/exchanges/exchanges'

/** What a filter says of the key chosen: its exchange, and its name if it has one, cut when it is long. */
export function keyLabel(
  exchange: Pick<ExchangeRecord, 'display_name'> | undefined,
  { name = '' }: Pick<UserApiKeyRecord, 'name'>,
  longestName: number,
) {
  const cut = name.length > longestName ? `${name.slice(0, longestName - 3)}...` : name
  return [exchange?.display_name, cut].filter(Boolean).join(' - ')
}
