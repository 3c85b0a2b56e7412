import { StyleSheet, View } from 'react-native'
import { SCREEN } from '@/app/routes'
import { formatComma } from '@/core/display/numbers'
import { navigate } from '@/core/navigation/navigation'
import { sendEvent } from '@/core/telemetry/events'
import { spacing } from '@/core/theme/theme'
import { getMessage } from '@/i18n/getMessage'
import { Pressable } from '@/ui/platform/Pressable'
import { TagStyleText } from '@/ui/TagStyleText/TagStyleText'

type Props = { following?: number; followers?: number; isMe: boolean }

/** How many somebody follows, and how many follow them. Only the own lists open. */
export function FollowCounts({ following, followers, isMe }: Props) {
  const openFollowing = () => {
    sendEvent('profile__nav_subscribing')
    navigate(SCREEN.ManageSubscribeList, { pageType: 'Subscribing' })
  }
  const openFollowers = () => {
    sendEvent('profile__nav_subscriber')
    navigate(SCREEN.ManageSubscribeList, { pageType: 'Subscriber' })
  }
  return (
    <View style={styles.counts}>
      <Count
        text={getMessage('Profile.ProfileHeaderContainer.subscribing', {
          subscribing: formatComma(following),
        })}
        onPress={isMe ? openFollowing : undefined}
      />
      <Count
        text={getMessage('Profile.ProfileHeaderContainer.subscriber', {
          subscriber: formatComma(followers),
        })}
        onPress={isMe ? openFollowers : undefined}
      />
    </View>
  )
}

function Count({ text, onPress }: { text: string; onPress?: () => void }) {
  const count = (
    <TagStyleText font="bodySmall" color="Gray01" numberOfLines={1}>
      {text}
    </TagStyleText>
  )
  if (!onPress) return count
  return (
    <Pressable role="link" hitSlop={REACH} activeOpacity={0.6} onPress={onPress}>
      {count}
    </Pressable>
  )
}

const REACH = { top: 12, bottom: 12, left: 5, right: 5 }

const styles = StyleSheet.create({
  counts: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', columnGap: spacing.spacing_15 },
})
