import { numberOf } from '@/core/display/decimals'
import { IPStatus } from '@/core/exchanges/apiKeys'
import type { LeaderPortfolio } from '@/features/copy/leaders/api/leader'
import type { KeyToChoose } from '@/features/copy/shared/queries/unreadKeys'
import type { MessageKeyIn } from '@/i18n/getMessage'
import type { CopierKey } from '../api/copierKeys'

type Reason = MessageKeyIn<'components.ApiKeySelector.error'>

/** Whether nobody else may copy the leader. One who has no seats at all isn't called full. */
export const isFull = (leader: LeaderPortfolio) => numberOf(leader.copiers) > 0 && !hasSeat(leader)

const hasSeat = ({ copiers, max_copiers }: LeaderPortfolio) =>
  numberOf(copiers) < numberOf(max_copiers)

/** What speaks against copying the leader with a key; the user is told the first. */
export function reasonsNotToCopy(
  key: KeyToChoose<CopierKey>,
  leader: LeaderPortfolio,
  needsFixedIp = false,
) {
  const isEnough = [key.current_balance, key.total_balance].map(
    balance => numberOf(balance) >= numberOf(leader.min_balance),
  )
  const holds: [Reason, boolean][] = [
    ['exchange', key.exchange === leader.exchanges?.[0]],
    ['connecting', key.unread !== 'connecting'],
    ['inactive', key.unread !== 'inactive'],
    ['enoughBalance', isEnough.includes(true)],
    ['copierSheet', hasSeat(leader)],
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
    .sort((a, b) => numberOf(b.current_balance) - numberOf(a.current_balance)),
  ...keys
    .filter(key => key.exchange !== exchange)
    .sort((a, b) => a.exchange.localeCompare(b.exchange)),
]
