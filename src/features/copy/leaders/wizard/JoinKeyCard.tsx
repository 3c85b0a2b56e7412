/*
 * Turns the reasons against a key into one of three verdicts and hands both to the shared card,
 * which does the drawing. Adds the exchange's requirements as the card's content, but only when
 * the key is chosen and valid.
 */
import { ApiKeyCard } from '@/features/copy/shared/ApiKeyCard'
import type { KeyToChoose } from '@/features/copy/shared/queries/unreadKeys'
import { getMessageOr } from '@/i18n/getMessage'
import { Text } from '@/ui/Text/Text'
import type { LeaderJoinKey } from '../api/leader'
import { reasonsNotToLead } from './keyVerdict'

type Props = { apiKey: KeyToChoose<LeaderJoinKey>; isSelected: boolean; onSelect: () => void }

/** One of the user's keys, and what speaks against its leading. */
export function JoinKeyCard({ apiKey, ...choice }: Props) {
  const reasons = reasonsNotToLead(apiKey)
  const requirements = getMessageOr(`LeaderCreate.ApiKeyCard.requirements.${apiKey.exchange}`)
  const isValid = reasons.length === 0
  // A key still connecting with one reason is shown as `connecting`, that reason being taken for
  // the connection itself. With a second reason it is `invalid`, as something else stands against
  // it too.
  const isOnlyUnread = apiKey.unread === 'connecting' && reasons.length === 1
  const verdict = isValid ? 'valid' : isOnlyUnread ? 'connecting' : 'invalid'
  return (
    <ApiKeyCard {...choice} apiKey={apiKey} verdict={verdict} reasons={reasons}>
      {choice.isSelected && isValid && requirements ? (
        <Text font="bodySmall" color="Gray02">
          {requirements}
        </Text>
      ) : null}
    </ApiKeyCard>
  )
}
