/*
 * Draws the fields for the nickname and the local nickname. Both take their value and setter from
 * ProfileEditContext and hand them to one shared field, with their own texts, length limits and
 * check. The field keeps no state: what is typed goes through the setter into the form and comes
 * back as the value.
 */
import { use } from 'react'
import { StyleSheet } from 'react-native'
import {
  MAX_LOCAL_NICKNAME_LENGTH,
  MAX_NICKNAME_LENGTH,
  MIN_LOCAL_NICKNAME_LENGTH,
  MIN_NICKNAME_LENGTH,
} from '@/core/config/constants'
import { spacing } from '@/core/theme/theme'
import { getMessage } from '@/i18n/getMessage'
import { Text } from '@/ui/Text/Text'
import { ZelTextInput } from '@/ui/ZelTextInput/ZelTextInput'
import { ZelTitle } from '@/ui/ZelTitle/ZelTitle'
import { isNicknameCorrect } from '../shared/profileChecks'
import { ProfileEditContext } from './ProfileEditContext'
import { ProfileEditSection } from './ProfileEditSection'

export function ProfileEditNickname() {
  // Undefined outside a provider, and then nothing is drawn.
  const form = use(ProfileEditContext)
  return (
    form && (
      <NicknameField
        title={getMessage('Profile.EditProfile.nickname.title')}
        placeholder={getMessage('Profile.EditProfile.nickname.placeholder')}
        rule={getMessage('constants.nicknameRequirements')}
        minLength={MIN_NICKNAME_LENGTH}
        maxLength={MAX_NICKNAME_LENGTH}
        value={form.nickname}
        onChangeText={form.setNickname}
        isCorrect={isNicknameCorrect(form.nickname)}
      />
    )
  )
}

/**
 * Passes true to isNicknameCorrect, as the form does on confirm. The two calls have to agree, or
 * the field could approve a name that confirm then refuses.
 */
export function ProfileEditLocalNickname() {
  const form = use(ProfileEditContext)
  return (
    form && (
      <NicknameField
        title={getMessage('Profile.EditProfile.nickname.ko.title')}
        placeholder={getMessage('Profile.EditProfile.nickname.ko.placeholder')}
        rule={getMessage('constants.nicknameRequirements.ko')}
        minLength={MIN_LOCAL_NICKNAME_LENGTH}
        maxLength={MAX_LOCAL_NICKNAME_LENGTH}
        value={form.localNickname}
        onChangeText={form.setLocalNickname}
        isCorrect={isNicknameCorrect(form.localNickname, true)}
      />
    )
  )
}

type Props = {
  title: string
  placeholder: string
  rule: string
  minLength: number
  /**
   * The limit that the title counts against, not the one of the input: with 20 here, 22 can be
   * typed.
   */
  maxLength: number
  value: string
  onChangeText: (text: string) => void
  /**
   * The verdict on the text as it stands; the field puts it to use from minLength on.
   */
  isCorrect: boolean
}

/**
 * Below the minimum the input stays in its default mode, so that a name just begun isn't marked as
 * wrong. With a minimum of 2, one letter gives "default" and two give "check". The length counts
 * UTF-16 units, so a Korean syllable typed as one character counts as 1 and most emoji as 2 or
 * more.
 */
const NicknameField = ({
  title,
  placeholder,
  rule,
  minLength,
  maxLength,
  value,
  onChangeText,
  isCorrect,
}: Props) => (
  <ProfileEditSection>
    <ZelTitle
      title={title}
      isCountingLetters
      countValue={value}
      minLength={minLength}
      maxLength={maxLength}
    />
    <ZelTextInput
      aria-label={title}
      placeholder={placeholder}
      value={value}
      onChangeText={onChangeText}
      // A little more than allowed can be typed, so that the counter can say so.
      maxLength={maxLength + 2}
      mode={value.length < minLength ? 'default' : 'check'}
      isChecked={isCorrect}
      autoCapitalize="none"
      autoCorrect={false}
      returnKeyType="done"
    />
    <Text font="caption1" color="Gray02" style={styles.hint}>
      {rule}
    </Text>
    <Text font="caption1" color="Gray02" style={styles.hint}>
      {getMessage('Profile.EditProfile.nickname.30dRule')}
    </Text>
  </ProfileEditSection>
)

// In line with the title.
const styles = StyleSheet.create({ hint: { paddingLeft: spacing.spacing_05 } })
