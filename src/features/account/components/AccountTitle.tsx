/*
 * Puts a settings button and a notification button into the navigator's header and renders nothing
 * in its own place. It has to stand inside a screen, since it sets the options of the navigation
 * object it finds there. The unread count goes from the query into the right-hand button, and a
 * new count sets the options again.
 */
import { useIsFocused, useNavigation } from '@react-navigation/native'
import { useLayoutEffect } from 'react'
import { StyleSheet } from 'react-native'
import { SCREEN } from '@/app/routes'
import { navigate } from '@/core/navigation/navigation'
import { signedInId } from '@/core/session/currentUser'
import { sendEvent } from '@/core/telemetry/events'
import { getMessage } from '@/i18n/getMessage'
import { Icon } from '@/ui/Icon/Icon'
import { Pressable } from '@/ui/platform/Pressable'
import { ZelBadge } from '@/ui/ZelBadge/ZelBadge'
import { useCacheGetNotiBadgeCount } from '../queries/notificationBadge'

const SIZE = 20

/** The buttons beside the screen's title. */
export function AccountTitle() {
  const navigation = useNavigation()
  const { notificationCount } = useCacheGetNotiBadgeCount(useIsFocused())

  // A layout effect runs before the browser or device paints the update, so the buttons are asked
  // for as early as possible.
  useLayoutEffect(() => {
    navigation.setOptions({
      headerLeft: () => <SettingsButton />,
      // This function closes over the count, which is why notificationCount is a dependency.
      // Without it the badge would keep the number of the first render.
      headerRight: () => <NotificationButton count={notificationCount} />,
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
    <Pressable
      hitSlop={12}
      aria-label={getMessage('Settings.Settings.title')}
      onPress={open}
      style={styles.left}
    >
      <Icon name="gear" size={SIZE} />
    </Pressable>
  )
}

function NotificationButton({ count }: { count: number }) {
  const open = () => {
    sendEvent('account__title_notification_icon_pressed')
    // The user is looked up at the press and not at render, so a sign-in or sign-out in between is
    // respected.
    navigate(signedInId() ? SCREEN.NotificationList : SCREEN.Login)
  }
  return (
    <Pressable
      hitSlop={12}
      aria-label={getMessage('Spoken.notifications', { count })}
      onPress={open}
      style={styles.right}
    >
      <ZelBadge
        SVG={<Icon name="bell" size={SIZE} />}
        size={{ width: SIZE, height: SIZE, extraSpaceVer: 3, extraSpaceHor: 3 }}
        count={count}
      />
    </Pressable>
  )
}

const styles = StyleSheet.create({ left: { marginLeft: 20 }, right: { marginRight: 20 } })
