import { useState } from 'react'
import { SCREEN, type ScreenProps } from '@/app/routes'
import { screenAlert } from '@/core/feedback/screenAlert'
import { dataOrThrow, reasonOf, successOnly, tellOfFailure } from '@/core/http/results'
import { navigateAfterLogin } from '@/core/navigation/navigation'
import { queryClient } from '@/core/query/queryClient'
import { askOnce } from '@/core/query/reload'
import { rememberUser, signedInId } from '@/core/session/currentUser'
import { sendOnce, useIsUnderWay } from '@/core/session/sendOnce'
import { apiGetReferralCodeCheck, apiGetUserNameCheck } from '@/core/session/signIn'
import { meOf, reloadMe } from '@/core/session/useMe'
import { sendEvent, sendEventError, sendEventProcess } from '@/core/telemetry/events'
import { apiPostEditProfile } from '@/features/profile/api/editing'
import { isNicknameCorrect } from '@/features/profile/shared/profileChecks'
import { getMessage } from '@/i18n/getMessage'
import { useOneAtATime } from '@/ui/shared/useOneAtATime'

const SAVING = 'choose nickname'

type Entry = { name: string; refCode: string; email?: string; isNetwork: boolean }

/** Checks what a new account is to be called and by whom it was invited, saves it, and takes the user on. */
export function useNaming(
  navigation: ScreenProps<'AddNickname'>['navigation'],
  { name, refCode, email, isNetwork }: Entry,
  onReferralCheck: (isRefused: boolean) => void,
) {
  const { isRunning, run } = useOneAtATime()
  const isSaving = useIsUnderWay(SAVING)
  const [isSameUser] = useState(rememberUser)

  const isSaved = async (userId: string) => {
    const me = await askOnce(meOf(userId))
    return me?.name === name && (!refCode || me.used_referral_code === refCode)
  }

  const goOn = () => {
    // A notification may have changed accounts meanwhile.
    if (!isSameUser()) return
    const me = queryClient.getQueryData(meOf(signedInId()).queryKey)
    if (me?.keys?.length) navigateAfterLogin()
    else navigation.reset({ index: 0, routes: [{ name: SCREEN.ExchangeConnection }] })
  }

  const save = async () => {
    if (!isSameUser()) return
    const isDone = await sendOnce({
      what: SAVING,
      call: () =>
        successOnly(apiPostEditProfile(refCode ? { name, promo_code: refCode } : { name })),
      look: isSaved,
      apply: reloadMe,
    })
    if (isDone) goOn()
  }

  const takeName = async () => {
    const answer = await dataOrThrow(apiGetUserNameCheck(name)).catch(failure => {
      sendEventError('login_email__confirm_nickname_fail', { error: reasonOf(failure) })
      throw failure
    })
    if (!answer?.can_use) {
      // Where the answer to the last press was lost, the name is taken by the users themselves.
      if (isNetwork && (await isSaved(signedInId()).catch(() => false))) return goOn()
      sendEventError('login_email__confirm_nickname_fail_name_duplicated')
      return screenAlert(
        'profile_edit__duplicate_nickname',
        getMessage('Auth.AddNickname.nickname.duplicate'),
      )
    }
    sendEventProcess('login_email__confirm_nickname_success')
    if (isNetwork) await save()
    // Whoever has left meanwhile isn't called back.
    else if (navigation.isFocused())
      navigation.navigate(SCREEN.CodeConfirm, { name, email, refCode, type: 'register' })
  }

  /** Only a code that the service doesn't know keeps the user here; one that it can't judge doesn't. */
  const isReferralRefused = async () => {
    const [answer] = await apiGetReferralCodeCheck(refCode)
    const isRefused = answer?.is_valid === false
    onReferralCheck(isRefused)
    return isRefused
  }

  const check = async () => {
    try {
      if (refCode && (await isReferralRefused())) return
    } catch (failure) {
      return tellOfFailure(failure)
    }
    if (isNicknameCorrect(name)) return takeName()
    sendEventError('login_email__confirm_nickname_fail_name_invalid')
    screenAlert(
      'profile_edit__wrong_nickname',
      getMessage('Auth.AddNickname.error.invalidNickname'),
      'error.title',
    )
  }

  return {
    isBusy: isRunning || isSaving,
    confirm() {
      sendEvent('login_email__confirm_nickname_btn_pressed')
      void run(() => check().catch(() => {}))
    },
  }
}
