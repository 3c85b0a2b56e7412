import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { copyText } from '@/core/feedback/copyText'
import type { ToastOptions } from '@/core/feedback/showToast'
import { spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { Icon } from '@/ui/Icon/Icon'
import { Pressable } from '@/ui/platform/Pressable'
import { Text } from '@/ui/Text/Text'

type Props = {
  /** Stands before the value. */
  label?: string
  /** What is copied, whole: it wraps, and nothing of it is left out. Without one there is nothing to press. */
  value?: string
  /** Names the value where there is no label. */
  name?: string
  isLarge?: boolean
  toast: ToastOptions
  /** Runs with the press. */
  onPress?: () => void
  style?: StyleProp<ViewStyle>
}

/** A code, a number or an address that people pay by. */
export function CopyRow({ label, value, name = label, isLarge, toast, onPress, style }: Props) {
  const { colors } = useAppTheme()
  const copy = () => {
    if (!value) return
    onPress?.()
    void copyText(value, toast)
  }
  return (
    <Pressable
      focusInside
      disabled={!value}
      aria-label={value && `${name}: ${value}`}
      underlayColor={colors.Gray07}
      onPress={copy}
      style={[styles.row, style]}
    >
      {label && (
        <Text color="Gray02" style={styles.label}>
          {label}
        </Text>
      )}
      <Text
        font={isLarge ? 'headline' : 'bodyMedium2_Bold'}
        style={[styles.value, label !== undefined && styles.right]}
      >
        {value || '-'}
      </Text>
      <View style={!value && styles.unseen}>
        <Icon name="copy" size={18} color={colors.Gray02} />
      </View>
    </Pressable>
  )
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.spacing_10,
    minHeight: 48,
    paddingVertical: spacing.spacing_10,
    paddingHorizontal: spacing.spacing_15,
  },
  label: { flexShrink: 0, maxWidth: '45%' },
  // A long address breaks anywhere.
  value: { flex: 1, minWidth: 0 },
  right: { textAlign: 'right' },
  unseen: { opacity: 0 },
})
