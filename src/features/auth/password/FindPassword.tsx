import { useState } from 'react'
import { SCREEN, type ScreenProps } from '@/app/routes'
import { screenAlert } from '@/core/feedback/screenAlert'
import { isEmailAddress } from '@/core/session/credentials'
import { sendEvent, useLogEnterPage } from '@/core/telemetry/events'
import { getMessage } from '@/i18n/getMessage'
import { FormPage } from '@/ui/FormPage/FormPage'
import { Text } from '@/ui/Text/Text'
import { ZelButton } from '@/ui/ZelButton/ZelButton'
import { AuthField } from '../shared/AuthField'

/** Whoever forgot their password says for which address. The next step sends the code there. */
export function FindPassword({ route, navigation }: ScreenProps<'FindPassword'>) {
  const [email, setEmail] = useState(route.params?.email ?? '')
  const isValid = isEmailAddress(email)
  useLogEnterPage('Find Password')

  const onConfirm = () => {
    sendEvent('find_password__confirm')
    if (isValid) return navigation.navigate(SCREEN.CodeConfirm, { email, type: 'reset' })
    screenAlert(
      'find_password_invalid_email',
      getMessage('SettingsAccount.SettingsChangeEmail.error.invalidEmail'),
    )
  }

  return (
    <FormPage>
      <Text>{getMessage('Auth.FindPassword.reset.title')}</Text>
      <AuthField
        title={getMessage('Auth.FindPassword.email.title')}
        placeholder={getMessage('Auth.FindPassword.textInput.email.placeholder')}
        value={email}
        onChangeText={typed => setEmail(typed.trim())}
        onSubmitEditing={onConfirm}
        keyboardType="email-address"
        autoComplete="username"
      />
      <ZelButton
        type="primary"
        text={getMessage('Auth.FindPassword.email.continueBtn.title')}
        disabled={!isValid}
        onPress={isValid ? onConfirm : undefined}
      />
    </FormPage>
  )
}
