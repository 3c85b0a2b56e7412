import { StyleSheet, View } from 'react-native'
import { SCREEN } from '@/app/routes'
import { formatComma } from '@/core/display/numbers'
import { navigate } from '@/core/navigation/navigation'
import { sendEvent } from '@/core/telemetry/events'
import { spacing } from '@/core/theme/theme'
import { getMessage } from '@/i18n/getMessage'
import { Pressable } from '@/ui/platform/Pressable'
import { Text } from '@/ui/Text/Text'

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
        count={following}
        label={getMessage('Profile.ProfileHeaderContainer.subscribing')}
        onPress={isMe ? openFollowing : undefined}
      />
      <Count
        count={followers}
        label={getMessage('Profile.ProfileHeaderContainer.subscriber', { subscriber: followers })}
        onPress={isMe ? openFollowers : undefined}
      />
    </View>
  )
}

function Count({ count, label, onPress }: { count?: number; label: string; onPress?: () => void }) {
  const text = (
    <Text font="bodySmall" color="Gray02" numberOfLines={1}>
      <Text font="bodySmall" weight="bold">
        {formatComma(count)}
      </Text>{' '}
      {label}
    </Text>
  )
  if (!onPress) return text
  return (
    <Pressable role="link" hitSlop={REACH} activeOpacity={0.6} onPress={onPress}>
      {text}
    </Pressable>
  )
}

const REACH = { top: 12, bottom: 12, left: 5, right: 5 }

const styles = StyleSheet.create({
  counts: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', columnGap: spacing.spacing_15 },
})
