import { StyleSheet, View } from 'react-native'
import type { ScreenProps } from '@/app/routes'
import { sendEvent, useLogEnterPage } from '@/core/telemetry/events'
import { spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { getMessage } from '@/i18n/getMessage'
import { LottieAnimation } from '@/ui/LottieAnimation/LottieAnimation'
import { Text } from '@/ui/Text/Text'
import { TextLink } from '@/ui/TextLink/TextLink'
import { UserPosts } from '../shared/UserPosts'
import { BUBBLE_LAYER, emptyTimeline } from './emptyTimeline'

/** What one user has posted. */
export function UserTimeline({ navigation, route }: ScreenProps<'UserTimeline'>) {
  const { id } = route.params ?? {}
  useLogEnterPage('User timeline')
  if (!id) return null
  return (
    <UserPosts
      userId={id}
      empty={<UserTimelineEmptyContainer goBack={navigation.goBack} />}
      onReport={() => sendEvent('user_timeline__report', { id })}
    />
  )
}

function UserTimelineEmptyContainer({ goBack }: { goBack: () => void }) {
  const { colors } = useAppTheme()
  return (
    <View style={styles.empty}>
      <LottieAnimation
        source={emptyTimeline}
        colorFilters={[{ keypath: BUBBLE_LAYER, color: colors.Gray04 }]}
        style={styles.drawing}
      />
      <Text font="caption1" color="Gray02">
        {getMessage('Timeline.UserTimeline.post.empty.title')}
      </Text>
      <TextLink text={getMessage('Timeline.UserTimeline.post.empty.goBack')} onPress={goBack} />
    </View>
  )
}

const styles = StyleSheet.create({
  empty: { alignItems: 'center', gap: spacing.spacing_10, paddingTop: 120 },
  drawing: { width: 100, height: 100 },
})
