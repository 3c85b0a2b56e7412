import { IPStatus } from '@/core/exchanges/apiKeys'
import type { LeaderPortfolio } from '@/features/copy/leaders/api/leader'
import type { KeyToChoose } from '@/features/copy/shared/queries/unreadKeys'
import type { MessageKeyIn } from '@/i18n/getMessage'
import type { CopierKey } from '../api/copierKeys'

type Reason = MessageKeyIn<'components.ApiKeySelector.error'>

/** Whether nobody else may copy the leader. One who has no seats at all isn't called full. */
export const isFull = ({ copiers = 0, max_copiers = 0 }: LeaderPortfolio) =>
  copiers > 0 && copiers >= max_copiers

/** What speaks against copying the leader with a key; the user is told the first. */
export function reasonsNotToCopy(
  key: KeyToChoose<CopierKey>,
  { exchanges, min_balance = 0, copiers = 0, max_copiers = 0 }: LeaderPortfolio,
  needsFixedIp = false,
) {
  const isEnough = [key.current_balance, key.total_balance].map(balance => balance >= min_balance)
  const holds: [Reason, boolean][] = [
    ['exchange', key.exchange === exchanges?.[0]],
    ['connecting', key.unread !== 'connecting'],
    ['inactive', key.unread !== 'inactive'],
    ['enoughBalance', isEnough.includes(true)],
    ['copierSheet', copiers < max_copiers],
    ['alreadyCopier', !key.is_copier],
    ['isLeader', !key.is_leader],
    ['usingAutobot', !key.is_autobot],
    ['noPermission', key.trade_permission],
    ['shouldMoveMoneyToFuture', !isEnough.includes(false)],
    ['updateProIP', !needsFixedIp || key.pro_ip_status === IPStatus.SET],
  ]
  return holds.flatMap(([reason, isGood]) => (isGood ? [] : [reason]))
}

const beyondFixedIp: readonly Reason[] = [
  'exchange',
  'alreadyCopier',
  'noPermission',
  'shouldMoveMoneyToFuture',
]

/** Whether the fixed addresses are worth explaining: they are missing, and little else is wrong. */
export const isFixedIpNext = (reasons: readonly Reason[]) =>
  reasons.includes('updateProIP') && !reasons.some(reason => beyondFixedIp.includes(reason))

/** The keys at the leader's exchange come first, the richest ahead; the others follow by exchange. */
export const inOrderFor = (exchange: string, keys: readonly CopierKey[]) => [
  ...keys
    .filter(key => key.exchange === exchange)
    .sort((a, b) => b.current_balance - a.current_balance),
  ...keys
    .filter(key => key.exchange !== exchange)
    .sort((a, b) => a.exchange.localeCompare(b.exchange)),
]
