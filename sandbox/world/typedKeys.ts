import type { ApiKeyCheckResult } from '../../src/core/exchanges/apiKeys'
import { refuse } from '../answers'
import type { Key } from './keys'
import { part, type World } from './world'

const allClear: ApiKeyCheckResult = {
  can_add: true,
  is_valid: true,
  can_see_transfers: true,
  has_order_permission: true,
  ip_set: true,
  pro_ip_set: true,
  missing_permissions: [],
}

const lacking: Partial<ApiKeyCheckResult> = {
  can_add: false,
  can_see_transfers: false,
  has_order_permission: false,
  missing_permissions: ['Read account', 'Read transfers'],
}

/** What an exchange says of a key that is typed in goes by how its public part begins; any other is all clear. */
const findings: Record<string, Partial<ApiKeyCheckResult>> = {
  noip: { pro_ip_set: false },
  noorder: { has_order_permission: false },
  noboth: { pro_ip_set: false, has_order_permission: false },
  unsure: { has_order_permission: undefined },
  lacking,
  notransfers: { can_add: false, can_see_transfers: false },
  invalid: { can_add: false, is_valid: false, can_see_transfers: false },
}

const beginningOf = (accessKey: string) => accessKey.split('-')[0]!

/** The keys that lacked something when they were checked, and were mended since. */
const mended = part('mended keys', () => new Set<string>())

export function checkTypedKey(world: World, accessKey: string): ApiKeyCheckResult {
  const beginning = beginningOf(accessKey)
  if (beginning === 'slow') refuse(5070)
  if (beginning === 'second' && !mended(world).has(accessKey)) {
    mended(world).add(accessKey)
    return { ...allClear, ...lacking }
  }
  return { ...allClear, ...findings[beginning] }
}

/** What a registered key shows of it later; refuses a key that the service can't use. */
export function gapsOf(world: World, accessKey: string): Partial<Key> {
  const beginning = beginningOf(accessKey)
  const isUnmended = beginning === 'second' && !mended(world).has(accessKey)
  const result = { ...allClear, ...findings[beginning] }
  if (!result.can_add || isUnmended || beginning === 'refused') refuse(5037)
  return {
    mayTrade: result.has_order_permission ?? false,
    ...(result.pro_ip_set === false && { hasFixedIp: false }),
  }
}
