import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { SCREEN, type ScreenProps } from '@/app/routes'
import { screenAlert } from '@/core/feedback/screenAlert'
import { ApiStatus } from '@/core/http/api'
import { refusalOf, tellOfFailure } from '@/core/http/results'
import { navigate } from '@/core/navigation/navigation'
import { apiSignInEmail, signedInUser } from '@/core/session/signIn'
import { sendEvent, useLogEnterPage } from '@/core/telemetry/events'
import { spacing } from '@/core/theme/theme'
import { getMessage } from '@/i18n/getMessage'
import { Divider } from '@/ui/Divider/Divider'
import { FormPage } from '@/ui/FormPage/FormPage'
import { useOneAtATime } from '@/ui/shared/useOneAtATime'
import { TagStyleText } from '@/ui/TagStyleText/TagStyleText'
import { Text } from '@/ui/Text/Text'
import { TextLink } from '@/ui/TextLink/TextLink'
import { ZelButton } from '@/ui/ZelButton/ZelButton'
import { AuthField } from '../shared/AuthField'
import { useSignIn } from './useSignIn'

/** An account with a password signs in; a mailed code will do instead. */
export function PasswordConfirm({ route }: ScreenProps<'PasswordConfirm'>) {
  const { email = '' } = route.params ?? {}
  const [password, setPassword] = useState('')
  const [isSecure, setIsSecure] = useState(true)
  const [isWrong, setIsWrong] = useState(false)
  const { isRunning, run } = useOneAtATime()
  const { handleSuccessSign } = useSignIn()
  useLogEnterPage('Confirm Password')

  const signIn = async () => {
    sendEvent('login__email_login')
    if (!password) {
      return screenAlert(
        'login_email_password_empty',
        getMessage('Auth.PasswordConfirm.alert.empty'),
      )
    }
    try {
      const { id, accessToken } = await signedInUser(apiSignInEmail(email, password))
      handleSuccessSign({ id, accessToken })
    } catch (failure) {
      const refusal = refusalOf(failure)
      // Whatever else went wrong, the password may be right, and can be sent again.
      if (refusal?.status === ApiStatus.WrongPassword) setIsWrong(true)
      else tellOfFailure(failure)
    }
  }

  const onEmailLogin = () => {
    if (!isWrong) void run(signIn)
  }

  return (
    <FormPage>
      <Text>
        <TagStyleText>
          {getMessage('Auth.PasswordConfirm.login.email.title', { email })}
        </TagStyleText>
      </Text>
      <AuthField
        title={getMessage('Auth.PasswordConfirm.title')}
        placeholder={getMessage('Auth.PasswordConfirm.textinput.placeholder')}
        value={password}
        onChangeText={text => {
          setIsWrong(false)
          setPassword(text)
        }}
        onSubmitEditing={onEmailLogin}
        editable={!isRunning}
        autoComplete="current-password"
        autoFocus
        mode={isWrong ? 'error' : 'secure'}
        errorText={getMessage('Auth.PasswordConfirm.wrong.password.message')}
        isSecure={isSecure}
        onSecure={() => setIsSecure(!isSecure)}
      />
      <ZelButton
        type="primary"
        text={getMessage('Auth.PasswordConfirm.button.continue.title')}
        disabled={!password || isWrong}
        isLoading={isRunning}
        onPress={password && !isWrong ? onEmailLogin : undefined}
      />
      <TextLink
        text={getMessage('Auth.PasswordConfirm.forgot.password.title')}
        onPress={() => navigate(SCREEN.FindPassword, { email })}
        style={styles.forgot}
      />
      <View style={styles.or}>
        <Divider style={styles.line} />
        <Text color="Gray02" style={styles.quiet}>
          {getMessage('Auth.PasswordConfirm.divider.or')}
        </Text>
        <Divider style={styles.line} />
      </View>
      <ZelButton
        type="fill"
        text={getMessage('Auth.PasswordConfirm.sign.code.button.title')}
        onPress={() => navigate(SCREEN.CodeConfirm, { email, type: 'login' })}
      />
      <Text color="Gray02" style={styles.quiet}>
        {getMessage('Auth.PasswordConfirm.bottom.desc')}
      </Text>
    </FormPage>
  )
}

const styles = StyleSheet.create({
  forgot: { alignSelf: 'center' },
  or: { flexDirection: 'row', alignItems: 'center', gap: spacing.spacing_10 },
  line: { flex: 1 },
  quiet: { textAlign: 'center' },
})
