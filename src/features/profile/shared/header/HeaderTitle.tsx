import { useIsFocused, useNavigation } from '@react-navigation/native'
import { useLayoutEffect } from 'react'
import { useUserKey } from '@/core/session/currentUser'
import { sendEvent } from '@/core/telemetry/events'
import { useCacheGetNotiBadgeCount } from '@/features/notifications/queries/notificationBadge'
import { NotificationButton } from '@/features/notifications/shared/NotificationButton'
import { getMessage } from '@/i18n/getMessage'
import { Icon } from '@/ui/Icon/Icon'
import { HeaderButton } from '@/ui/platform/HeaderButton'
import { useBottomSheetModal } from '@/ui/shared/bottomSheets'
import { MoreModal } from './MoreModal'

type Props = {
  id: string
  name?: string
  /** The profile of an official account or a medium has nothing beside its name. */
  is_official?: boolean
}

/** Puts a profile's name into the screen's bar, beside what can be done there. */
export function HeaderTitle({ id, name = '', is_official = false }: Props) {
  const navigation = useNavigation()
  const { isLogin, isMe } = useUserKey()
  const isOwn = isMe(id)
  const { notificationCount } = useCacheGetNotiBadgeCount(useIsFocused() && isOwn)
  const menu = useBottomSheetModal()

  useLayoutEffect(() => {
    const openMenu = () => {
      sendEvent('profile_other__more_icon_pressed', { id })
      menu.open()
    }
    const button = () =>
      isOwn ? (
        <NotificationButton
          count={notificationCount}
          event="profile_mine__header_notification_icon_pressed"
        />
      ) : (
        <HeaderButton side="right" aria-label={getMessage('Spoken.actions')} onPress={openMenu}>
          <Icon name="dots-three" size={20} />
        </HeaderButton>
      )
    navigation.setOptions({
      title: name,
      headerRight: is_official || !isLogin ? undefined : button,
    })
  }, [navigation, id, name, is_official, isLogin, isOwn, notificationCount, menu])

  return isOwn || is_official || !isLogin ? null : <MoreModal sheet={menu} id={id} name={name} />
}
