import { useRef, useState } from 'react'
import { StyleSheet, View, type ScrollView } from 'react-native'
import type { ScreenProps } from '@/app/routes'
import { MAX_NICKNAME_LENGTH, MIN_NICKNAME_LENGTH } from '@/core/config/constants'
import { typedCode } from '@/core/session/credentials'
import { useLogEnterPage } from '@/core/telemetry/events'
import { spacing } from '@/core/theme/theme'
import { isNicknameCorrect } from '@/features/profile/shared/profileChecks'
import { getMessage } from '@/i18n/getMessage'
import { FormPage } from '@/ui/FormPage/FormPage'
import { useNoWayBack } from '@/ui/shared/useNoWayBack'
import { useScreenTitle } from '@/ui/shared/useScreenTitle'
import { Text } from '@/ui/Text/Text'
import { ZelButton } from '@/ui/ZelButton/ZelButton'
import { AuthField } from '../shared/AuthField'
import { ReferralSection } from './ReferralSection'
import { useNaming } from './useNaming'

// A little more than allowed can be typed, so that the counter can say so.
const MOST_TYPED = MAX_NICKNAME_LENGTH + 2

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
  const { isBusy, confirm } = useNaming(
    navigation,
    { name, refCode, email, isNetwork },
    isRefused => {
      if (isRefused) setIsReferralOpen(true)
      setIsReferralWrong(isRefused)
    },
  )
  const form = useRef<ScrollView>(null)
  useLogEnterPage('Add Nickname')

  useNoWayBack(navigation, isNetwork)
  useScreenTitle(
    navigation,
    isNetwork ? getMessage('Auth.AddNickname.create.title.sns') : undefined,
  )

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
          onSubmitEditing={confirm}
          editable={!isBusy}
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
          setRefCode(typedCode(text))
        }}
        onSubmit={confirm}
        isBusy={isBusy}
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
        isLoading={isBusy}
        onPress={confirm}
      />
    </FormPage>
  )
}

const styles = StyleSheet.create({
  nickname: { gap: spacing.spacing_05 },
})
