import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import Animated, {
  interpolate,
  useAnimatedReaction,
  useAnimatedStyle,
  type SharedValue,
} from 'react-native-reanimated'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { scheduleOnRN } from 'react-native-worklets'
import { SCREEN } from '@/app/routes'
import { navigate } from '@/core/navigation/navigation'
import { sendEvent } from '@/core/telemetry/events'
import { spacing } from '@/core/theme/theme'
import {
  LEADERBOARD_SCROLL_Y_OPTION_100 as HALF_FOLDED,
  LEADERBOARD_SCROLL_Y_OPTION_200 as FOLDED,
  NAV_TITLE_HEIGHT,
} from '@/features/rankings/shared/layout'
import { getMessage } from '@/i18n/getMessage'
import { Icon } from '@/ui/Icon/Icon'
import { Pressable } from '@/ui/platform/Pressable'
import { Text } from '@/ui/Text/Text'
import { pageFade } from './pageFade'

type Props = { scrollX: SharedValue<number>; scrollY: SharedValue<number> }

const TITLES = ['header.title.main', 'header.title.copyleaders', 'header.title.league'] as const
type Title = 'title' | (typeof TITLES)[number]

/** Names the screen, and once the labels of the pages have folded away, the page in view. */
export function LeaderboardTitle({ scrollX, scrollY }: Props) {
  const { top } = useSafeAreaInsets()
  const [title, setTitle] = useState<Title>('title')

  useAnimatedReaction(
    (): Title => {
      if (scrollY.get() <= HALF_FOLDED) return 'title'
      return TITLES[Math.min(Math.max(Math.round(scrollX.get()), 0), 2)]!
    },
    (next, last) => {
      if (next !== last) scheduleOnRN(setTitle, next)
    },
  )
  const fade = useAnimatedStyle(() => ({
    opacity:
      scrollY.get() >= FOLDED
        ? pageFade(scrollX.get())
        : interpolate(scrollY.get(), [0, HALF_FOLDED, FOLDED], [1, 0.2, 1], 'clamp'),
  }))

  const search = () => {
    sendEvent('rank__search_user')
    navigate(SCREEN.SearchUser)
  }

  return (
    <View style={[styles.row, { marginTop: top }]}>
      <Animated.View style={fade}>
        <Text role="heading" aria-level={1} font="headline" color="White">
          {getMessage(`Leaderboard.MainLeaderboard.${title}`)}
        </Text>
      </Animated.View>
      <Pressable
        hitSlop={10}
        activeOpacity={0.6}
        aria-label={getMessage('Spoken.search')}
        onPress={search}
        style={styles.search}
      >
        <Icon name="magnifying-glass" size={20} color="#FFFFFF" />
      </Pressable>
    </View>
  )
}

const styles = StyleSheet.create({
  row: {
    height: NAV_TITLE_HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
    // The labels of the pages fold away under it, and would take its touches.
    zIndex: 1,
  },
  search: { position: 'absolute', right: spacing.spacing_20 },
})
