import { StyleSheet, View } from 'react-native'
import { spacing } from '@/core/theme/theme'
import { getMessage } from '@/i18n/getMessage'
import { Icon } from '@/ui/Icon/Icon'
import { LiText } from '@/ui/LiText/LiText'
import { Pressable } from '@/ui/platform/Pressable'
import { Text } from '@/ui/Text/Text'
import { ZelTextInput } from '@/ui/ZelTextInput/ZelTextInput'

type Props = {
  code: string
  onChange: (code: string) => void
  onSubmit: () => void
  isBusy: boolean
  isOpen: boolean
  onToggle: () => void
  isWrong: boolean
  /** It has opened, or has more to say. */
  onGrow: () => void
}

/** The referral code of a new account, behind a title that opens it: most people have none. */
export function ReferralSection({
  code,
  onChange,
  onSubmit,
  isBusy,
  isOpen,
  onToggle,
  isWrong,
  onGrow,
}: Props) {
  const title = getMessage('Auth.AddReferral.option.title')
  return (
    <View style={styles.section} onLayout={() => isOpen && onGrow()}>
      <Pressable aria-expanded={isOpen} hitSlop={10} onPress={onToggle} style={styles.title}>
        <Text weight="bold">{title}</Text>
        <Icon name={isOpen ? 'caret-up' : 'caret-down'} size={16} />
      </Pressable>
      {isOpen && (
        <>
          <ZelTextInput
            aria-label={title}
            placeholder={getMessage('Auth.AddReferral.textinput.placeholder')}
            value={code}
            onChangeText={onChange}
            onSubmitEditing={onSubmit}
            editable={!isBusy}
            autoCapitalize="none"
            autoComplete="off"
            autoCorrect={false}
            returnKeyType="done"
            mode={isWrong ? 'error' : 'default'}
            errorText={getMessage('Auth.AddNickname.error.invalidRefCode')}
          />
          <View>
            <LiText
              text={getMessage('Auth.AddReferral.option.dsc1')}
              font="caption1"
              color="Gray02"
            />
            <LiText
              text={getMessage('Auth.AddReferral.option.dsc2')}
              font="caption1"
              color="Gray02"
            />
          </View>
        </>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  section: { gap: spacing.spacing_10 },
  title: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: spacing.spacing_05,
  },
})
