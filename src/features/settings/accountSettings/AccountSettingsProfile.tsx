import type { MeRecord } from '@/core/session/me'
import { RoundFlag } from '@/features/people/shared/RoundFlag'
import { currentLanguageCode } from '@/i18n/currentLanguage'
import { getMessage } from '@/i18n/getMessage'
import { AccountListItem } from '../shared/AccountListItem'
import { SettingsSection } from '../shared/SettingsSection'
import { editProfile } from './editProfile'

export function AccountSettingsProfile({ me }: { me?: MeRecord }) {
  const language = currentLanguageCode()
  const localName = me?.nicknames?.find(entry => entry.language === language)?.nickname
  return (
    <SettingsSection title={getMessage('AccountSettings.profile.title')}>
      <AccountListItem
        title={getMessage('AccountSettings.profile.username')}
        value={me?.name}
        onPress={editProfile}
      />
      {language !== 'en' && (
        <AccountListItem
          title={getMessage('AccountSettings.profile.username.kr')}
          value={localName}
          onPress={editProfile}
        />
      )}
      <AccountListItem
        title={getMessage('AccountSettings.profile.flag')}
        rightIcon={<RoundFlag flags={me?.flags} size={20} />}
        onPress={editProfile}
      />
      <AccountListItem title={getMessage('AccountSettings.profile.status')} onPress={editProfile} />
    </SettingsSection>
  )
}
