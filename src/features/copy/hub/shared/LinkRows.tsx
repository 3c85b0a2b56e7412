import { StyleSheet, View } from 'react-native'
import { rounded, spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { Icon } from '@/ui/Icon/Icon'
import { Pressable } from '@/ui/platform/Pressable'
import { Text } from '@/ui/Text/Text'

type Props = { rows: { text: string; onPress: () => void }[] }

/** What can be read elsewhere, in one box. */
export function LinkRows({ rows }: Props) {
  const { colors } = useAppTheme()
  const border = { borderColor: colors.Gray07 }
  return (
    <View style={[styles.box, border]}>
      {rows.map(({ text, onPress }, index) => (
        <Pressable
          key={text}
          role="link"
          focusInside
          underlayColor={colors.Gray08}
          onPress={onPress}
          style={[styles.row, index > 0 && [styles.next, border]]}
        >
          <Text font="bodyMedium2_Bold" style={styles.text}>
            {text}
          </Text>
          <Icon name="arrow-right" size={16} color={colors.Gray03} />
        </Pressable>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  box: { borderWidth: 1, borderRadius: rounded.radius_10, overflow: 'hidden' },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.spacing_10,
    minHeight: 48,
    paddingVertical: spacing.spacing_10,
    paddingHorizontal: spacing.spacing_15,
  },
  next: { borderTopWidth: StyleSheet.hairlineWidth },
  text: { flex: 1 },
})
