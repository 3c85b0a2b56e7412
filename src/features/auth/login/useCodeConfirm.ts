import { useRef, useState } from 'react'
import { SCREEN, type ScreenParams, type ScreenProps } from '@/app/routes'
import { MAX_CODE_LENGTH, RESEND_CODE_COUNT_NUM } from '@/core/config/constants'
import { screenAlert } from '@/core/feedback/screenAlert'
import { ApiStatus } from '@/core/http/api'
import {
  ApiFailure,
  quietDataOrThrow,
  reasonOf,
  refusalOf,
  tellOfFailure,
} from '@/core/http/results'
import { navigateAfterLogin } from '@/core/navigation/navigation'
import { typedCode } from '@/core/session/credentials'
import { signedInId } from '@/core/session/currentUser'
import { sendOnce, useIsUnderWay } from '@/core/session/sendOnce'
import {
  apiGetResetPasswordCode,
  apiResetPasswordCodeCheck,
  apiSignInEmail,
  apiSignInSendCode,
  signedInUser,
} from '@/core/session/signIn'
import { signInUnseen, useLogin } from '@/core/session/signInOut'
import { sendEvent, sendEventError } from '@/core/telemetry/events'
import { apiPostEditProfile } from '@/features/profile/api/editing'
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
  const [isSent, setIsSent] = useState<boolean>()
  const { secondsLeft, startWait, endWait } = useResendWait()
  const unanswered = useRef('')
  const sending = `send ${isForPassword(type) ? 'password' : 'sign-in'} code to ${email}`
  const isSending = useIsUnderWay(sending)
  const { isRunning, run } = useOneAtATime()

  const sendConfirmationCode = async (type: CodeConfirmType, email: string) => {
    const request = isForPassword(type) ? apiGetResetPasswordCode : apiSignInSendCode
    const isDone = await sendOnce({
      what: sending,
      call: () => request(email),
      tell(failure) {
        setIsSent(before => before ?? false)
        tellOfFailure(failure)
      },
    })
    if (!isDone) return
    setIsSent(true)
    // The last second shows as 0.
    startWait(RESEND_CODE_COUNT_NUM + 1)
  }

  const checkCode = async (type: 'set' | 'reset') => {
    const data = await quietDataOrThrow(apiResetPasswordCodeCheck(code, email))
    if (!data?.success) throw new ApiFailure()
    // Whoever has left meanwhile isn't called back.
    if (navigation.isFocused()) navigation.navigate(SCREEN.SettingPassword, { email, code, type })
  }

  const signIn = async (type: 'login' | 'register') => {
    const newName = type === 'register' ? name : undefined
    const account = await signedInUser(apiSignInEmail(email, undefined, code, newName))
    const isInView = navigation.getParent()?.isFocused() ?? navigation.isFocused()
    if (isInView) onLogin(account)
    else signInUnseen(account)
    // From here on the requests are the new account's. A refused referral code keeps nobody waiting.
    if (promo_code && signedInId() === account.id) {
      apiPostEditProfile({ promo_code }).catch(() => {})
    }
    if (!isInView) return
    if (type === 'login') navigateAfterLogin()
    // Whoever went back a step meanwhile has an account all the same.
    else navigation.navigate(SCREEN.SettingPassword, { type })
  }

  const submit = async (type: CodeConfirmType) => {
    if (!code) {
      return screenAlert(
        'login_email_no_code',
        getMessage('Auth.EmailConfirm.error.codeEmpty'),
        'error.title',
      )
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
      else unanswered.current = code
      // The service took it without saying so: only another one leads on, and nobody has to wait for that.
      if (refusal && unanswered.current === code) endWait()
      if (refusal?.status !== ApiStatus.WrongCode) tellOfFailure(failure)
    }
  }

  return {
    code,
    /** No code has been sent, as far as anybody knows. */
    isUnsent: isSent === false,
    count: secondsLeft > 0 ? secondsLeft - 1 : RESEND_CODE_COUNT_NUM,
    isResend: secondsLeft > 0 || isSending,
    isWrong,
    isResetLoading: isRunning && isForPassword(type),
    isSignInLoading: isRunning && !isForPassword(type),
    handleCodeTextInput(text: string) {
      setIsWrong(false)
      setCode(typedCode(text, code, MAX_CODE_LENGTH))
    },
    sendConfirmationCode,
    async onSubmitEmailConfirmCode(type: CodeConfirmType) {
      sendEvent('login_email__confirm_code_btn_pressed')
      await run(() => submit(type))
    },
  }
}
