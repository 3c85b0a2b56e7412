import { StyleSheet, useWindowDimensions, View } from 'react-native'
import type { ToastOptions } from '@/core/feedback/showToast'
import { rounded, spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { Pressable } from '../platform/Pressable'
import { Text } from '../Text/Text'

const WIDTH = 320
/** Half the height of one line with a button; more lines keep clear of the corners. */
const CORNER = 28

type Props = ToastOptions & { onPressButton: () => void }

/** A capsule that invites to something. */
export function FloatingLook({ text, emoji, buttonText, onPress, onPressButton }: Props) {
  const { isDark } = useAppTheme()
  const { width } = useWindowDimensions()
  const ground = {
    width: Math.min(WIDTH, width - 2 * spacing.spacing_10),
    backgroundColor: isDark ? '#FFFFFFF2' : '#252528E5',
  }
  return (
    <View style={[styles.capsule, ground]}>
      {emoji && <Text font="headline">{emoji}</Text>}
      <Text font="bodyMedium2" color="Gray09" style={styles.text}>
        {text}
      </Text>
      {buttonText && onPress && (
        <Pressable onPress={onPressButton} hitSlop={10} activeOpacity={0.8} style={styles.button}>
          <Text font="bodySmall" color="White">
            {buttonText}
          </Text>
        </Pressable>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  capsule: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.spacing_10,
    paddingVertical: spacing.spacing_10,
    paddingHorizontal: spacing.spacing_20,
    borderRadius: CORNER,
  },
  text: { flex: 1 },
  button: {
    paddingVertical: spacing.spacing_07,
    paddingHorizontal: spacing.spacing_15,
    marginRight: -spacing.spacing_10,
    borderRadius: rounded.radius_full,
    backgroundColor: '#0AAF82',
  },
})
