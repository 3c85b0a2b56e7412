import { useNavigation } from '@react-navigation/native'
import { SCREEN } from '@/app/routes'
import { navigate } from '@/core/navigation/navigation'
import {
  alertIfNotificationPermissionBlocked,
  checkNotificationPermission,
} from '@/core/push/permission'
import { signedInId } from '@/core/session/currentUser'
import { sendEvent } from '@/core/telemetry/events'
import { mutateFollowUser, mutateUnFollowUser } from '@/features/people/queries/followingUser'
import { getMessage } from '@/i18n/getMessage'
import {
  PopUpKind,
  useModalNeverAgainState,
} from '@/ui/useModalNeverAgainState/useModalNeverAgainState'

/** Follows the user of a profile, with news of their trades, and ends it. Guests sign in first. */
export function useFollow(id: string, name?: string) {
  const navigation = useNavigation()
  const { notificationPermissionFollowNeverAgain: asked, handleNeverAgain } =
    useModalNeverAgainState()

  /** News that the system keeps back would be missed: it says so once a week. */
  const checkPermission = async () => {
    const status = await checkNotificationPermission()
    if (status !== 'blocked' && status !== 'denied') return
    if (asked.neverAgainState || !navigation.isFocused()) return
    alertIfNotificationPermissionBlocked(
      'follow_permission_denied',
      'follow',
      () => handleNeverAgain(PopUpKind.RequestNotificationPermissionFollow, asked),
      getMessage('Permission.Check.NotificationState.Alert.follow.desc'),
    )
  }
  const follow = async () => {
    sendEvent('profile_other__follow', { user_id: id })
    if (!signedInId()) return navigate(SCREEN.Login)
    if (await mutateFollowUser({ id, name })) await checkPermission()
  }
  const unfollow = async () => {
    sendEvent('profile_other__unfollow', { user_id: id })
    if (!signedInId()) return navigate(SCREEN.Login)
    await mutateUnFollowUser(id, name)
  }
  return { follow, unfollow }
}
