import { showToast } from '@/core/feedback/showToast'
import { useFollowingUser } from '@/features/profile/queries/followingUser'
import { getMessage } from '@/i18n/getMessage'

/** Following and unfollowing from a ranking row. */
export function useFollowFromRow(openMine: () => void) {
  const { simpleFollowingUsers, getFollowingUser, mutateFollowUser, mutateUnFollowUser } =
    useFollowingUser()

  async function handleFollow(id: string, name?: string) {
    if (!id) return
    if (!(await mutateFollowUser({ id, receive_notification: false }))) return
    showToast({
      type: 'default',
      text: getMessage('Leaderboard.toast.follow.title', { name }),
      buttonText: getMessage('Leaderboard.toast.follow.button'),
      onPress: openMine,
    })
  }

  async function handleUnFollow(id: string) {
    if (!id) return
    if (!(await mutateUnFollowUser(id))) return
    showToast({
      type: 'default',
      iconType: 'success',
      text: getMessage('Leaderboard.toast.unfollow.title'),
    })
  }

  return { simpleFollowingUsers, getFollowingUser, handleFollow, handleUnFollow }
}
