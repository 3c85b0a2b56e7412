import { SCREEN } from '@/app/routes'
import { navigate } from '@/core/navigation/navigation'
import { signedInId } from '@/core/session/currentUser'
import { sendEvent } from '@/core/telemetry/events'

/** Opens the editor for a new post, which a guest has to sign in for. */
export function writePost() {
  sendEvent('timeline__write_post')
  if (signedInId()) navigate(SCREEN.TimelinePostEditorContainer, { pageType: 'timeline' })
  else navigate(SCREEN.Login)
}
