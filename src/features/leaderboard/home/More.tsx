/*
 * Draws a small outlined pill with a label and a caret, and passes its press to `handlePress`. It
 * doesn't know which section it belongs to: the caller decides where to go and what to report.
 */
import { StyleSheet } from 'react-native'
import { rounded } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { getMessage } from '@/i18n/getMessage'
import { Icon } from '@/ui/Icon/Icon'
import { Pressable } from '@/ui/platform/Pressable'
import { Text } from '@/ui/Text/Text'

/** Leads from a section of the home page to the page that has all of it. */
export function More({ handlePress }: { handlePress: () => void }) {
  const { colors } = useAppTheme()
  // With a padding of only 3 and 5 the pill is hard to hit, so `hitSlop` extends its touch area by
  // 12 on each side.
  return (
    <Pressable
      hitSlop={12}
      onPress={handlePress}
      underlayColor={colors.Gray08}
      style={[styles.pill, { borderColor: colors.Gray07 }]}
    >
      <Text font="caption2">{getMessage('Leaderboard.more')}</Text>
      <Icon name="caret-right" size={8} />
    </Pressable>
  )
}

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 3,
    borderWidth: 1,
    borderRadius: rounded.radius_03,
    paddingVertical: 3,
    paddingHorizontal: 5,
  },
})
