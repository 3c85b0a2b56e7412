import { StyleSheet, View } from 'react-native'
import { SCREEN } from '@/app/routes'
import { navigate } from '@/core/navigation/navigation'
import { ProfileType, UserPrivacy, type UserProfile } from '@/core/profiles/profile'
import { sendEvent } from '@/core/telemetry/events'
import { spacing } from '@/core/theme/theme'
import { useIsFollowing } from '@/features/people/queries/followingUser'
import { getMessage } from '@/i18n/getMessage'
import { CopyButton } from './CopyButton'
import { FollowSection } from './FollowSection'
import { PostsButton } from './PostsButton'
import { RecordsButton } from './RecordsButton'
import { RowButton } from './RowButton'
import { useFollow } from './useFollow'

type Shown =
  | 'type'
  | 'privacy_level'
  | 'is_following'
  | 'is_receive_notification'
  | 'copy_allowed'
  | 'copy_available_keys'

type Props = Pick<UserProfile, Shown> & {
  id: string
  name?: string
  isMe: boolean
  isManager: boolean
  /** The portfolio below is hidden from the viewer, and says so itself. */
  isBlur?: boolean
}

/** What leads on from a profile. A grey button says at a press why it leads nowhere. */
export function HeaderButtons({
  id,
  name,
  type,
  privacy_level,
  is_following,
  is_receive_notification,
  copy_allowed,
  copy_available_keys,
  isMe,
  isManager,
  isBlur = false,
}: Props) {
  const isFollowing = useIsFollowing(id, is_following)
  const { follow, unfollow } = useFollow(id, name)
  const isPrivate =
    privacy_level === UserPrivacy.Private || privacy_level === UserPrivacy.CompletelyPrivate
  const isOpen = isMe || isManager
  const records = {
    id,
    isMe,
    isClosed: !isOpen && isPrivate,
    isForFollowers: !isOpen && privacy_level === UserPrivacy.OpenToSubscriber && !isFollowing,
    follow,
  }
  const openSummary = () => {
    if (isMe) sendEvent('profile_mine__summary')
    else sendEvent('profile_other__summary', { user_id: id })
    navigate(SCREEN.Summary, { id })
  }

  return (
    <View style={styles.buttons}>
      {type === ProfileType.Normal && (
        <View style={styles.row}>
          {!isMe && (
            <CopyButton
              id={id}
              copy_allowed={copy_allowed}
              copy_available_keys={copy_available_keys}
              isManager={isManager}
            />
          )}
          {isOpen && (
            <RowButton
              text={getMessage('Profile.ProfileHeaderButtons.summary')}
              onPress={openSummary}
            />
          )}
          {!isMe && <PostsButton id={id} name={name} />}
          <RecordsButton {...records} what="history" />
          <RecordsButton {...records} what="earning" />
        </View>
      )}
      {!isMe && type !== ProfileType.Official && (
        <FollowSection
          id={id}
          name={name}
          isFollowing={isFollowing}
          isPrivate={isPrivate}
          is_receive_notification={is_receive_notification}
          hasNote={isPrivate && !isBlur && !isManager}
          follow={follow}
          unfollow={unfollow}
        />
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  buttons: { gap: spacing.spacing_05, paddingHorizontal: spacing.spacing_20 },
  row: { flexDirection: 'row', gap: spacing.spacing_05 },
})
