import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { copyText } from '@/core/feedback/copyText'
import type { ToastOptions } from '@/core/feedback/showToast'
import { spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { Icon } from '@/ui/Icon/Icon'
import { Pressable } from '@/ui/platform/Pressable'
import { Shimmer } from '@/ui/Shimmer/Shimmer'
import { Text } from '@/ui/Text/Text'

type Props = {
  /** Stands before the value. */
  label?: string
  /** What is copied. It wraps, and nothing of it is left out. Without one there is nothing to press. */
  value?: string
  /** The value isn't there yet. */
  isLoading?: boolean
  /** Names the value where there is no label. */
  name?: string
  isLarge?: boolean
  /** The value stays on one line, and its middle gives way: for what is sent on, not read. */
  isShortened?: boolean
  toast: ToastOptions
  /** Runs with the press. */
  onPress?: () => void
  style?: StyleProp<ViewStyle>
}

/** A code, a number or an address that people pay by. */
export function CopyRow({
  label,
  value,
  name = label,
  isLoading,
  isLarge,
  isShortened,
  toast,
  onPress,
  style,
}: Props) {
  const { colors } = useAppTheme()
  const font = isLarge ? 'headline' : 'bodyMedium2_Bold'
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
      {isLoading ? (
        <View style={[styles.value, styles.line]}>
          <Shimmer width={120} height={14} />
        </View>
      ) : value && isShortened ? (
        <View style={[styles.value, styles.line]}>
          <Text font={font} numberOfLines={1} style={styles.start}>
            {value.slice(0, -KEPT_END)}
          </Text>
          <Text font={font}>{value.slice(-KEPT_END)}</Text>
        </View>
      ) : (
        <Text font={font} style={label === undefined ? styles.value : styles.labelled}>
          {value || '-'}
        </Text>
      )}
      <View style={!value && styles.unseen}>
        <Icon name="copy" size={18} color={colors.Gray02} />
      </View>
    </Pressable>
  )
}

/** So many letters of a shortened value stay at its end. */
const KEPT_END = 8

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.spacing_07,
    minHeight: 48,
    paddingVertical: spacing.spacing_10,
    paddingHorizontal: spacing.spacing_15,
  },
  label: { flexShrink: 1 },
  // A long address breaks anywhere.
  value: { flex: 1, minWidth: 0 },
  // A number that is read aloud or typed off stays whole: the label gives way.
  labelled: { flexShrink: 0, maxWidth: '65%', marginLeft: 'auto', textAlign: 'right' },
  line: { flexDirection: 'row', justifyContent: 'flex-end' },
  start: { flexShrink: 1 },
  unseen: { opacity: 0 },
})
