import { useEffectEvent, useLayoutEffect, useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import type { ScreenProps } from '@/app/routes'
import { useLogEnterPage } from '@/core/telemetry/events'
import { spacing } from '@/core/theme/theme'
import { getMessage, type MessageKey } from '@/i18n/getMessage'
import { FormPage } from '@/ui/FormPage/FormPage'
import { useScreenTitle } from '@/ui/shared/useScreenTitle'
import { useSettingsGround } from '@/ui/shared/useSettingsGround'
import { TagStyleText } from '@/ui/TagStyleText/TagStyleText'
import { Text } from '@/ui/Text/Text'
import { TextLink } from '@/ui/TextLink/TextLink'
import { ZelButton } from '@/ui/ZelButton/ZelButton'
import { AuthField } from '../shared/AuthField'
import { useCodeConfirm, type CodeConfirmType } from './useCodeConfirm'

// A new account keeps the title that its stack gives it.
const TITLES: Partial<Record<CodeConfirmType, MessageKey>> = {
  set: 'Auth.SettingPassword.set.title',
  reset: 'Auth.SettingPassword.reset.title',
  login: 'Auth.CodeConfirm.login.header',
}

/** The user types the code that has just been mailed: to sign in, to register or before a new password. */
export function CodeConfirm({ route, navigation }: ScreenProps<'CodeConfirm'>) {
  const { type = 'login', email = '', name, refCode, isUnconfirmed } = route.params ?? {}
  const ground = useSettingsGround(navigation, type === 'set')
  const {
    code,
    count,
    isResend,
    isWrong,
    isUnsent,
    isResetLoading,
    isSignInLoading,
    handleCodeTextInput,
    sendConfirmationCode,
    onSubmitEmailConfirmCode,
  } = useCodeConfirm(type, email, name, navigation, refCode)
  useLogEnterPage('Confirm Code')

  const title = TITLES[type]
  useScreenTitle(navigation, title && getMessage(title))

  const isAsked = useRef(false)
  const askForCode = useEffectEvent(() => sendConfirmationCode(type, email))
  useLayoutEffect(() => {
    if (isAsked.current) return
    isAsked.current = true
    void askForCode()
  }, [])

  const submit = () => onSubmitEmailConfirmCode(type)
  const isChecking = isResetLoading || isSignInLoading
  const isUnready = !code || isWrong

  return (
    <FormPage style={ground?.page}>
      {!isUnsent && (
        <Text>
          <TagStyleText>
            {getMessage(`Auth.CodeConfirm.${isUnconfirmed ? 'unconfirmed' : type}.info`, { email })}
          </TagStyleText>
        </Text>
      )}
      <AuthField
        title={getMessage('Auth.CodeConfirm.title')}
        placeholder={getMessage('Auth.CodeConfirm.textInput.placeholder')}
        value={code}
        onChangeText={handleCodeTextInput}
        onSubmitEditing={submit}
        editable={!isChecking}
        autoCapitalize="characters"
        autoComplete="one-time-code"
        autoFocus
        mode={isWrong ? 'error' : 'default'}
        errorText={getMessage('Auth.CodeConfirm.code.error.message')}
      />
      <ZelButton
        type="primary"
        text={getMessage('Auth.CodeConfirm.button.continue.title')}
        disabled={isUnready}
        isLoading={isChecking}
        onPress={submit}
        containerStyle={isUnready && ground?.disabledButton}
      />
      <View style={styles.resend}>
        <Text color="Gray02" style={styles.quiet}>
          {getMessage('Auth.CodeConfirm.resend.code.title').trimEnd()}
        </Text>
        {isResend ? (
          <Text color="Gray02" style={styles.quiet}>
            {getMessage('Auth.CodeConfirm.resend.threshold', { count })}
          </Text>
        ) : (
          <TextLink
            text={getMessage('Auth.CodeConfirm.resend.code')}
            onPress={() => sendConfirmationCode(type, email)}
          />
        )}
      </View>
    </FormPage>
  )
}

const styles = StyleSheet.create({
  resend: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    // The countdown stands where its link will be, which is higher.
    alignContent: 'center',
    justifyContent: 'center',
    gap: spacing.spacing_05,
    minHeight: 34,
  },
  quiet: { fontVariant: ['tabular-nums'] },
})
