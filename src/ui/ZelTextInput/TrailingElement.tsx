import { StyleSheet } from 'react-native'
import { twoDigits } from '@/core/display/numbers'
import { rounded, spacing, type AppTheme } from '@/core/theme/theme'
import { useAppTheme, useThemeStyleSheet } from '@/core/theme/useAppTheme'
import { getMessage } from '@/i18n/getMessage'
import { Icon } from '../Icon/Icon'
import { Pressable } from '../platform/Pressable'
import { Sign } from '../platform/Sign'
import { Text } from '../Text/Text'

export type TextInputMode = 'default' | 'select' | 'error' | 'check' | 'secure' | 'copy' | 'time'

type Props = {
  mode: TextInputMode
  isSecure?: boolean
  onSecure?: () => void
  isChecked?: boolean
  onCopy?: () => void
  multiline?: boolean
  /** Seconds left. */
  count: number
}

/** What stands at the end of a text field. */
export function TrailingElement({
  mode,
  isSecure,
  onSecure,
  isChecked,
  onCopy,
  multiline,
  count,
}: Props) {
  const { colors } = useAppTheme()
  const styles = useThemeStyleSheet(createStyles)
  const errorBadge = (
    <Sign aria-label={getMessage('Spoken.invalid')} style={[styles.centred, styles.errorBadge]}>
      <Icon name="x" size={10} color={colors.White} />
    </Sign>
  )
  const eye = (
    <Pressable
      aria-label={getMessage(isSecure ? 'Spoken.showEntry' : 'Spoken.hideEntry')}
      hitSlop={{ top: 20, bottom: 20, right: 20, left: 5 }}
      activeOpacity={0.5}
      onPress={onSecure}
      style={styles.centred}
    >
      <Icon name={isSecure ? 'eye-slash' : 'eye'} size={20} />
    </Pressable>
  )
  switch (mode) {
    case 'secure':
      return eye
    case 'copy':
      return (
        <Pressable
          aria-label={getMessage('Spoken.copy')}
          hitSlop={{ top: 10, bottom: 10, right: 20, left: 5 }}
          activeOpacity={0.5}
          onPress={onCopy}
          style={styles.centred}
        >
          <Icon name="copy" size={20} />
        </Pressable>
      )
    case 'check':
      if (!isChecked) return errorBadge
      return (
        <Sign aria-label={getMessage('Spoken.valid')} style={styles.centred}>
          <Icon name="check" size={16} color={colors.Primary} />
        </Sign>
      )
    case 'error':
      if (multiline) return null
      return (
        <>
          {errorBadge}
          {onSecure && eye}
        </>
      )
    case 'time':
      return (
        <Text role="timer" style={styles.countdown}>
          {countdownText(count)}
        </Text>
      )
    default:
      return null
  }
}

const countdownText = (count: number) =>
  count > 0 ? `${twoDigits(Math.floor(count / 60) % 60)}:${twoDigits(count % 60)}` : ''

const createStyles = ({ colors, typography }: AppTheme) =>
  StyleSheet.create({
    centred: { alignSelf: 'center' },
    errorBadge: {
      padding: spacing.spacing_03,
      borderRadius: rounded.radius_full,
      backgroundColor: colors.Red,
    },
    countdown: {
      ...typography.bodyMedium1,
      alignSelf: 'center',
      color: colors.Red_Shade,
      fontVariant: ['tabular-nums'],
    },
  })
