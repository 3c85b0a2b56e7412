import { StyleSheet, View } from 'react-native'
import type { ToastOptions } from '@/core/feedback/showToast'
import { rounded, spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { Icon, type IconName } from '../Icon/Icon'
import { Pressable } from '../platform/Pressable'
import { usePhoneWidth } from '../shared/usePhoneWidth'
import { TagStyleText } from '../TagStyleText/TagStyleText'
import { Text } from '../Text/Text'

const ICONS: Record<NonNullable<ToastOptions['iconType']>, IconName> = {
  info: 'info',
  success: 'check-circle',
  error: 'warning-circle',
  copy: 'copy',
  notice: 'megaphone',
}

// What a letter takes on average, and what the margins, the icon and a short button need.
const LETTER_WIDTH = 7
const TAKEN_WIDTH = 150
const SHORT_BUTTON = 8

export const fitsInOneRow = (text: string, buttonText: string, width: number) =>
  buttonText.length <= SHORT_BUTTON && text.length * LETTER_WIDTH <= width - TAKEN_WIDTH

type Props = ToastOptions & { onPressButton: () => void }

/** A message on a ground of the other theme, with an icon and a button for those that have one. */
export function PlainLook({ text = '', iconType, buttonText = '', onPressButton }: Props) {
  const { colors, typography } = useAppTheme()
  const width = usePhoneWidth()
  const textStyle = [typography.bodyMedium2, { color: colors.Background }]
  const icon = iconType && ICONS[iconType]
  const isRow = fitsInOneRow(text, buttonText, width)
  return (
    <View style={[styles.box, { width: width - 40, backgroundColor: colors.Gray01 }]}>
      {icon && <Icon name={icon} size={20} color={colors.Background} />}
      <View style={[styles.block, isRow && styles.row]}>
        <TagStyleText style={[textStyle, isRow && styles.free]}>{text}</TagStyleText>
        {buttonText !== '' && (
          <Pressable onPress={onPressButton} hitSlop={10} style={styles.button}>
            <Text style={[textStyle, styles.buttonText]}>{buttonText}</Text>
          </Pressable>
        )}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    gap: spacing.spacing_15,
    padding: spacing.spacing_15,
    borderRadius: rounded.radius_05,
  },
  block: { flex: 1, gap: spacing.spacing_10 },
  row: { flexDirection: 'row' },
  free: { flex: 1 },
  button: { alignSelf: 'flex-end' },
  buttonText: { textAlign: 'right', textDecorationLine: 'underline' },
})
