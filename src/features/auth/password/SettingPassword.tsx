import { useRef, useState } from 'react'
import { StyleSheet, View, type TextInput } from 'react-native'
import { usePhoneWidth } from '@/ui/shared/usePhoneWidth'
import { MainTabs, SCREEN, type ScreenProps } from '@/app/routes'
import { Alert } from '@/core/feedback/Alert'
import { reasonOf, tellOfFailure } from '@/core/http/results'
import { navigationResetWithScreen } from '@/core/navigation/navigation'
import { signedInId } from '@/core/session/currentUser'
import { apiResetPassword, signedInUser } from '@/core/session/signIn'
import {
  addAccountListForOutsideComponent,
  loginForOutsideComponent,
  useLogin,
} from '@/core/session/signInOut'
import {
  sendEvent,
  sendEventError,
  sendEventProcess,
  useLogEnterPage,
} from '@/core/telemetry/events'
import { spacing } from '@/core/theme/theme'
import { getMessage, type MessageKeyIn, textsOf } from '@/i18n/getMessage'
import { FormPage } from '@/ui/FormPage/FormPage'
import { useOneAtATime } from '@/ui/shared/useOneAtATime'
import { useScreenTitle } from '@/ui/shared/useScreenTitle'
import { TagStyleText } from '@/ui/TagStyleText/TagStyleText'
import { Text } from '@/ui/Text/Text'
import { ZelButton } from '@/ui/ZelButton/ZelButton'
import { ZelProgressBar } from '@/ui/ZelProgressBar/ZelProgressBar'
import { TextLink } from '@/ui/TextLink/TextLink'
import { useNoWayBack } from '@/ui/shared/useNoWayBack'
import {
  checkPasswordSecure,
  hasWrongCharacter,
  MIN_PASSWORD_LENGTH,
  PasswordSecureTypes,
  usePasswordSecure,
} from '../shared/passwordSecure'
import { PasswordField } from '../shared/PasswordField'
import { useSettingsGround } from '../shared/useSettingsGround'
import { changePassword, noteFirstPassword, useIsPasswordUnderWay } from '../queries/password'

const text = textsOf('Auth.SettingPassword')

/** What the page says to whoever forgot their password, and to whoever gets a first one. */
const wordings = {
  reset: {
    title: 'reset.title',
    info: 'reset.info',
    first: 'new.password',
    second: 'password.confirm',
    confirm: 'button.confirm.password.title',
  },
  set: {
    title: 'set.title',
    info: 'set.info',
    first: 'set.password',
    second: 'set.password.confirm',
    confirm: 'button.set.password.title',
  },
} as const

const tell = (pageName: string, key: MessageKeyIn<'Auth.SettingPassword.alert.desc'>) =>
  Alert.show({
    pageName: `password_setting_${pageName}`,
    isOfScreen: true,
    title: getMessage('info.title'),
    message: text(`alert.desc.${key}`),
  })

/** Whoever has proved their address chooses a password: the first one, or one for a forgotten one. */
export function SettingPassword({ route, navigation }: ScreenProps<'SettingPassword'>) {
  const { type = 'set', email = '', code = '' } = route.params ?? {}
  const isReset = type === 'reset'
  const wording = wordings[isReset ? 'reset' : 'set']
  const ground = useSettingsGround(navigation, type === 'set')
  const width = usePhoneWidth()
  const { onLogin } = useLogin()
  const { isRunning, run } = useOneAtATime()
  const isSaving = useIsPasswordUnderWay()
  const [password, setPassword] = useState('')
  const [repeated, setRepeated] = useState('')
  const repeatField = useRef<TextInput>(null)
  const [isAtEnd, setIsAtEnd] = useState(false)
  const level = checkPasswordSecure(password)
  const { progress, progressStyle, passwordCheckStyle, passwordCheckText } =
    usePasswordSecure(level)
  useLogEnterPage('Setting Password')

  useNoWayBack(navigation)
  useScreenTitle(navigation, text(wording.title))

  const connectExchange = () =>
    navigation.reset({ index: 0, routes: [{ name: SCREEN.ExchangeConnection }] })

  const apiSetPassword = async () => {
    try {
      const { id, accessToken } = await signedInUser(apiResetPassword(code, email, password))
      sendEventProcess(`login_email__confirm_password_${type}_success`)
      if (isReset) {
        onLogin({ id, accessToken })
        return navigationResetWithScreen(MainTabs.Leaderboard)
      }
      if (id === signedInId()) {
        // The password ended the session that it was set in.
        addAccountListForOutsideComponent({ id, accessToken })
        loginForOutsideComponent({ id, accessToken })
      }
      noteFirstPassword(id)
      navigation.popToTop()
    } catch (failure) {
      const error = reasonOf(failure)
      sendEventError('login_email__confirm_password_set_fail', { error, type })
      tellOfFailure(failure)
    }
  }

  const apiEditPassword = async () => {
    const isSaved = await changePassword('', password, failure => {
      tellOfFailure(failure)
      const error = reasonOf(failure)
      sendEventError('login_email__confirm_password_register_fail', { error })
    })
    // It may have been skipped meanwhile.
    if (isSaved && navigation.isFocused()) connectExchange()
  }

  const confirm = async () => {
    if (!password || !repeated) return tell('empty', 'empty')
    if (password !== repeated) return tell('not_matched', 'matchNew')
    if (password.length < MIN_PASSWORD_LENGTH) return tell('minLength', 'minLength')
    // The page says already which characters it can't have.
    if (level === PasswordSecureTypes.NONE) return
    await (type === 'register' ? apiEditPassword() : apiSetPassword())
  }

  const onConfirm = () => {
    sendEvent('login_email__confirm_password_btn_pressed', { type })
    void run(confirm)
  }

  const skip = () => {
    sendEvent('login_email__confirm_password_skip_btn_pressed')
    connectExchange()
  }

  const isUnready = !password || !repeated || level === PasswordSecureTypes.NONE
  // Someone signed in who forgot their password has no sign-in to return to.
  const canReturn = isReset && navigation.getState().routeNames.includes(SCREEN.PasswordConfirm)

  return (
    <FormPage isAtEnd={isAtEnd} style={ground?.page}>
      <Text>{text(wording.info)}</Text>
      <View style={styles.graded}>
        <PasswordField
          title={text(`${wording.first}.title`)}
          placeholder={text(`${wording.first}.placeholder.title`)}
          value={password}
          onChangeText={setPassword}
          onSubmitEditing={() => repeatField.current?.focus()}
          autoFocus
        />
        <ZelProgressBar
          progress={progress}
          filledColor={progressStyle}
          width={width - 2 * spacing.spacing_20}
        />
        <View aria-live="polite">
          <TagStyleText font="caption1" style={{ color: passwordCheckStyle }}>
            {passwordCheckText}
          </TagStyleText>
          {hasWrongCharacter(password) && (
            <Text font="caption1" color="Red_Shade">
              {text('password.secure.wrong')}
            </Text>
          )}
        </View>
      </View>
      <PasswordField
        ref={repeatField}
        title={text(`${wording.second}.title`)}
        placeholder={text(`${wording.second}.placeholder.title`)}
        value={repeated}
        onChangeText={setRepeated}
        onSubmitEditing={onConfirm}
        onFocusChange={setIsAtEnd}
      />
      <ZelButton
        type="primary"
        text={text(wording.confirm)}
        disabled={isUnready}
        isLoading={isRunning || isSaving}
        onPress={onConfirm}
        containerStyle={isUnready && ground?.disabledButton}
      />
      {canReturn && (
        <TextLink
          text={text('button.return.title')}
          onPress={() => navigation.popTo(SCREEN.PasswordConfirm, { email })}
          style={styles.return}
        />
      )}
      {type === 'register' && (
        <ZelButton type="fill" text={text('button.skip.title')} onPress={skip} />
      )}
    </FormPage>
  )
}

const styles = StyleSheet.create({
  graded: { gap: spacing.spacing_10 },
  return: { alignSelf: 'center' },
})
