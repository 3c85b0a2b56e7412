import { StyleSheet, View } from 'react-native'
import { spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { getMessage } from '@/i18n/getMessage'
import { Pressable } from '@/ui/platform/Pressable'
import { Text } from '@/ui/Text/Text'

type Props = { onNeverAgain: () => void; onClose: () => void }

/** The two ways out of something that nobody has asked for. */
export function PromptAnswers({ onNeverAgain, onClose }: Props) {
  const { colors } = useAppTheme()
  return (
    <View style={[styles.row, { backgroundColor: colors.Gray09 }]}>
      <Pressable hitSlop={10} activeOpacity={0.6} onPress={onNeverAgain} style={styles.never}>
        <Text>{getMessage('Common.NeverAgain.never.title')}</Text>
      </Pressable>
      <Pressable hitSlop={10} activeOpacity={0.6} onPress={onClose}>
        <Text font="bodyMedium2_Bold">{getMessage('Rank.EventModal.close.button.title')}</Text>
      </Pressable>
    </View>
  )
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    gap: spacing.spacing_20,
    paddingHorizontal: spacing.spacing_20,
    paddingVertical: spacing.spacing_15,
  },
  never: { flexShrink: 1 },
})
