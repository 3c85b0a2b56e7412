/*
 * Draws a bordered box of links, each a row with its text and a caret that turns into a spinner
 * while the link is opening. The box only lays the rows out; each row keeps its own opening state.
 */
import { StyleSheet, View } from 'react-native'
import { rounded, spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { Icon } from '@/ui/Icon/Icon'
import { Loading } from '@/ui/Loading/Loading'
import { Pressable } from '@/ui/platform/Pressable'
import { useHelpPress } from '@/ui/shared/useHelpPress'
import { Text } from '@/ui/Text/Text'

/**
 * The text is also the React key, so it has to differ between the rows of one box.
 */
type Row = { text: string; onPress: () => void }

/** What can be read elsewhere, in one box. */
export function LinkRows({ rows }: { rows: Row[] }) {
  const { colors } = useAppTheme()
  return (
    <View style={[styles.box, { borderColor: colors.Gray07 }]}>
      {rows.map((row, index) => (
        <LinkRow key={row.text} {...row} isFirst={index === 0} />
      ))}
    </View>
  )
}

/**
 * A component of its own because the hook for the press can't be called inside the `map` above.
 * That also limits the spinner to the row that was pressed.
 */
function LinkRow({ text, onPress, isFirst }: Row & { isFirst: boolean }) {
  const { colors } = useAppTheme()
  // The press goes through this hook rather than directly to `onPress`, as `isOpening` comes from
  // there.
  const help = useHelpPress(onPress)
  return (
    <Pressable
      role="link"
      focusInside
      underlayColor={colors.Gray08}
      onPress={help.onPress}
      aria-busy={help.isOpening}
      style={[styles.row, !isFirst && [styles.next, { borderColor: colors.Gray07 }]]}
    >
      <Text font="bodyMedium2_Bold" style={styles.text}>
        {text}
      </Text>
      {help.isOpening ? (
        <Loading isLoading size={16} color={colors.Gray02} />
      ) : (
        <Icon name="caret-right" size={16} color={colors.Gray03} />
      )}
    </Pressable>
  )
}

/**
 * Rows after the first have a line on top, so three rows get two lines and none doubles the box's
 * border. `overflow: 'hidden'` clips a pressed row's colour to the rounded corners.
 */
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
