import type { StyleProp, ViewStyle } from 'react-native'
import { SCREEN } from '@/app/routes'
import { navigate } from '@/core/navigation/navigation'
import { signedInId } from '@/core/session/currentUser'
import { sendEvent } from '@/core/telemetry/events'
import { getMessage } from '@/i18n/getMessage'
import { Icon } from '@/ui/Icon/Icon'
import { HeaderButton } from '@/ui/platform/HeaderButton'
import { ZelBadge } from '@/ui/ZelBadge/ZelBadge'

const SIZE = 20

type Props = {
  count: number
  event: string
  /** For a header that the screen draws itself. */
  style?: StyleProp<ViewStyle>
}

/** The bell in a screen's header. Each screen logs its press by an event of its own. */
export function NotificationButton({ count, event, style }: Props) {
  const open = () => {
    sendEvent(event)
    navigate(signedInId() ? SCREEN.NotificationList : SCREEN.Login)
  }
  return (
    <HeaderButton
      side="right"
      aria-label={getMessage('Spoken.notifications', { count })}
      onPress={open}
      style={style}
    >
      <ZelBadge
        SVG={<Icon name="bell" size={SIZE} />}
        size={{ width: SIZE, height: SIZE, extraSpaceVer: 3, extraSpaceHor: 3 }}
        count={count}
      />
    </HeaderButton>
  )
}
