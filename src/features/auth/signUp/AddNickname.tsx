import { useRef, useState } from 'react'
import { StyleSheet, View, type ScrollView } from 'react-native'
import { SCREEN, type ScreenProps } from '@/app/routes'
import { MAX_NICKNAME_LENGTH, MIN_NICKNAME_LENGTH } from '@/core/config/constants'
import { Alert } from '@/core/feedback/Alert'
import { dataOrThrow, reasonOf, successOnly, tellOfFailure } from '@/core/http/results'
import { navigateAfterLogin } from '@/core/navigation/navigation'
import { queryClient } from '@/core/query/queryClient'
import { askOnce } from '@/core/query/reload'
import { rememberUser, signedInId } from '@/core/session/currentUser'
import { apiPostEditProfile } from '@/features/profile/api/editing'
import { isNicknameCorrect } from '@/features/profile/shared/profileChecks'
import { sendOnce, useIsUnderWay } from '@/core/session/sendOnce'
import { apiGetReferralCodeCheck, apiGetUserNameCheck } from '@/core/session/signIn'
import { meOf, reloadMe } from '@/core/session/useMe'
import {
  sendEvent,
  sendEventError,
  sendEventProcess,
  useLogEnterPage,
} from '@/core/telemetry/events'
import { spacing } from '@/core/theme/theme'
import { getMessage } from '@/i18n/getMessage'
import { FormPage } from '@/ui/FormPage/FormPage'
import { useOneAtATime } from '@/ui/shared/useOneAtATime'
import { useScreenTitle } from '@/ui/shared/useScreenTitle'
import { Text } from '@/ui/Text/Text'
import { ZelButton } from '@/ui/ZelButton/ZelButton'
import { useNoWayBack } from '@/ui/shared/useNoWayBack'
import { AuthField } from '../shared/AuthField'
import { ReferralSection } from './ReferralSection'

// A little more than allowed can be typed, so that the counter can say so.
const MOST_TYPED = MAX_NICKNAME_LENGTH + 2

const SAVING = 'choose nickname'

/**
 * A new account gets its nickname. One of another service is there already and saves it; one with an
 * e-mail address is made with it in the next step.
 */
export function AddNickname({ route, navigation }: ScreenProps<'AddNickname'>) {
  const { email } = route.params ?? {}
  // A link gives texts only, so none can keep somebody on this step.
  const isNetwork = route.params?.isNetwork === true
  const [name, setName] = useState('')
  const [refCode, setRefCode] = useState('')
  const [isReferralOpen, setIsReferralOpen] = useState(false)
  const [isReferralWrong, setIsReferralWrong] = useState(false)
  const { isRunning, run } = useOneAtATime()
  const isSaving = useIsUnderWay(SAVING)
  const [isSameUser] = useState(rememberUser)
  const form = useRef<ScrollView>(null)
  useLogEnterPage('Add Nickname')

  useNoWayBack(navigation, isNetwork)
  useScreenTitle(
    navigation,
    isNetwork ? getMessage('Auth.AddNickname.create.title.sns') : undefined,
  )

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

  const handleProfileUpdate = async () => {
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

  const onCheckName = async () => {
    const check = await dataOrThrow(apiGetUserNameCheck(name)).catch(failure => {
      sendEventError('login_email__confirm_nickname_fail', { error: reasonOf(failure) })
      throw failure
    })
    if (!check?.can_use) {
      // Where the answer to the last press was lost, the name is taken by the users themselves.
      if (isNetwork && (await isSaved(signedInId()).catch(() => false))) return goOn()
      sendEventError('login_email__confirm_nickname_fail_name_duplicated')
      return Alert.show({
        pageName: 'profile_edit__duplicate_nickname',
        isOfScreen: true,
        title: getMessage('info.title'),
        message: getMessage('Auth.AddNickname.nickname.duplicate'),
      })
    }
    sendEventProcess('login_email__confirm_nickname_success')
    if (isNetwork) await handleProfileUpdate()
    // Whoever has left meanwhile isn't called back.
    else if (navigation.isFocused())
      navigation.navigate(SCREEN.CodeConfirm, { name, email, refCode, type: 'register' })
  }

  /** Only a code that the service doesn't know keeps the user here; one that it can't judge doesn't. */
  const isReferralRefused = async () => {
    const [check] = await apiGetReferralCodeCheck(refCode)
    const isRefused = check?.is_valid === false
    if (isRefused) setIsReferralOpen(true)
    setIsReferralWrong(isRefused)
    return isRefused
  }

  const confirm = async () => {
    try {
      if (refCode && (await isReferralRefused())) return
    } catch (failure) {
      return tellOfFailure(failure)
    }
    if (isNicknameCorrect(name)) return onCheckName()
    sendEventError('login_email__confirm_nickname_fail_name_invalid')
    Alert.show({
      pageName: 'profile_edit__wrong_nickname',
      isOfScreen: true,
      title: getMessage('error.title'),
      message: getMessage('Auth.AddNickname.error.invalidNickname'),
    })
  }

  const onConfirm = () => {
    sendEvent('login_email__confirm_nickname_btn_pressed')
    void run(() => confirm().catch(() => {}))
  }

  return (
    <FormPage ref={form}>
      <Text>{getMessage('Auth.AddNickname.info')}</Text>
      <View style={styles.nickname}>
        <AuthField
          title={getMessage('Auth.AddNickname.nickname.title')}
          mostLetters={MAX_NICKNAME_LENGTH}
          placeholder={getMessage('Auth.AddNickname.nickname.placeholder')}
          value={name}
          onChangeText={setName}
          onSubmitEditing={onConfirm}
          maxLength={MOST_TYPED}
          autoComplete="off"
          autoFocus
          mode={name.length < MIN_NICKNAME_LENGTH ? 'default' : 'check'}
          isChecked={isNicknameCorrect(name)}
        />
        <Text font="caption1" color="Gray02">
          {getMessage('Auth.AddNickname.nickname.naming.rule')}
        </Text>
      </View>
      <ReferralSection
        code={refCode}
        onChange={text => {
          setIsReferralWrong(false)
          setRefCode(text)
        }}
        onSubmit={onConfirm}
        isOpen={isReferralOpen}
        onToggle={() => setIsReferralOpen(!isReferralOpen)}
        isWrong={isReferralWrong}
        // The keyboard leaves little room, and the button stands below.
        onGrow={() => form.current?.scrollToEnd()}
      />
      <ZelButton
        type="primary"
        text={getMessage(`Auth.AddNickname.${isNetwork ? 'edit' : 'create'}.button.title`)}
        disabled={!isNicknameCorrect(name)}
        isLoading={isRunning || isSaving}
        onPress={onConfirm}
      />
    </FormPage>
  )
}

const styles = StyleSheet.create({
  nickname: { gap: spacing.spacing_05 },
})
