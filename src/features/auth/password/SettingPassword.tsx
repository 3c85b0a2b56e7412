import { useRef, useState } from 'react'
import { StyleSheet, View, type TextInput } from 'react-native'
import { SCREEN, type ScreenProps } from '@/app/routes'
import { useLogEnterPage } from '@/core/telemetry/events'
import { spacing } from '@/core/theme/theme'
import { textsOf } from '@/i18n/getMessage'
import { FormPage } from '@/ui/FormPage/FormPage'
import { LiveArea } from '@/ui/platform/LiveArea'
import { useNoWayBack } from '@/ui/shared/useNoWayBack'
import { usePhoneWidth } from '@/ui/shared/usePhoneWidth'
import { useScreenTitle } from '@/ui/shared/useScreenTitle'
import { useSettingsGround } from '@/ui/shared/useSettingsGround'
import { TagStyleText } from '@/ui/TagStyleText/TagStyleText'
import { Text } from '@/ui/Text/Text'
import { TextLink } from '@/ui/TextLink/TextLink'
import { ZelButton } from '@/ui/ZelButton/ZelButton'
import { ZelProgressBar } from '@/ui/ZelProgressBar/ZelProgressBar'
import { PasswordField } from '../shared/PasswordField'
import {
  checkPasswordSecure,
  hasWrongCharacter,
  PasswordSecureTypes,
  usePasswordSecure,
} from '../shared/passwordSecure'
import { useNewPassword } from './useNewPassword'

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

/** Whoever has proved their address chooses a password: the first one, or one for a forgotten one. */
export function SettingPassword({ route, navigation }: ScreenProps<'SettingPassword'>) {
  const { type = 'set', email = '', code = '' } = route.params ?? {}
  const isReset = type === 'reset'
  const wording = wordings[isReset ? 'reset' : 'set']
  const ground = useSettingsGround(navigation, type === 'set')
  const width = usePhoneWidth()
  const [password, setPassword] = useState('')
  const [repeated, setRepeated] = useState('')
  const { isBusy, confirm, skip } = useNewPassword(
    navigation,
    { type, email, code },
    { password, repeated },
  )
  const repeatField = useRef<TextInput>(null)
  const [isAtEnd, setIsAtEnd] = useState(false)
  const level = checkPasswordSecure(password)
  const { progress, progressStyle, passwordCheckStyle, passwordCheckText } =
    usePasswordSecure(level)
  useLogEnterPage('Setting Password')

  useNoWayBack(navigation)
  useScreenTitle(navigation, text(wording.title))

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
          editable={!isBusy}
          autoFocus
        />
        <ZelProgressBar
          progress={progress}
          filledColor={progressStyle}
          width={width - 2 * spacing.spacing_20}
        />
        <LiveArea>
          <TagStyleText font="caption1" style={{ color: passwordCheckStyle }}>
            {passwordCheckText}
          </TagStyleText>
          {hasWrongCharacter(password) && (
            <Text font="caption1" color="Red_Shade">
              {text('password.secure.wrong')}
            </Text>
          )}
        </LiveArea>
      </View>
      <PasswordField
        ref={repeatField}
        title={text(`${wording.second}.title`)}
        placeholder={text(`${wording.second}.placeholder.title`)}
        value={repeated}
        onChangeText={setRepeated}
        onSubmitEditing={confirm}
        onFocusChange={setIsAtEnd}
        editable={!isBusy}
      />
      <ZelButton
        type="primary"
        text={text(wording.confirm)}
        disabled={isUnready}
        isLoading={isBusy}
        onPress={confirm}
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
