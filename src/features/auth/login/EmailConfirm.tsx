import { useState } from 'react'
import { SCREEN, type ScreenProps } from '@/app/routes'
import { screenAlert } from '@/core/feedback/screenAlert'
import { dataOrThrow, reasonOf } from '@/core/http/results'
import { isEmailAddress } from '@/core/session/credentials'
import { apiSignInEmailCheck, type EmailCheckResult } from '@/core/session/signIn'
import { sendEvent, sendEventError, useLogEnterPage } from '@/core/telemetry/events'
import { getMessage } from '@/i18n/getMessage'
import { FormPage } from '@/ui/FormPage/FormPage'
import { useOneAtATime } from '@/ui/shared/useOneAtATime'
import { Text } from '@/ui/Text/Text'
import { ZelButton } from '@/ui/ZelButton/ZelButton'
import { AuthField } from '../shared/AuthField'

/** The user types an address, and the service says whose it is: that decides how to go on. */
export function EmailConfirm({ navigation }: ScreenProps<'EmailConfirm'>) {
  const [email, setEmail] = useState('')
  const { isRunning, run } = useOneAtATime()
  useLogEnterPage('Confirm Email')

  const goOn = ({ is_new_user: isNew, has_password: hasPassword }: EmailCheckResult) => {
    if (isNew) {
      sendEvent('login_email__confirm_create')
      navigation.navigate(SCREEN.AddNickname, { email })
    } else if (hasPassword) {
      sendEvent('login_email__confirm_exists')
      navigation.navigate(SCREEN.PasswordConfirm, { email })
    } else {
      sendEvent('login_email__confirm_code')
      navigation.navigate(SCREEN.CodeConfirm, { email, type: 'login' })
    }
  }

  const check = async () => {
    if (!isEmailAddress(email)) {
      return screenAlert(
        'login_email_invalid',
        getMessage('SettingsAccount.SettingsChangeEmail.error.invalidEmail'),
      )
    }
    try {
      const result = await dataOrThrow(apiSignInEmailCheck(email))
      // Whoever has left meanwhile isn't called back.
      if (result && navigation.isFocused()) goOn(result)
    } catch (failure) {
      sendEventError('login_email__confirm_fail', { error: reasonOf(failure) })
    }
  }

  const onConfirm = () => {
    sendEvent('login_email__confirm')
    void run(check)
  }

  return (
    <FormPage>
      <Text>{getMessage('Auth.EmailConfirm.create.title')}</Text>
      <AuthField
        title={getMessage('Auth.EmailConfirm.textinput.label')}
        placeholder={getMessage('Auth.EmailConfirm.textinput.placeholder')}
        value={email}
        onChangeText={typed => setEmail(typed.trim())}
        onSubmitEditing={onConfirm}
        editable={!isRunning}
        keyboardType="email-address"
        autoComplete="username"
        autoFocus
      />
      <ZelButton
        type="primary"
        text={getMessage('Auth.EmailConfirm.button.continue.title')}
        disabled={!isEmailAddress(email)}
        isLoading={isRunning}
        onPress={onConfirm}
      />
    </FormPage>
  )
}
