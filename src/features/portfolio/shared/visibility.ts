import { UserPrivacy } from '@/core/profiles/profile'

type Viewed = {
  /** The viewer looks at their own portfolio. */
  isMe: boolean
  isManager: boolean
  /** Its owner's settings; a portfolio that says nothing of them is open. */
  privacyLevel?: UserPrivacy
  isMasked?: boolean
  /** Left out by what is only drawn in a portfolio that is open to the viewer. */
  isFollowing?: boolean
}

/**
 * How much a viewer may see of a portfolio: its exact figures, approximate ones (the leading digit of
 * balances, no earnings), or nothing. What they may not see isn't drawn, not even beneath a blur.
 */
export function visibilityOf({
  isMe,
  isManager,
  privacyLevel,
  isMasked = false,
  isFollowing = true,
}: Viewed) {
  if (isMe || isManager) return 'exact'
  if (!isFollowing && privacyLevel !== UserPrivacy.OpenToAll) return 'nothing'
  return isMasked || privacyLevel === UserPrivacy.Private ? 'approximate' : 'exact'
}

/** Whether a viewer may see how earnings and balance of a portfolio went. */
export const showsEarnings = ({ isMe, isManager, privacyLevel, isFollowing }: Viewed) =>
  isMe ||
  isManager ||
  privacyLevel === UserPrivacy.OpenToAll ||
  (privacyLevel === UserPrivacy.OpenToSubscriber && Boolean(isFollowing))
