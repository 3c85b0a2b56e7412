import { shortAddress } from '@/core/display/utilities'
import { parseJson } from '@/core/storage/store'

const textOf = (value: unknown) =>
  typeof value === 'string' || typeof value === 'number' ? String(value) : ''

/** Where a payment happened on a blockchain, in a few words; nothing for any other payment. */
export function chainOf(extra?: string) {
  const record = parseJson<Record<string, unknown>>(extra ?? '')
  if (typeof record !== 'object' || record === null) return undefined
  const network = textOf(record.blockchain) || textOf(record.chain)
  const place = shortAddress(textOf(record.tx_id) || textOf(record.address))
  return network && place ? `${network} (${place})` : network
}
