import { useState } from 'react'
import { SCREEN, type ScreenParams, type ScreenProps } from '@/app/routes'
import { RESEND_CODE_COUNT_NUM } from '@/core/config/constants'
import { Alert } from '@/core/feedback/Alert'
import { ApiStatus } from '@/core/http/api'
import { apiErrorAlert } from '@/core/http/apiErrorAlert'
import { ApiFailure, dataOrThrow, quietDataOrThrow, reasonOf, refusalOf } from '@/core/http/results'
import { navigateAfterLogin } from '@/core/navigation/navigation'
import { apiPostEditProfile } from '@/features/profile/api/editing'
import {
  apiGetResetPasswordCode,
  apiResetPasswordCodeCheck,
  apiSignInEmail,
  apiSignInSendCode,
  signedInUser,
} from '@/core/session/signIn'
import { useLogin } from '@/core/session/signInOut'
import { sendEvent, sendEventError } from '@/core/telemetry/events'
import { getMessage } from '@/i18n/getMessage'
import { useOneAtATime } from '@/ui/shared/useOneAtATime'
import { useResendWait } from '../shared/useResendWait'

export type CodeConfirmType = NonNullable<NonNullable<ScreenParams['CodeConfirm']>['type']>

// The other two codes sign in, one of them a new account.
const isForPassword = (type: CodeConfirmType): type is 'set' | 'reset' =>
  type === 'set' || type === 'reset'

/** Asks for the code that proves an e-mail address, and goes on with whatever the proof is for. */
export function useCodeConfirm(
  type: CodeConfirmType,
  email: string,
  name: string | undefined,
  navigation: ScreenProps<'CodeConfirm'>['navigation'],
  promo_code?: string,
) {
  const { onLogin } = useLogin()
  const [code, setCode] = useState('')
  const [isWrong, setIsWrong] = useState(false)
  const { secondsLeft, startWait } = useResendWait()
  const { isRunning, run } = useOneAtATime()

  const sendConfirmationCode = async (type: CodeConfirmType, email: string) => {
    // The last second shows as 0.
    startWait(RESEND_CODE_COUNT_NUM + 1)
    const request = isForPassword(type) ? apiGetResetPasswordCode : apiSignInSendCode
    try {
      await dataOrThrow<unknown>(request(email))
    } catch {
      // It has been shown, and the wait goes on.
    }
  }

  const checkCode = async (type: 'set' | 'reset') => {
    const data = await quietDataOrThrow(apiResetPasswordCodeCheck(code, email))
    if (!data?.success) throw new ApiFailure()
    // Whoever has left meanwhile isn't called back.
    if (navigation.isFocused()) navigation.navigate(SCREEN.SettingPassword, { email, code, type })
  }

  const signIn = async (type: 'login' | 'register') => {
    const newName = type === 'register' ? name : undefined
    onLogin(await signedInUser(apiSignInEmail(email, undefined, code, newName)))
    // From here on the requests are the new account's. A refused referral code keeps nobody waiting.
    if (promo_code) apiPostEditProfile({ promo_code }).catch(() => {})
    if (type === 'login') navigateAfterLogin()
    // Whoever went back a step meanwhile has an account all the same.
    else if (navigation.getParent()?.isFocused())
      navigation.navigate(SCREEN.SettingPassword, { type })
  }

  const submit = async (type: CodeConfirmType) => {
    if (!code) {
      return Alert.show({
        pageName: 'login_email_no_code',
        title: getMessage('error.title'),
        message: getMessage('Auth.EmailConfirm.error.codeEmpty'),
      })
    }
    try {
      await (isForPassword(type) ? checkCode(type) : signIn(type))
    } catch (failure) {
      const refusal = refusalOf(failure)
      if (!isForPassword(type)) {
        sendEventError('login_email__confirm_code_fail', { type, error: reasonOf(failure) })
      }
      // Without a refusal the code may be right, and can be sent again.
      if (refusal) setIsWrong(true)
      if (refusal?.status !== ApiStatus.WrongCode) apiErrorAlert(refusal ?? {})
    }
  }

  return {
    code,
    count: secondsLeft - 1,
    isResend: secondsLeft > 0,
    isWrong,
    isResetLoading: isRunning && isForPassword(type),
    isSignInLoading: isRunning && !isForPassword(type),
    handleCodeTextInput(text: string) {
      setIsWrong(false)
      setCode(text)
    },
    sendConfirmationCode,
    async onSubmitEmailConfirmCode(type: CodeConfirmType) {
      sendEvent('login_email__confirm_code_btn_pressed')
      await run(() => submit(type))
    },
  }
}
