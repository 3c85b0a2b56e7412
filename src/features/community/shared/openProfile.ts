import { SCREEN } from '@/app/routes'
import { navigate } from '@/core/navigation/navigation'
import { signedInId } from '@/core/session/currentUser'
import { sendEvent } from '@/core/telemetry/events'
import type { PostRecord } from '../api/posts'

/** Opens somebody's profile: the user's own is the first screen of its tab. The event's name tells which. */
export function openProfile(userId: string, event: string, properties?: Record<string, unknown>) {
  const isMine = userId === signedInId()
  sendEvent(`${event}_${isMine ? 'mine' : 'other'}`, properties)
  if (isMine) navigate(SCREEN.ProfileMine)
  else navigate(SCREEN.ProfileOther, { id: userId })
}

/** What the events about a post tell of it. */
export const propertiesOf = ({ id, title, user }: PostRecord) => ({
  id,
  title,
  user_id: user.id,
  user_name: user.name,
})
