import { SCREEN } from '@/app/routes'
import { navigate } from '@/core/navigation/navigation'
import type { MeRecord } from '@/core/session/me'
import { sendEvent } from '@/core/telemetry/events'
import { getMessage, type MessageKeyIn } from '@/i18n/getMessage'
import { AccountListItem } from '../shared/AccountListItem'
import { SettingsSection } from '../shared/SettingsSection'

const title = (row: MessageKeyIn<'SettingsAccount.SettingsAccount', '.title'>) =>
  getMessage(`SettingsAccount.SettingsAccount.${row}.title`)

/** How the user signs in. */
export function AccountSettingsAccount({ me }: { me?: MeRecord }) {
  const changeEmail = () => {
    sendEvent('accountEditProfile__account_email_pressed')
    navigate(SCREEN.SettingsChangeEmail)
  }
  const changePhone = () => {
    sendEvent('accountEditProfile__account_phone_pressed')
    navigate(SCREEN.SettingsChangePhone)
  }
  const changePassword = () => {
    sendEvent('accountEditProfile__account_change_password_pressed')
    // The first one needs a proof that the address is the user's.
    if (me?.has_password) navigate(SCREEN.SettingsChangePassword)
    else navigate(SCREEN.CodeConfirm, { email: me?.email, type: 'set' })
  }

  return (
    <SettingsSection title={getMessage('AccountSettings.title.account')}>
      <AccountListItem title={title('email')} value={me?.email} onPress={changeEmail} />
      <AccountListItem title={title('phoneNumber')} value={me?.phone} onPress={changePhone} />
      {me?.email ? (
        <AccountListItem
          title={title(me.has_password ? 'changePassword' : 'setPassword')}
          onPress={changePassword}
        />
      ) : null}
    </SettingsSection>
  )
}
