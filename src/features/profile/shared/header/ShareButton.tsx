import { serviceLinks } from '@/core/config/serviceLinks'
import { share } from '@/core/device/share'
import { pathValue } from '@/core/http/pathValue'
import { sendEvent } from '@/core/telemetry/events'
import { currentLanguageCode } from '@/i18n/currentLanguage'
import { getMessage } from '@/i18n/getMessage'
import { useBottomSheetModal } from '@/ui/shared/bottomSheets'
import { HeaderAction } from './HeaderAction'
import { ProfileShareModal } from './ProfileShareModal'

/** The address of somebody's public portfolio, for other apps. */
function shareLink(id: string) {
  const path = `${currentLanguageCode()}/user/${pathValue(id)}/portfolio`
  void share.shareText({ text: `${serviceLinks.web}/${path}` })
}

export function ShareOther({ id }: { id: string }) {
  const press = () => {
    sendEvent('profile_other__share_icon_pressed')
    sendEvent('profile_other__share_link', { user_id: id })
    shareLink(id)
  }
  return <ShareAction onPress={press} />
}

/** The own portfolio can be shown as a card too, if there is one. */
export function ShareMine({ id, isExistExchange }: { id: string; isExistExchange: boolean }) {
  const sheet = useBottomSheetModal()
  const press = () => {
    sendEvent('profile_mine__share_icon_pressed')
    sheet.open()
  }
  const handleShareLink = () => {
    sendEvent('profile_mine__share_link', { user_id: id })
    shareLink(id)
  }
  return (
    <>
      <ShareAction onPress={press} />
      <ProfileShareModal
        sheet={sheet}
        isExistExchange={isExistExchange}
        handleShareLink={handleShareLink}
      />
    </>
  )
}

const ShareAction = ({ onPress }: { onPress: () => void }) => (
  <HeaderAction
    icon="export"
    text={getMessage('Profile.ProfileHeaderContainer.share')}
    onPress={onPress}
  />
)
