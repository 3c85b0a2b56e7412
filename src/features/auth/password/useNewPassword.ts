import { CommonActions } from '@react-navigation/native'
import { useRef } from 'react'
import { MainTabs, SCREEN, type ScreenProps } from '@/app/routes'
import { screenAlert } from '@/core/feedback/screenAlert'
import { tellOfSuccess } from '@/core/feedback/tellOfSuccess'
import { ApiStatus, type ApiResult } from '@/core/http/api'
import {
  quietDataOrThrow,
  reasonOf,
  refusalOf,
  tellOfFailure,
  UnknownEnd,
} from '@/core/http/results'
import { navigationResetWithScreen } from '@/core/navigation/navigation'
import { signedInId } from '@/core/session/currentUser'
import { outcomeOf } from '@/core/session/outcomeOf'
import {
  apiResetPassword,
  apiSignInEmail,
  signedInUser,
  type SignInResult,
} from '@/core/session/signIn'
import {
  addAccountListForOutsideComponent,
  loginForOutsideComponent,
  signInUnseen,
  useLogin,
} from '@/core/session/signInOut'
import { sendEvent, sendEventError, sendEventProcess } from '@/core/telemetry/events'
import { getMessage, textsOf, type MessageKeyIn } from '@/i18n/getMessage'
import { useOneAtATime } from '@/ui/shared/useOneAtATime'
import { changePassword, noteFirstPassword, useIsPasswordUnderWay } from '../queries/password'
import {
  checkPasswordSecure,
  MIN_PASSWORD_LENGTH,
  PasswordSecureTypes,
} from '../shared/passwordSecure'

const text = textsOf('Auth.SettingPassword')

const tell = (pageName: string, key: MessageKeyIn<'Auth.SettingPassword.alert.desc'>) =>
  screenAlert(`password_setting_${pageName}`, text(`alert.desc.${key}`))

type Step = { type: 'reset' | 'set' | 'register'; email: string; code: string }
type Entry = { password: string; repeated: string }

const CODE_REFUSED: unknown[] = [ApiStatus.WrongCode, ApiStatus.ExpiredCode]

const STEPS: string[] = [SCREEN.FindPassword, SCREEN.CodeConfirm, SCREEN.SettingPassword]

/** Takes the way to the new password out from beneath whatever has been opened since; a stack keeps its start. */
const leaveSteps = (navigation: ScreenProps<'SettingPassword'>['navigation']) =>
  navigation.dispatch(state => {
    const routes = state.routes.filter(({ name }, at) => at === 0 || !STEPS.includes(name))
    return CommonActions.reset({ ...state, routes, index: routes.length - 1 })
  })

/** Saves the password that somebody has chosen who proved their address, and takes them on. */
export function useNewPassword(
  navigation: ScreenProps<'SettingPassword'>['navigation'],
  { type, email, code }: Step,
  { password, repeated }: Entry,
) {
  const { onLogin } = useLogin()
  const { isRunning, run } = useOneAtATime()
  const isSaving = useIsPasswordUnderWay()
  const isDoubtful = useRef(false)

  /** A code is good once. Whether it was used up without an answer, only the new password itself can tell. */
  const resetPassword = async (): Promise<ApiResult<SignInResult>> => {
    const call = () => apiResetPassword(code, email, password)
    const look = () => quietDataOrThrow(apiSignInEmail(email, password))
    try {
      return [(await outcomeOf(call, isDoubtful.current, look)) as SignInResult, undefined]
    } catch (failure) {
      isDoubtful.current ||= failure instanceof UnknownEnd
      throw failure
    }
  }

  const connectExchange = () =>
    navigation.reset({ index: 0, routes: [{ name: SCREEN.ExchangeConnection }] })

  const apiSetPassword = async () => {
    try {
      const { id, accessToken } = await signedInUser(resetPassword())
      sendEventProcess(`login_email__confirm_password_${type}_success`)
      const success = getMessage('SettingsAccount.SettingsChangePassword.alert.desc.success')
      const isInView = navigation.isFocused()
      if (!isInView) leaveSteps(navigation)
      if (type === 'set') {
        if (id === signedInId()) {
          // The password ended the session that it was set in.
          addAccountListForOutsideComponent({ id, accessToken })
          loginForOutsideComponent({ id, accessToken })
        }
        noteFirstPassword(id)
        if (isInView) navigation.popToTop()
        else tellOfSuccess(success)
      } else if (isInView) {
        onLogin({ id, accessToken })
        navigationResetWithScreen(MainTabs.Leaderboard)
      } else {
        signInUnseen({ id, accessToken }, success)
      }
    } catch (failure) {
      const error = reasonOf(failure)
      sendEventError('login_email__confirm_password_set_fail', { error, type })
      tellOfFailure(failure)
      // The step before has another code, and this one no other way out.
      const isCodeOver = CODE_REFUSED.includes(refusalOf(failure)?.status)
      if (isCodeOver && navigation.isFocused()) navigation.goBack()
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

  const save = async () => {
    if (!password || !repeated) return tell('empty', 'empty')
    if (password !== repeated) return tell('not_matched', 'matchNew')
    if (password.length < MIN_PASSWORD_LENGTH) return tell('minLength', 'minLength')
    // The page says already which characters it can't have.
    if (checkPasswordSecure(password) === PasswordSecureTypes.NONE) return
    await (type === 'register' ? apiEditPassword() : apiSetPassword())
  }

  return {
    isBusy: isRunning || isSaving,
    confirm() {
      sendEvent('login_email__confirm_password_btn_pressed', { type })
      void run(save)
    },
    skip() {
      sendEvent('login_email__confirm_password_skip_btn_pressed')
      connectExchange()
    },
  }
}
