import { useIsFocused, useNavigation } from '@react-navigation/native'
import { useLayoutEffect } from 'react'
import { SCREEN } from '@/app/routes'
import { navigate } from '@/core/navigation/navigation'
import { signedInId } from '@/core/session/currentUser'
import { sendEvent } from '@/core/telemetry/events'
import { getMessage } from '@/i18n/getMessage'
import { Icon } from '@/ui/Icon/Icon'
import { HeaderButton } from '@/ui/platform/HeaderButton'
import { ZelBadge } from '@/ui/ZelBadge/ZelBadge'
import { useCacheGetNotiBadgeCount } from '../queries/notificationBadge'

const SIZE = 20

/** The buttons beside the screen's title. */
export function AccountTitle() {
  const navigation = useNavigation()
  const { notificationCount } = useCacheGetNotiBadgeCount(useIsFocused())

  useLayoutEffect(() => {
    navigation.setOptions({
      headerLeft: () => <SettingsButton />,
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
    <HeaderButton side="left" aria-label={getMessage('Settings.Settings.title')} onPress={open}>
      <Icon name="gear" size={SIZE} />
    </HeaderButton>
  )
}

function NotificationButton({ count }: { count: number }) {
  const open = () => {
    sendEvent('account__title_notification_icon_pressed')
    navigate(signedInId() ? SCREEN.NotificationList : SCREEN.Login)
  }
  return (
    <HeaderButton
      side="right"
      aria-label={getMessage('Spoken.notifications', { count })}
      onPress={open}
    >
      <ZelBadge
        SVG={<Icon name="bell" size={SIZE} />}
        size={{ width: SIZE, height: SIZE, extraSpaceVer: 3, extraSpaceHor: 3 }}
        count={count}
      />
    </HeaderButton>
  )
}
