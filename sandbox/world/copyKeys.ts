import { botOn, lostWith } from './copyBots'
import { exchanges } from './exchanges'
import { isConnecting, type Key } from './keys'
import { leaders, type Leader } from './leaders'
import type { World } from './world'

/** What of a key's balance can be used for copying. */
export const futuresBalance = (key: Key) => (isConnecting(key) ? 0 : (key.inFutures ?? key.balance))

/** Whether the exchange lets only fixed addresses copy. */
export const needsFixedIp = (world: World, { exchange }: Key) =>
  exchanges(world).some(({ name, copying, fixedIp }) => name === exchange && copying && fixedIp)

/** One of the user's keys, as it stands towards copying a leader. */
export function copyKeyRecord(world: World, key: Key, leader: Leader) {
  const status = (isSet?: boolean) => (isSet ? 'set' : 'not-set')
  return {
    id: key.id,
    name: key.name,
    access_key: key.apiKey,
    exchange: key.exchange,
    current_balance: futuresBalance(key),
    total_balance: isConnecting(key) ? 0 : key.balance,
    trade_permission: key.isActive && key.mayTrade,
    is_copier: botOn(world, key.id) !== undefined,
    is_leader: leaders(world).has(key.id),
    is_autobot: key.hasAutobot,
    ip_status: status(key.hasIp),
    pro_ip_status: needsFixedIp(world, key) ? status(key.hasFixedIp) : undefined,
    owed_earning: lostWith(world, key.id, leader.id),
    status: key.isActive ? 'active' : 'inactive',
  }
}
