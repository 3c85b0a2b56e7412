import { serviceLinks } from '@/core/config/serviceLinks'
import { share } from '@/core/device/share'
import { pathValue } from '@/core/http/pathValue'
import { sendEvent } from '@/core/telemetry/events'
import { currentLanguageCode } from '@/i18n/currentLanguage'
import { getMessage } from '@/i18n/getMessage'
import { HeaderAction } from './HeaderAction'

/** Offers the address of somebody's public portfolio to other apps. */
function shareLink(id: string, isMe: boolean) {
  sendEvent(isMe ? 'profile_mine__share_link' : 'profile_other__share_link', { user_id: id })
  const path = `${currentLanguageCode()}/user/${pathValue(id)}/portfolio`
  void share.shareText({ text: `${serviceLinks.web}/${path}` })
}

export function ShareButton({ id, isMe }: { id: string; isMe: boolean }) {
  const press = () => {
    sendEvent(isMe ? 'profile_mine__share_icon_pressed' : 'profile_other__share_icon_pressed')
    shareLink(id, isMe)
  }
  return (
    <HeaderAction
      icon="export"
      text={getMessage('Profile.ProfileHeaderContainer.share')}
      onPress={press}
    />
  )
}
