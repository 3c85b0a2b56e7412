/*
 * Draws the row of filters above the posts: two flip buttons for signed-in users and, when all
 * posts are shown, a button for the channel. The choices live in three places: the feed type in a
 * shared cell, the own posts in the parent's state and the channel in the preferences. Own posts
 * and followed writers exclude each other, so the handler of either one writes both. The row keeps
 * no copy of these choices and shows what comes back through its props and the preferences.
 */
import { StyleSheet, View } from 'react-native'
import { useSignedInId } from '@/core/session/currentUser'
import { cellStore, currentTimelineFeedType } from '@/core/state/cells'
import { FeedType } from '@/core/state/feedType'
import { usePreferences, type Channel } from '@/core/storage/usePreferences'
import { sendEvent } from '@/core/telemetry/events'
import { spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { getMessage } from '@/i18n/getMessage'
import { Icon } from '@/ui/Icon/Icon'
import { Pressable } from '@/ui/platform/Pressable'
import { useBottomSheetModal } from '@/ui/shared/bottomSheets'
import { Text } from '@/ui/Text/Text'
import { ZelFlipButton } from '@/ui/ZelFlipButton/ZelFlipButton'
import { expireChannel } from '../queries/feeds'
import { ChannelModal } from '../shared/ChannelModal'

type Props = {
  feedType: FeedType
  isOnlyMyPosts: boolean
  setIsOnlyMyPosts: (isOnlyMyPosts: boolean) => void
  /** All posts of a channel are shown. */
  showsAll: boolean
  /**
   * Shown only on the button for followed writers.
   */
  isFeatureLoading: boolean
}

/**
 * `Timeline` reads this cell and hands the value back down as `feedType`, which is how the buttons
 * learn of the change.
 */
const setFeedType = (feedType: FeedType) => cellStore.set(currentTimelineFeedType, feedType)

/** Chooses whose posts are shown, and in which language. */
export function TimelinePostFilter({
  feedType,
  isOnlyMyPosts,
  setIsOnlyMyPosts,
  showsAll,
  isFeatureLoading,
}: Props) {
  const { colors } = useAppTheme()
  const isLogin = useSignedInId() !== ''
  const { channel, setChannel } = usePreferences().Channel
  const channels = useBottomSheetModal()

  // From the followed writers, one press sets the cell to All and `isOnlyMyPosts` to true. A
  // second press sets it to false and leaves the cell at All, so the whole feed is back and not
  // the earlier filter.
  const flipMine = () => {
    setFeedType(FeedType.All)
    setIsOnlyMyPosts(!isOnlyMyPosts)
  }
  // Own posts are switched off in both directions. With `isOn` true the cell and the event get
  // Subscribed, with false they get All.
  const flipFollowing = (isOn: boolean) => {
    const next = isOn ? FeedType.Subscribed : FeedType.All
    setIsOnlyMyPosts(false)
    setFeedType(next)
    sendEvent('timeline__filter_type', { item: next })
  }
  const openChannels = () => {
    channels.open()
    sendEvent('timeline__open_channel_setting')
  }
  // The order matters: the channel's feeds are expired before `setChannel` lets the screen render
  // with the new code. The other way round, the feed could be read before it was expired.
  const choose = (chosen: Channel) => {
    expireChannel(chosen.code)
    setChannel(chosen)
    sendEvent('timeline__filter_channel', { item: chosen.code })
  }
  // The sheet stands outside both conditions, so it isn't unmounted while open if `showsAll` or
  // the sign-in state changes.
  return (
    <View style={styles.row}>
      {isLogin && (
        <>
          <ZelFlipButton
            defaultText={getMessage('Timeline.Timeline.filter.mine')}
            isActive={isOnlyMyPosts}
            onPress={flipMine}
          />
          <ZelFlipButton
            defaultText={getMessage('Timeline.Timeline.filter.following')}
            isActive={feedType === FeedType.Subscribed}
            isLoading={isFeatureLoading}
            onPress={flipFollowing}
          />
        </>
      )}
      {showsAll && (
        <Pressable
          activeOpacity={0.5}
          aria-label={`${getMessage('SettingsAccount.LanguageModal.selectChannel.title')}: ${channel.name}`}
          onPress={openChannels}
          style={styles.channel}
        >
          <Icon name="globe" size={16} color={colors.Gray02} />
          <Text font="bodySmall" color="Gray02">
            {channel.name}
          </Text>
        </Pressable>
      )}
      <ChannelModal sheet={channels} channel={channel} onChannelChange={choose} />
    </View>
  )
}

/**
 * The automatic margin pushes the channel to the right edge, also for a guest, who has no buttons
 * to its left. The minimum height keeps the row from collapsing when it has nothing to show.
 */
const styles = StyleSheet.create({
  row: {
    minHeight: 54,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.spacing_10,
    paddingHorizontal: spacing.spacing_20,
  },
  channel: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.spacing_05,
    marginLeft: 'auto',
  },
})
