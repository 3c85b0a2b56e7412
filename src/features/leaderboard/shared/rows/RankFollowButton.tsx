import { StyleSheet } from 'react-native'
import { SCREEN } from '@/app/routes'
import { showToast } from '@/core/feedback/showToast'
import { navigate } from '@/core/navigation/navigation'
import { signedInId, useSignedInId } from '@/core/session/currentUser'
import { sendEvent } from '@/core/telemetry/events'
import { rounded } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import {
  mutateFollowUser,
  mutateUnFollowUser,
  useIsFollowing,
  useIsFollowingKnown,
  useIsFollowUnderWay,
} from '@/features/people/queries/followingUser'
import { getMessage } from '@/i18n/getMessage'
import { Icon } from '@/ui/Icon/Icon'
import { Loading } from '@/ui/Loading/Loading'
import { Pressable } from '@/ui/platform/Pressable'
import { useScrollList } from '../leaderboardPage'

type Props = {
  id: string
  name?: string
  /** Runs with the press that follows the trader. */
  onFollow?: () => void
}

/** Follows a trader or stops it. */
export function RankFollowButton({ id, name, onFollow }: Props) {
  const { colors } = useAppTheme()
  const isGuest = useSignedInId() === ''
  // Until then it would offer to follow whoever is followed already.
  const isKnown = useIsFollowingKnown() || isGuest
  const isFollowing = useIsFollowing(id)
  const isUnderWay = useIsFollowUnderWay(id)
  const scrollList = useScrollList()

  const follow = async () => {
    sendEvent('leaderboard__follow_icon')
    onFollow?.()
    if (!(await mutateFollowUser({ id, name, receive_notification: false }))) return
    showToast({
      type: 'default',
      text: getMessage('Leaderboard.toast.follow.title', { name }),
      buttonText: getMessage('Leaderboard.toast.follow.button'),
      // By then the user may be looking at a profile, or at another tab.
      onPress() {
        scrollList('my')
        navigate(SCREEN.MainLeaderboard)
      },
    })
  }
  const unfollow = async () => {
    sendEvent('leaderboard__unfollow_icon')
    if (!(await mutateUnFollowUser(id, name))) return
    showToast({
      type: 'default',
      iconType: 'success',
      text: getMessage('Leaderboard.toast.unfollow.title'),
    })
  }
  const press = () => {
    if (!id) return
    if (!signedInId()) navigate(SCREEN.Login)
    else void (isFollowing ? unfollow() : follow())
  }

  return (
    <Pressable
      hitSlop={10}
      disabled={!isKnown}
      onPress={press}
      aria-pressed={isKnown ? isFollowing : undefined}
      aria-busy={isUnderWay}
      aria-label={getMessage('Spoken.follow', { name })}
      style={[styles.box, { backgroundColor: colors.Gray08 }]}
    >
      {isUnderWay ? (
        <Loading isLoading size={12} color={colors.Gray02} />
      ) : (
        isKnown && <Icon name={isFollowing ? 'check' : 'plus'} size={9} color={colors.Gray02} />
      )}
    </Pressable>
  )
}

const styles = StyleSheet.create({
  box: {
    width: 20,
    height: 20,
    borderRadius: rounded.radius_03,
    alignItems: 'center',
    justifyContent: 'center',
  },
})
