import { SCREEN } from '@/app/routes'
import { navigate } from '@/core/navigation/navigation'
import type { UserProfile } from '@/core/profiles/profile'
import { signedInId } from '@/core/session/currentUser'
import { sendEvent } from '@/core/telemetry/events'
import { getMessage } from '@/i18n/getMessage'
import { useBottomSheetModal } from '@/ui/shared/bottomSheets'
import { LeaderCopiableBotsModal } from './LeaderCopiableBotsModal'
import { explain, RowButton } from './RowButton'

type Props = Pick<UserProfile, 'copy_allowed' | 'copy_available_keys'> & {
  id: string
  isManager: boolean
}

/** Leads to the exchange accounts with which somebody can be copied. */
export function CopyButton({ id, copy_allowed, copy_available_keys, isManager }: Props) {
  const sheet = useBottomSheetModal()
  const isClosed = !copy_allowed && !isManager
  const press = () => {
    sendEvent('profile_other__copy', { user_id: id, copy_available_keys })
    if (!signedInId()) return navigate(SCREEN.Login)
    if (isClosed) return explain('copy.noAllow.fail.desc')
    sendEvent('profile_other__copy')
    sheet.open()
  }
  const text = getMessage('Profile.ProfileHeaderButtons.copy')
  return (
    <>
      <RowButton
        text={copy_available_keys ? `${text} ${copy_available_keys}` : text}
        isGrey={isClosed}
        onPress={press}
      />
      <LeaderCopiableBotsModal sheet={sheet} userId={id} />
    </>
  )
}
