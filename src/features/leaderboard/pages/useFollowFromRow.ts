import { showToast } from '@/core/feedback/showToast'
import { useFollowingUser } from '@/features/profile/queries/followingUser'
import { getMessage } from '@/i18n/getMessage'

/** Following and unfollowing from a ranking row. A failure has been told by the time it gets here. */
export function useFollowFromRow(openMine: () => void) {
  const { simpleFollowingUsers, getFollowingUser, mutateFollowUser, mutateUnFollowUser } =
    useFollowingUser()

  async function handleFollow(id: string, name?: string) {
    if (!id) return
    const answer = await mutateFollowUser({ id, receive_notification: false }).catch(
      () => undefined,
    )
    if (!answer?.success) return
    showToast({
      type: 'default',
      text: getMessage('Leaderboard.toast.follow.title', { name }),
      buttonText: getMessage('Leaderboard.toast.follow.button'),
      onPress: openMine,
    })
  }

  async function handleUnFollow(id: string) {
    if (!id) return
    const answer = await mutateUnFollowUser(id).catch(() => undefined)
    if (!answer?.success) return
    showToast({
      type: 'default',
      iconType: 'success',
      text: getMessage('Leaderboard.toast.unfollow.title'),
    })
  }

  return { simpleFollowingUsers, getFollowingUser, handleFollow, handleUnFollow }
}
