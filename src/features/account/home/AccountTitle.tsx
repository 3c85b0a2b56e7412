/*
 * Sets the header's left and right buttons for the screen it stands in and renders nothing in its
 * own place. The unread count comes from the query and is handed to the shared NotificationButton
 * together with the event to send. Each new count sets the options again.
 */
import { useIsFocused, useNavigation } from '@react-navigation/native'
import { useLayoutEffect } from 'react'
import { SCREEN } from '@/app/routes'
import { navigate } from '@/core/navigation/navigation'
import { sendEvent } from '@/core/telemetry/events'
import { useCacheGetNotiBadgeCount } from '@/features/notifications/queries/notificationBadge'
import { NotificationButton } from '@/features/notifications/shared/NotificationButton'
import { getMessage } from '@/i18n/getMessage'
import { Icon } from '@/ui/Icon/Icon'
import { HeaderButton } from '@/ui/platform/HeaderButton'

const SIZE = 20

/** The buttons beside the screen's title. */
export function AccountTitle() {
  const navigation = useNavigation()
  const { notificationCount } = useCacheGetNotiBadgeCount(useIsFocused())

  // Runs before the update is painted, so the header does not wait for a later effect.
  useLayoutEffect(() => {
    navigation.setOptions({
      headerLeft: () => <SettingsButton />,
      // Holds the count of the render it was made in, so notificationCount has to stay among the
      // dependencies or the badge would go stale.
      headerRight: () => (
        <NotificationButton
          count={notificationCount}
          event="account__title_notification_icon_pressed"
        />
      ),
    })
  }, [navigation, notificationCount])

  return null
}

function SettingsButton() {
  const open = () => {
    sendEvent('account__title_setting_icon_pressed')
    navigate(SCREEN.Settings)
  }
  return (
    <HeaderButton side="left" aria-label={getMessage('Settings.Settings.title')} onPress={open}>
      <Icon name="gear" size={SIZE} />
    </HeaderButton>
  )
}
