/*
 * A box that looks like a dropdown, with a text and a caret. The presence of onPress decides
 * everything about its state: with it the box is outlined and takes presses, without it the box is
 * greyed and disabled. The choosing itself is left to the owner.
 */
import { StyleSheet, View } from 'react-native'
import { rounded, spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { Icon } from '@/ui/Icon/Icon'
import { Loading } from '@/ui/Loading/Loading'
import { Pressable } from '@/ui/platform/Pressable'
import { Text } from '@/ui/Text/Text'

type Props = {
  text?: string
  /** What there is to choose from is on its way. */
  isLoading?: boolean
  /** Without it the choice is made. */
  onPress?: () => void
}

/**
 * Loading only swaps the caret for a spinner and marks the box as busy. It doesn't block presses,
 * so an owner that wants that has to leave out onPress or ignore them itself.
 */
export function ChoiceBox({ text, isLoading = false, onPress }: Props) {
  const { colors } = useAppTheme()
  return (
    <Pressable
      aria-busy={isLoading}
      disabled={!onPress}
      activeOpacity={0.6}
      onPress={onPress}
      style={[
        styles.box,
        onPress
          ? { borderColor: colors.Gray01 }
          : { borderColor: colors.Gray05, backgroundColor: colors.Gray08 },
      ]}
    >
      <Text
        color={onPress ? 'Gray01' : 'Gray02'}
        numberOfLines={1}
        adjustsFontSizeToFit
        style={styles.text}
      >
        {text}
      </Text>
      <View style={styles.mark}>
        {isLoading ? (
          <Loading isLoading size={14} />
        ) : (
          <Icon
            name="caret-down"
            size={12}
            color={onPress ? colors.Gray01 : colors.Gray04}
            filled
          />
        )}
      </View>
    </Pressable>
  )
}

/**
 * The mark is as wide as the spinner, 14, though the caret is 12: the text keeps its room when one
 * replaces the other.
 */
const styles = StyleSheet.create({
  box: {
    flex: 1,
    height: 44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.spacing_05,
    paddingHorizontal: spacing.spacing_15,
    borderWidth: 1,
    borderRadius: rounded.radius_05,
  },
  text: { flex: 1 },
  mark: { width: 14, alignItems: 'center' },
})
