/*
 * Draws nothing where it stands, but sets the buttons of the navigator's header as a side effect.
 * The sign-in state decides whether there are buttons at all, and the notification count is passed
 * into the right one.
 */
import { useIsFocused } from '@react-navigation/native'
import { useLayoutEffect } from 'react'
import type { ScreenProps } from '@/app/routes'
import { useCacheGetNotiBadgeCount } from '@/features/notifications/queries/notificationBadge'
import { NotificationButton } from '@/features/notifications/shared/NotificationButton'
import { getMessage } from '@/i18n/getMessage'
import { Icon } from '@/ui/Icon/Icon'
import { HeaderButton } from '@/ui/platform/HeaderButton'
import { writePost } from './writePost'

type Props = Pick<ScreenProps<'Timeline'>, 'navigation'> & { isLogin: boolean }

/** The buttons beside the screen's title. A guest has none. */
export function CommunityHeaderTitle({ navigation, isLogin }: Props) {
  const { notificationCount } = useCacheGetNotiBadgeCount(useIsFocused())

  // The header's functions hold the count they were made with, so the count has to be a dependency
  // or the badge would stay at its old number. `setOptions` merges with earlier options, which is
  // why a guest's buttons are set to `undefined` outright: left out, they would remain after a
  // sign-out.
  useLayoutEffect(() => {
    navigation.setOptions({
      headerLeft: isLogin ? () => <WriteButton /> : undefined,
      headerRight: isLogin
        ? () => (
            <NotificationButton
              count={notificationCount}
              event="timeline_header_right_alarm_icon_pressed"
            />
          )
        : undefined,
    })
  }, [navigation, isLogin, notificationCount])

  return null
}

const WriteButton = () => (
  <HeaderButton
    side="left"
    aria-label={getMessage('Timeline.PostEditor.writePost.title')}
    onPress={writePost}
  >
    <Icon name="pencil-simple" size={20} />
  </HeaderButton>
)
