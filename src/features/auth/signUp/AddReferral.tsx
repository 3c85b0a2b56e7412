import { useState } from 'react'
import { SCREEN, type ScreenProps } from '@/app/routes'
import { reasonOf, refusalOf, tellOfFailure } from '@/core/http/results'
import { typedCode } from '@/core/session/credentials'
import { sendEvent, sendEventError, useLogEnterPage } from '@/core/telemetry/events'
import {
  saveReferralCode,
  useIsReferralCodeUnderWay,
} from '@/features/rewards/queries/saveReferralCode'
import { getMessage } from '@/i18n/getMessage'
import { FormPage } from '@/ui/FormPage/FormPage'
import { useNoWayBack } from '@/ui/shared/useNoWayBack'
import { TagStyleText } from '@/ui/TagStyleText/TagStyleText'
import { Text } from '@/ui/Text/Text'
import { ZelButton } from '@/ui/ZelButton/ZelButton'
import { AuthField } from '../shared/AuthField'

/** A new user says who brought them. */
export function AddReferral({ route, navigation }: ScreenProps<'AddReferral'>) {
  const isSkip = String(route.params?.isSkip) === 'true'
  const [code, setCode] = useState('')
  const [isWrong, setIsWrong] = useState(false)
  const isSaving = useIsReferralCodeUnderWay()
  useLogEnterPage('Add Referral')
  useNoWayBack(navigation, isSkip)

  const save = async () => {
    if (!code) return
    sendEvent('login_email__confirm_referral_btn_pressed')
    const isSaved = await saveReferralCode(code, failure => {
      tellOfFailure(failure)
      if (refusalOf(failure)) setIsWrong(true)
      sendEventError('login_email__confirm_referral_fail', { error: reasonOf(failure) })
    })
    // Whoever has left meanwhile isn't called back.
    if (isSaved && navigation.isFocused()) navigation.navigate(SCREEN.WelcomeQoR)
  }

  const onSkip = () => {
    sendEvent('login_email__skip_referral_btn_pressed')
    navigation.navigate(SCREEN.WelcomeQoR)
  }

  return (
    <FormPage>
      <Text>{getMessage('Auth.AddReferral.info')}</Text>
      <AuthField
        title={getMessage('Auth.AddReferral.referral.title')}
        placeholder={getMessage('Auth.AddReferral.textinput.placeholder')}
        value={code}
        onChangeText={text => {
          setIsWrong(false)
          setCode(typedCode(text))
        }}
        onSubmitEditing={save}
        editable={!isSaving}
        autoComplete="off"
        autoFocus
        mode={isWrong ? 'error' : 'default'}
      />
      <ZelButton
        type="primary"
        text={getMessage('Auth.AddReferral.button.continue.title')}
        disabled={!code}
        isLoading={isSaving}
        onPress={code ? save : undefined}
      />
      {isSkip && (
        <>
          <ZelButton
            type="fill"
            text={getMessage('Auth.AddReferral.button.skip.title')}
            onPress={onSkip}
          />
          <TagStyleText font="bodySmall" color="Gray02">
            {getMessage('Auth.AddReferral.bottom.desc')}
          </TagStyleText>
        </>
      )}
    </FormPage>
  )
}
