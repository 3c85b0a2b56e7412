import { SCREEN } from '@/app/routes'
import { navigate } from '@/core/navigation/navigation'
import type { MeRecord } from '@/core/session/me'
import { sendEvent } from '@/core/telemetry/events'
import { AccountListItem } from '@/features/account/shared/AccountListItem'
import { RoundFlag } from '@/features/profile/shared/RoundFlag'
import { currentLanguageCode } from '@/i18n/currentLanguage'
import { getMessage } from '@/i18n/getMessage'
import { SettingsSection } from '../shared/SettingsSection'

const edit = () => {
  sendEvent('accountEditProfile__header_profile_edit_btn_pressed')
  navigate(SCREEN.ProfileEditor)
}

export function AccountSettingsProfile({ me }: { me?: MeRecord }) {
  const language = currentLanguageCode()
  const localName = me?.nicknames?.find(entry => entry.language === language)?.nickname
  return (
    <SettingsSection title={getMessage('AccountSettings.profile.title')}>
      <AccountListItem
        title={getMessage('AccountSettings.profile.username')}
        value={me?.name}
        onPress={edit}
      />
      {language !== 'en' && (
        <AccountListItem
          title={getMessage('AccountSettings.profile.username.kr')}
          value={localName}
          onPress={edit}
        />
      )}
      <AccountListItem
        title={getMessage('AccountSettings.profile.flag')}
        rightIcon={<RoundFlag flags={me?.flags} size={20} />}
        onPress={edit}
      />
      <AccountListItem title={getMessage('AccountSettings.profile.status')} onPress={edit} />
    </SettingsSection>
  )
}
