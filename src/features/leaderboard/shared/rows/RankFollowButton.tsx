import { StyleSheet } from 'react-native'
import { SCREEN } from '@/app/routes'
import { navigate } from '@/core/navigation/navigation'
import { sendEvent } from '@/core/telemetry/events'
import { rounded } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { useIsFollowUnderWay } from '@/features/profile/queries/followingUser'
import { getMessage } from '@/i18n/getMessage'
import { Icon } from '@/ui/Icon/Icon'
import { Loading } from '@/ui/Loading/Loading'
import { Pressable } from '@/ui/platform/Pressable'

export type FollowHandlers = {
  handleFollow?: (userId: string, name?: string) => void
  handleUnFollow?: (userId: string) => void
}

type Props = FollowHandlers & {
  isLogin: boolean
  isMe: boolean
  id?: string
  name?: string
  isFollowing: boolean
}

/** Follows a trader or stops it. Whether the user follows them is for the host to know. */
export function RankFollowButton({
  isLogin,
  isMe,
  id = '',
  name,
  isFollowing,
  handleFollow,
  handleUnFollow,
}: Props) {
  const { colors } = useAppTheme()
  const isUnderWay = useIsFollowUnderWay(id)

  const press = () => {
    if (!isLogin) return navigate(SCREEN.Login)
    if (isFollowing && handleUnFollow) {
      sendEvent('leaderboard__unfollow_icon')
      handleUnFollow(id)
    }
    if (!isFollowing && handleFollow) {
      sendEvent('leaderboard__follow_icon')
      handleFollow(id, name)
    }
  }

  return (
    <Pressable
      hitSlop={10}
      onPress={press}
      disabled={isMe}
      aria-hidden={isMe}
      aria-pressed={isFollowing}
      aria-busy={isUnderWay}
      aria-label={getMessage('Spoken.follow', { name })}
      style={[styles.box, { backgroundColor: colors.Gray08 }, isMe && styles.unseen]}
    >
      {isUnderWay ? (
        <Loading isLoading size={12} color={colors.Gray02} />
      ) : (
        <Icon name={isFollowing ? 'check' : 'plus'} size={9} color={colors.Gray02} />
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
  unseen: { opacity: 0 },
})
