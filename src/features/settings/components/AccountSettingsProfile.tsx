/*
 * Lists the profile's name, flag and status in one settings section, and a press on any row leads
 * to the same editor. The values come from the me record, which may be undefined, and then the
 * rows are drawn without them.
 */
import { StyleSheet } from 'react-native'
import { SCREEN } from '@/app/routes'
import { getSymbolUrl } from '@/core/images/addresses'
import { navigate } from '@/core/navigation/navigation'
import type { MeRecord } from '@/core/session/me'
import { sendEvent } from '@/core/telemetry/events'
import { rounded } from '@/core/theme/theme'
import { AccountListItem } from '@/features/account/components/AccountListItem'
import { currentLanguageCode } from '@/i18n/currentLanguage'
import { getMessage } from '@/i18n/getMessage'
import { Picture } from '@/ui/platform/Picture'
import { SettingsSection } from './SettingsSection'

/**
 * Shared by all the rows, so the event doesn't tell which of them was pressed.
 */
const edit = () => {
  sendEvent('accountEditProfile__header_profile_edit_btn_pressed')
  navigate(SCREEN.ProfileEditor)
}

export function AccountSettingsProfile({ me }: { me?: MeRecord }) {
  const language = currentLanguageCode()
  // The first nickname in the app's language, or undefined if there is none. In English it isn't
  // shown, as its row is left out.
  const localName = me?.nicknames?.find(entry => entry.language === language)?.nickname
  // Only the first flag counts. Without a record or flags, undefined is passed on.
  const flag = getSymbolUrl(me?.flags?.[0])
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
        rightIcon={flag !== '' && <Picture source={flag} contentFit="cover" style={styles.flag} />}
        onPress={edit}
      />
      <AccountListItem title={getMessage('AccountSettings.profile.status')} onPress={edit} />
    </SettingsSection>
  )
}

const styles = StyleSheet.create({
  flag: { width: 20, height: 20, borderRadius: rounded.radius_full },
})
