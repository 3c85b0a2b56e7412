/*
 * Lets the signed-in user prove an e-mail address by a code and then saves it. The typed address
 * is the key of `useCodeStep`, so an answer about an earlier address is not acted on here. Sending
 * has to succeed, or end without a known answer, before `ContactForm` shows the code field;
 * confirming then saves the address and `leave` decides where the user goes. With a `nextRoute`
 * the screen is one step of a longer path, and the current address isn't shown.
 */
import { useState } from 'react'
import { isValidRouteName, type ScreenProps } from '@/app/routes'
import { MAX_CODE_LENGTH } from '@/core/config/constants'
import { screenAlert } from '@/core/feedback/screenAlert'
import { tellOfSuccess } from '@/core/feedback/tellOfSuccess'
import { navigate } from '@/core/navigation/navigation'
import { isEmailAddress } from '@/core/session/credentials'
import { LoginNetwork } from '@/core/session/signIn'
import { useMe } from '@/core/session/useMe'
import { sendEvent, useLogEnterPage } from '@/core/telemetry/events'
import { getMessage, textsOf, type MessageKeyIn } from '@/i18n/getMessage'
import { useScreenTitle } from '@/ui/shared/useScreenTitle'
import { useSettingsGround } from '@/ui/shared/useSettingsGround'
import { apiConfirmEmail } from '../api/contact'
import { saveEmail } from '../queries/contact'
import { ContactForm } from './ContactForm'
import { useCodeStep } from './useCodeStep'

const text = textsOf('SettingsAccount.SettingsChangeEmail')

const tell = (key: MessageKeyIn<'SettingsAccount.SettingsChangeEmail'>) =>
  screenAlert('settings_change_email', text(key))

/** The signed-in user adds, confirms or changes their e-mail address. */
export function SettingsChangeEmail({ route, navigation }: ScreenProps<'SettingsChangeEmail'>) {
  const { nextRoute } = route.params ?? {}
  const { me } = useMe()
  const [email, setEmail] = useState('')
  const isValid = isEmailAddress(email)
  const step = useCodeStep(email, navigation)
  const ground = useSettingsGround(navigation)
  useLogEnterPage('Settings change email')
  useScreenTitle(navigation, text(me?.email ? 'changeEmail.title' : 'verifyEmail.title'))

  const handleRequestCode = () => {
    // This check comes before the event, so a press of the return key during the wait isn't
    // counted as a send.
    if (step.secondsLeft > 0) return tell('threshold')
    sendEvent(`settings_change_email__${step.isSent ? 'resend' : 'send'}`)
    if (!isValid) return tell('error.invalidEmail')
    void step.send(
      () => apiConfirmEmail(email),
      answer => {
        if (answer.success) return step.openCodeField(text('success.content'))
        // No code comes, though silence may have opened the field for one.
        if (answer.user_exists) step.clear()
        tell(answer.user_exists ? 'error.duplicateEmail' : 'error.unknown')
      },
    )
  }

  // Runs only after a save, and only if this page is still in front with the same address in its
  // field; otherwise `useCodeStep` itself tells of the success.
  const leave = () => {
    // Somebody whom Kakao signs in has an address and a password only once they have set them here.
    const isComplete = me?.network === LoginNetwork.KakaoTalk && me.has_password
    // Going back first takes this form off the stack, so the next route opens above the screen
    // that was beneath it.
    navigation.goBack()
    // Only the settings show the new address.
    if (nextRoute) tellOfSuccess(getMessage('Common.text.saved'), email)
    // A KakaoTalk user who already has a password stops here; one without a password goes on to
    // `nextRoute`, if that is a known route.
    if (isValidRouteName(nextRoute) && !isComplete) navigate(nextRoute)
  }

  const onSubmitEmail = () => {
    sendEvent('settings_change_email__confirm')
    if (!step.code) return tell('newEmail.confirm.alert')
    void step.confirm(onFailure => saveEmail(email, step.code, onFailure), leave)
  }

  return (
    <ContactForm
      ground={ground}
      step={step}
      text={text}
      current={
        me?.email && !nextRoute
          ? { title: text('current'), value: me.email, newTitle: text('newEmail.title') }
          : undefined
      }
      newDescription={text('newEmail.desc')}
      field={{
        placeholder: text('newEmail.placeHolder'),
        value: email,
        // A blank typed after the address is trimmed away and changes nothing, so the code step
        // stays. A real change drops the code and ends the wait, since both belonged to the old
        // address.
        onChangeText: typed => {
          const address = typed.trim()
          if (address === email) return
          step.clear()
          setEmail(address)
        },
        keyboardType: 'email-address',
        autoComplete: 'email',
      }}
      canSend={isValid}
      onSend={handleRequestCode}
      codeField={{ length: MAX_CODE_LENGTH, autoCapitalize: 'characters' }}
      onConfirm={onSubmitEmail}
    />
  )
}
