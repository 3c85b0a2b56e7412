/*
 * Lets the signed-in user change nickname, local nickname, flag and status. The page reloads the
 * user's record when it opens, and the form lays the edits over that record and shares the result,
 * with its setters, through ProfileEditContext. On confirm the changed nicknames are checked,
 * saveProfile sends the changes, the support messenger learns the names, and only then is the page
 * left.
 */
import { useEffect, useState } from 'react'
import type { ScreenProps } from '@/app/routes'
import { supportMessenger } from '@/core/device/supportMessenger'
import { tellOfSuccess } from '@/core/feedback/tellOfSuccess'
import { filled } from '@/core/query/useLoad'
import type { MeRecord } from '@/core/session/me'
import { reloadMe, useMe } from '@/core/session/useMe'
import { useLogEnterPage } from '@/core/telemetry/events'
import { currentLanguageCode } from '@/i18n/currentLanguage'
import { getMessage } from '@/i18n/getMessage'
import { FormPage } from '@/ui/FormPage/FormPage'
import { Loaded } from '@/ui/Loaded/Loaded'
import { Loading } from '@/ui/Loading/Loading'
import { ZelButton } from '@/ui/ZelButton/ZelButton'
import { isNicknameCorrect, showAlert } from '../shared/profileChecks'
import { ProfileThumbnailEditor } from '../shared/ProfileThumbnailEditor'
import { ProfileEditContext } from './ProfileEditContext'
import { ProfileEditLocalNickname, ProfileEditNickname } from './ProfileEditNickname'
import { ProfileEditRegion } from './ProfileEditRegion'
import { ProfileEditStatus } from './ProfileEditStatus'
import {
  changesOf,
  formOf,
  saveProfile,
  useIsProfileUnderWay,
  type ProfileFormChange,
} from './saveProfile'

/** The signed-in user edits how others see them. */
export function ProfileEdit({ navigation }: ScreenProps<'ProfileEditor'>) {
  const me = filled(useMe())
  useLogEnterPage('Edit profile')
  useEffect(() => void reloadMe(), [])

  // Saving takes a while, and the user may have moved on to another page by then. Going back would
  // close that page instead, so a message tells of the success.
  const leave = () => {
    if (navigation.isFocused()) navigation.goBack()
    else tellOfSuccess(getMessage('Common.text.saved'), getMessage('Profile.EditProfile.title'))
  }

  return (
    <Loaded load={me} placeholder={<Loading isLoading />}>
      {record => <Form me={record} onSaved={leave} />}
    </Loaded>
  )
}

function Form({ me, onSaved }: { me: MeRecord; onSaved: () => void }) {
  // Only what the user edits: the other fields follow their record.
  const [edited, setEdited] = useState<ProfileFormChange>({})
  // The picture as it was when the form was mounted; there is no setter, so later reloads of the
  // record leave it alone. Comparing with it reveals a new picture, which no edit carries.
  const [firstThumbnail] = useState(me.thumbnail)
  const isSaving = useIsProfileUnderWay()
  // Builds on the latest edits rather than on those of this render, so two changes in quick
  // succession are both kept.
  const edit = (change: ProfileFormChange) => setEdited(known => ({ ...known, ...change }))
  const form = { ...formOf(me), ...edited }
  const changes = changesOf(edited, me)
  // A new picture alone is enough to enable the button; saveProfile then gets an empty set of
  // changes.
  const hasChanged = Object.keys(changes).length > 0 || me.thumbnail !== firstThumbnail

  const confirm = async () => {
    if (!hasChanged) return
    const { nickname, localNickname } = changes
    // An untouched nickname isn't checked, so one that fails the rule doesn't keep the user from
    // changing, say, their status.
    const isWrong =
      (nickname !== undefined && !isNicknameCorrect(nickname)) ||
      (localNickname !== undefined && !isNicknameCorrect(localNickname, true))
    if (isWrong) return showAlert('Profile.EditProfile.fail.nickname.wrong')
    // When saving fails, the messenger keeps its old names and the page stays open with the edits
    // in place.
    if (!(await saveProfile(changes, me))) return
    // Takes the names from the whole form, so that one the user didn't edit goes along as it
    // stands in the record.
    supportMessenger.updateUser({
      name: form.nickname,
      customAttributes: { name_ko: form.localNickname },
    })
    onSaved()
  }

  return (
    <FormPage isSent={isSaving}>
      <ProfileThumbnailEditor me={me} />
      <ProfileEditContext
        value={{
          ...form,
          setNickname: nickname => edit({ nickname }),
          setLocalNickname: localNickname => edit({ localNickname }),
          setSelectedFlag: selectedFlag => edit({ selectedFlag }),
          setStatus: status => edit({ status }),
        }}
      >
        <ProfileEditNickname />
        {currentLanguageCode() !== 'en' && <ProfileEditLocalNickname />}
        <ProfileEditRegion />
        <ProfileEditStatus />
      </ProfileEditContext>
      <ZelButton
        type="primary"
        text={getMessage('Profile.EditProfile.confirm')}
        disabled={!hasChanged}
        isLoading={isSaving}
        onPress={() => void confirm()}
      />
    </FormPage>
  )
}
