import { StyleSheet } from 'react-native'
import Animated, { interpolate, useAnimatedStyle, type SharedValue } from 'react-native-reanimated'
import { rounded, spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { getMessage } from '@/i18n/getMessage'
import { TagStyleText } from '@/ui/TagStyleText/TagStyleText'

/** Tells newcomers what the board is for. It makes way as the list is scrolled. */
export function Banner({ scrollY }: { scrollY: SharedValue<number> }) {
  const { colors } = useAppTheme()
  const leaving = useAnimatedStyle(() => {
    const y = scrollY.get()
    const margin = interpolate(y, [0, 200], [10, 0], 'clamp')
    return {
      height: interpolate(y, [0, 200], [56, 0], 'clamp'),
      opacity: interpolate(y, [0, 100], [1, 0], 'clamp'),
      marginTop: margin,
      marginBottom: margin,
    }
  })
  return (
    <Animated.View style={[styles.banner, { backgroundColor: colors.Primary_Tint01 }, leaving]}>
      <TagStyleText color="Gray01" style={styles.text}>
        {getMessage('CopyLeaderboard.FilterHeader.banner.text')}
      </TagStyleText>
    </Animated.View>
  )
}

const styles = StyleSheet.create({
  banner: {
    justifyContent: 'center',
    marginHorizontal: spacing.spacing_20,
    borderRadius: rounded.radius_05,
    overflow: 'hidden',
  },
  text: { textAlign: 'center' },
})
