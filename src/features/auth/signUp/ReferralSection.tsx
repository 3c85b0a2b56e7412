import { StyleSheet, View } from 'react-native'
import { spacing, type AppTheme } from '@/core/theme/theme'
import { useThemeStyleSheet } from '@/core/theme/useAppTheme'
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
  isOpen,
  onToggle,
  isWrong,
  onGrow,
}: Props) {
  const styles = useThemeStyleSheet(createStyles)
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
            autoCapitalize="none"
            autoComplete="off"
            autoCorrect={false}
            returnKeyType="done"
            mode={isWrong ? 'error' : 'default'}
            errorText={getMessage('Auth.AddNickname.error.invalidRefCode')}
          />
          <View>
            <LiText text={getMessage('Auth.AddReferral.option.dsc1')} textStyle={styles.note} />
            <LiText text={getMessage('Auth.AddReferral.option.dsc2')} textStyle={styles.note} />
          </View>
        </>
      )}
    </View>
  )
}

const createStyles = ({ colors, typography }: AppTheme) =>
  StyleSheet.create({
    section: { gap: spacing.spacing_10 },
    title: {
      flexDirection: 'row',
      alignItems: 'center',
      alignSelf: 'flex-start',
      gap: spacing.spacing_05,
    },
    note: { ...typography.caption1, color: colors.Gray02 },
  })
