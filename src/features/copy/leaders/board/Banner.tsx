import { StyleSheet } from 'react-native'
import Animated, { interpolate, useAnimatedStyle, type SharedValue } from 'react-native-reanimated'
import { rounded, spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { getMessage } from '@/i18n/getMessage'
import { TagStyleText } from '@/ui/TagStyleText/TagStyleText'

const HEIGHT = 56

/** What it takes at the top of the page, with the space above and below. */
export const BANNER_ROOM = HEIGHT + 2 * spacing.spacing_10

/** Tells newcomers what the board is for. It fades, and the board moves over it, as the list is scrolled. */
export function Banner({ scrollY }: { scrollY: SharedValue<number> }) {
  const { colors } = useAppTheme()
  const fading = useAnimatedStyle(() => ({
    opacity: interpolate(scrollY.get(), [0, 100], [1, 0], 'clamp'),
  }))
  return (
    <Animated.View style={[styles.banner, { backgroundColor: colors.Primary_Tint01 }, fading]}>
      <TagStyleText color="Gray01" style={styles.text}>
        {getMessage('CopyLeaderboard.FilterHeader.banner.text')}
      </TagStyleText>
    </Animated.View>
  )
}

const styles = StyleSheet.create({
  banner: {
    height: HEIGHT,
    justifyContent: 'center',
    marginVertical: spacing.spacing_10,
    marginHorizontal: spacing.spacing_20,
    borderRadius: rounded.radius_05,
    overflow: 'hidden',
  },
  text: { textAlign: 'center' },
})
