import { formatDate } from '@/core/display/dates'
import type { KeyToChoose } from '@/features/copy/shared/queries/unreadKeys'
import { getMessage, type MessageKeyIn } from '@/i18n/getMessage'
import { LeadState, type LeaderJoinKey } from '../api/leader'

const isAllClear = ({ lead_state: [first] = [] }: LeaderJoinKey) => first === LeadState.canLead

/** The keys that may lead come first, by exchange; all others stay in the service's order. */
export const inOrderOfVerdict = (keys: readonly LeaderJoinKey[]) => [
  ...keys.filter(isAllClear).sort((a, b) => a.exchange.localeCompare(b.exchange)),
  ...keys.filter(key => !isAllClear(key)),
]

const reasons: Partial<Record<LeadState, MessageKeyIn<'LeaderCreate.ApiKeyCard.error'>>> = {
  [LeadState.alreadyALeader]: 'alreadyLeader',
  [LeadState.isABot]: 'isABot',
  [LeadState.exchangeNotSupported]: 'notSupportedExchange',
  [LeadState.timeNotYet]: 'timeNotYet',
  [LeadState.balanceNotEnough]: 'balanceNotEnough',
  [LeadState.blockedForSomeTime]: 'blockedForSomeTime',
  [LeadState.unifiedAccount]: 'bybit.unifiedAccount',
}

/** What speaks against a key, in words. */
export const reasonsNotToLead = ({
  lead_state = [],
  blocked_until,
  unread,
}: KeyToChoose<LeaderJoinKey>) =>
  lead_state.flatMap(state => {
    // Of money that nobody has seen yet, nobody can say that it isn't enough.
    if (unread && state === LeadState.balanceNotEnough)
      return [getMessage(`components.ApiKeySelector.error.${unread}`)]
    const reason = reasons[state]
    if (!reason) return []
    const date = formatDate(blocked_until, getMessage('Profile.EditProfile.date.format'))
    return [getMessage(`LeaderCreate.ApiKeyCard.error.${reason}`, { date })]
  })
