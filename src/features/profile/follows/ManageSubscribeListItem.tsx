import { StyleSheet, View } from 'react-native'
import { SCREEN } from '@/app/routes'
import { navigate } from '@/core/navigation/navigation'
import { sendEvent } from '@/core/telemetry/events'
import { spacing } from '@/core/theme/theme'
import { getMessage } from '@/i18n/getMessage'
import { Pressable } from '@/ui/platform/Pressable'
import { Text } from '@/ui/Text/Text'
import { ZelFlipButton } from '@/ui/ZelFlipButton/ZelFlipButton'
import { ZelThumbnail } from '@/ui/ZelThumbnail/ZelThumbnail'
import type { FollowUser } from '../api/follows'
import type { PageType } from '../queries/followList'
import {
  mutateFollowUser,
  mutateUnFollowUser,
  useIsFollowing,
  useIsFollowUnderWay,
} from '../queries/followingUser'

type Props = FollowUser & { pageType: PageType }

/** Somebody in a list of follows. */
export function ManageSubscribeListItem({
  user_id,
  name,
  thumbnail,
  is_official,
  pageType,
}: Props) {
  const open = () => {
    sendEvent(`manage_subscribers_list__${pageType}_item_pressed`, { user_id })
    navigate(SCREEN.ProfileOther, { id: user_id })
  }
  return (
    <View style={styles.row}>
      <Pressable focusInside role="link" activeOpacity={0.6} onPress={open} style={styles.user}>
        <ZelThumbnail id={user_id} uri={thumbnail} style={styles.picture} />
        <Text numberOfLines={1} style={styles.name}>
          {name}
        </Text>
      </Pressable>
      {pageType === 'Subscribing' && !is_official && <FollowToggle id={user_id} name={name} />}
    </View>
  )
}

function FollowToggle({ id, name }: { id: string; name: string }) {
  // The list came from whom the user follows.
  const isFollowing = useIsFollowing(id, true)
  const toggle = () =>
    void (isFollowing ? mutateUnFollowUser(id, name) : mutateFollowUser({ id, name }))
  return (
    <ZelFlipButton
      // It stands out where there is something to do.
      isActive={!isFollowing}
      aria-checked={isFollowing}
      defaultText={getMessage('ManageSubscribers.ManageSubscribeListItem.subscribing')}
      activeText={getMessage('ManageSubscribers.ManageSubscribeListItem.subscribe')}
      isLoading={useIsFollowUnderWay(id)}
      onPress={toggle}
    />
  )
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.spacing_10,
    height: 56,
    paddingRight: spacing.spacing_20,
  },
  user: {
    flex: 1,
    height: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.spacing_10,
    paddingLeft: spacing.spacing_20,
  },
  picture: { width: 30, height: 30 },
  name: { flex: 1 },
})
