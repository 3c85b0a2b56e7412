import { StyleSheet } from 'react-native'
import { useSignedInId } from '@/core/session/currentUser'
import { sendEvent } from '@/core/telemetry/events'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { useIsFollowUnderWay } from '@/features/people/queries/followingUser'
import { getMessage } from '@/i18n/getMessage'
import { Icon } from '@/ui/Icon/Icon'
import { useBottomSheetModal } from '@/ui/shared/bottomSheets'
import { Text } from '@/ui/Text/Text'
import { ZelButton } from '@/ui/ZelButton/ZelButton'
import { UnfollowModal } from './UnfollowModal'

type Props = {
  id: string
  name?: string
  isFollowing: boolean
  isPrivate: boolean
  is_receive_notification?: boolean
  /** Following shows no more of this portfolio: that has to be said. */
  hasNote: boolean
  follow: () => unknown
  unfollow: () => unknown
}

/** Follows the user of a profile, and leads a follower to what can be changed about that. */
export function FollowSection({
  id,
  name,
  isFollowing,
  isPrivate,
  is_receive_notification = false,
  hasNote,
  follow,
  unfollow,
}: Props) {
  const { colors } = useAppTheme()
  const isUnderWay = useIsFollowUnderWay(id)
  const isGuest = useSignedInId() === ''
  const sheet = useBottomSheetModal()

  const openSheet = () => {
    sendEvent('profile_other__unfollow')
    sheet.open()
  }
  return (
    <>
      {isFollowing ? (
        <ZelButton
          type="fill"
          heightSize="small"
          isLoading={isUnderWay}
          leftIcon={
            <Icon name={is_receive_notification && !isPrivate ? 'bell' : 'bell-slash'} size={14} />
          }
          text={getMessage('Profile.ProfileHeaderButtons.subscribing')}
          rightIcon={<Icon name="caret-down" size={10} />}
          onPress={openSheet}
          containerStyle={[styles.following, { borderColor: colors.Primary }]}
        />
      ) : (
        <ZelButton
          type="primary"
          heightSize="small"
          isLoading={isUnderWay}
          disabled={isGuest}
          text={getMessage('Profile.ProfileHeaderButtons.subscribe')}
          onPress={() => void follow()}
        />
      )}
      <UnfollowModal
        sheet={sheet}
        id={id}
        name={name}
        is_receive_notification={is_receive_notification}
        cantReceiveAlarm={isPrivate}
        onUnsubscribe={() => void unfollow()}
      />
      {hasNote && (
        <Text font="caption1" color="Gray02" style={styles.note}>
          {getMessage('Profile.ProfileHeaderButtons.secret.info.text')}
        </Text>
      )}
    </>
  )
}

const styles = StyleSheet.create({
  following: { borderWidth: 1 },
  note: { textAlign: 'center' },
})
