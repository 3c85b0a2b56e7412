import { SCREEN } from '@/app/routes'
import { navigate } from '@/core/navigation/navigation'
import { sendEvent } from '@/core/telemetry/events'
import { useBlockUser } from '@/features/people/queries/blockUser'
import { getMessage } from '@/i18n/getMessage'
import { explain, RowButton } from './RowButton'

/** Opens what somebody has posted, unless the viewer has blocked them. */
export function PostsButton({ id, name }: { id: string; name?: string }) {
  const isBlocked = useBlockUser().isBlockUser(id)
  const open = () => {
    sendEvent('profile_other__post', { user_id: id })
    if (isBlocked) explain('block.toast.desc')
    else navigate(SCREEN.UserTimeline, { id, title: name })
  }
  return (
    <RowButton
      text={getMessage('Profile.ProfileHeaderButtons.posts')}
      isGrey={isBlocked}
      onPress={open}
    />
  )
}
