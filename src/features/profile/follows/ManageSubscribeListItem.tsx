/*
 * Draws one person in a follow list and, among those the user follows, a button to stop following
 * or to follow again. Official accounts get no such button. FollowToggle reads its state from the
 * follow queries and not from the row's data, so the row keeps no state of its own.
 */
import { sendEvent } from '@/core/telemetry/events'
import type { FollowUser } from '@/features/people/api/follows'
import {
  mutateFollowUser,
  mutateUnFollowUser,
  useIsFollowing,
  useIsFollowUnderWay,
} from '@/features/people/queries/followingUser'
import { PersonRow } from '@/features/people/shared/PersonRow'
import { getMessage } from '@/i18n/getMessage'
import { ZelFlipButton } from '@/ui/ZelFlipButton/ZelFlipButton'
import type { PageType } from '../queries/followList'

type Props = FollowUser & { pageType: PageType }

/** Somebody in a list of follows. */
export function ManageSubscribeListItem({
  user_id,
  name,
  thumbnail,
  is_official,
  pageType,
}: Props) {
  const logPress = () => sendEvent(`manage_subscribers_list__${pageType}_item_pressed`, { user_id })
  return (
    <PersonRow user_id={user_id} name={name} thumbnail={thumbnail} onPress={logPress}>
      {pageType === 'Subscribing' && !is_official && <FollowToggle id={user_id} name={name} />}
    </PersonRow>
  )
}

function FollowToggle({ id, name }: { id: string; name: string }) {
  // The list came from whom the user follows.
  const isFollowing = useIsFollowing(id, true)
  // The state of the last render decides which request goes out. Nothing here waits for it; that
  // it is under way is seen through useIsFollowUnderWay.
  const toggle = () =>
    void (isFollowing ? mutateUnFollowUser(id, name) : mutateFollowUser({ id, name }))
  return (
    <ZelFlipButton
      // It stands out where there is something to do.
      isActive={!isFollowing}
      aria-checked={isFollowing}
      aria-label={getMessage('Spoken.follow', { name })}
      defaultText={getMessage('ManageSubscribers.ManageSubscribeListItem.subscribing')}
      activeText={getMessage('ManageSubscribers.ManageSubscribeListItem.subscribe')}
      isLoading={useIsFollowUnderWay(id)}
      onPress={toggle}
    />
  )
}
