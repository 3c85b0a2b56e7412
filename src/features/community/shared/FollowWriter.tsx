/*
 * Draws a button that follows or unfollows the writer of a post, depending on what the follow
 * queries say at the moment. It keeps no state: a press starts a mutation, and the label and the
 * spinner change when the hooks report something new.
 */
import { useUserKey } from '@/core/session/currentUser'
import { sendEvent } from '@/core/telemetry/events'
import {
  mutateFollowUser,
  mutateUnFollowUser,
  useIsFollowing,
  useIsFollowingKnown,
  useIsFollowUnderWay,
} from '@/features/people/queries/followingUser'
import { getMessage } from '@/i18n/getMessage'
import { ZelButton } from '@/ui/ZelButton/ZelButton'
import type { PostRecord } from '../api/posts'

/** Follows the writer of a post. Nobody follows themselves, and the service is followed by everybody. */
export function FollowWriter({ post: { user_id, user } }: { post: PostRecord }) {
  const { isLogin, isMe } = useUserKey()
  const isKnown = useIsFollowingKnown()
  const isFollowing = useIsFollowing(user.id)
  const isUnderWay = useIsFollowUnderWay(user.id)
  // Until it is known whom the user follows, a button could offer to follow somebody who is
  // followed already. This return stays below the hooks, since React needs the same hooks in the
  // same order at each render.
  if (!isLogin || !isKnown || isMe(user_id) || user.is_official) return null

  const press = () => {
    const { id, name } = user
    if (isFollowing) {
      sendEvent('timeline__unfollow_pressed', { id })
      void mutateUnFollowUser(id, name)
    } else {
      sendEvent('timeline__follow_pressed', { id })
      // Whoever likes a post doesn't ask for news of each trade.
      void mutateFollowUser({ id, name, receive_notification: false })
    }
  }
  return (
    <ZelButton
      type="fill"
      heightSize="small"
      text={getMessage(
        isFollowing ? 'Timeline.Timeline.writer.unfollow' : 'Timeline.Timeline.writer.follow',
      ).trim()}
      isLoading={isUnderWay}
      onPress={press}
      containerStyle={{ minWidth: 72 }}
    />
  )
}
