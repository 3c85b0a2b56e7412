/*
 * Edits the status text of the profile form that the context holds. The counter in the title and
 * the input are given the same string, and each change goes back through setStatus, so text, count
 * and error look stay in step. A text one letter over the limit is kept in the form and shown as
 * an error, not cut.
 */
import { use } from 'react'
import { MAX_STATUS_LENGTH } from '@/core/config/constants'
import { getMessage } from '@/i18n/getMessage'
import { ZelTextInput } from '@/ui/ZelTextInput/ZelTextInput'
import { ZelTitle } from '@/ui/ZelTitle/ZelTitle'
import { ProfileEditContext } from './ProfileEditContext'
import { ProfileEditSection } from './ProfileEditSection'

export function ProfileEditStatus() {
  const form = use(ProfileEditContext)
  // Without a form around it there is nothing to edit, so nothing is drawn.
  if (!form) return null
  const { status, setStatus } = form
  const title = getMessage('Profile.EditProfile.status')
  return (
    <ProfileEditSection>
      <ZelTitle
        title={title}
        isCountingLetters
        countValue={status}
        minLength={0}
        maxLength={MAX_STATUS_LENGTH}
      />
      <ZelTextInput
        aria-label={title}
        placeholder={getMessage('Profile.EditProfile.status.placeholder')}
        value={status}
        onChangeText={setStatus}
        // One more can be typed, so that the counter can say that it is too much.
        maxLength={MAX_STATUS_LENGTH + 1}
        mode={status.length > MAX_STATUS_LENGTH ? 'error' : 'default'}
        multiline
        scrollEnabled={false}
        textAlignVertical="top"
        textInputStyle={{ height: 200 }}
      />
    </ProfileEditSection>
  )
}
