/*
 * Logs the press of the profile's edit button, then opens the profile editor.
 */
import { SCREEN } from '@/app/routes'
import { navigate } from '@/core/navigation/navigation'
import { sendEvent } from '@/core/telemetry/events'

export function editProfile() {
  sendEvent('accountEditProfile__header_profile_edit_btn_pressed')
  navigate(SCREEN.ProfileEditor)
}
