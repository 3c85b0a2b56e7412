import type { ReactNode, RefObject } from 'react'
import { StyleSheet, View } from 'react-native'
import Animated, { interpolate, useAnimatedStyle, type SharedValue } from 'react-native-reanimated'
import { spacing } from '@/core/theme/theme'
import type { LeagueRecord } from '@/features/leagues/api/leagues'
import {
  LEADERBOARD_HEADER_HEIGHT,
  LEADERBOARD_SCROLL_Y_OPTION_200 as FOLDED,
} from '@/features/rankings/shared/layout'
import { getMessage } from '@/i18n/getMessage'
import type { PagerHandle } from '@/ui/platform/Pager'
import { Pressable } from '@/ui/platform/Pressable'
import { useArrowKeys } from '@/ui/platform/useArrowKeys'
import { phoneWide } from '@/ui/shared/phoneWide'
import { Text } from '@/ui/Text/Text'
import { DotIndicatorItem } from '@/ui/ZelPageIndicator/DotIndicatorItem'
import { FIRST_LEAGUE_PAGE } from '../pages/useLeaderboard'

type Props = {
  leaguesData: LeagueRecord[]
  currentIndex: number
  scrollX: SharedValue<number>
  scrollY: SharedValue<number>
  pager: RefObject<PagerHandle | null>
}

/** The way to each page, which folds away as a board is scrolled. */
export function LeaderboardHeader({ leaguesData, currentIndex, scrollX, scrollY, pager }: Props) {
  const tabList = useArrowKeys('tab')
  const lastPage = FIRST_LEAGUE_PAGE + leaguesData.length - 1

  const onScrollTo = (page: number) => {
    // The boards have moved up over the labels by then.
    if (scrollY.get() <= LEADERBOARD_HEADER_HEIGHT) pager.current?.scrollToPage(page)
  }
  // One league after the other, and from the last one back to the start.
  const nextLeague = () => {
    const page = Math.round(scrollX.get())
    onScrollTo(page === lastPage ? 0 : Math.max(page + 1, FIRST_LEAGUE_PAGE))
  }

  // The boards cover the strip from below, and its labels stay in the middle of what is left of it.
  const folding = useAnimatedStyle(() => {
    const folded = interpolate(scrollY.get(), [0, FOLDED], [0, 1], 'clamp')
    return {
      opacity: 1 - folded,
      transform: [{ translateY: (-folded * LEADERBOARD_HEADER_HEIGHT) / 2 }],
    }
  })
  const dot = (page: number) => (
    <DotIndicatorItem
      key={page}
      type="header"
      index={page}
      size={DOT}
      dotColor="#FFFFFF"
      strokeColor="#FFFFFF40"
      borderRadius={DOT / 2}
      scrollX={scrollX}
    />
  )

  return (
    <Animated.View style={folding}>
      <View ref={tabList} role="tablist" style={styles.strip}>
        <Target name="main" isCurrent={currentIndex === 0} onPress={() => onScrollTo(0)}>
          {dot(0)}
        </Target>
        <Target name="copyleaders" isCurrent={currentIndex === 1} onPress={() => onScrollTo(1)}>
          {dot(1)}
        </Target>
        {leaguesData.length > 0 && (
          <Target name="league" isCurrent={currentIndex >= FIRST_LEAGUE_PAGE} onPress={nextLeague}>
            {leaguesData.map((_league, place) => dot(FIRST_LEAGUE_PAGE + place))}
          </Target>
        )}
      </View>
    </Animated.View>
  )
}

type TargetProps = {
  name: 'main' | 'copyleaders' | 'league'
  isCurrent: boolean
  onPress: () => void
  /** The dots of its pages. */
  children: ReactNode
}

const Target = ({ name, isCurrent, onPress, children }: TargetProps) => (
  <Pressable
    role="tab"
    aria-selected={isCurrent}
    activeOpacity={0.6}
    onPress={onPress}
    style={styles.target}
  >
    <Text font="bodyMedium1" color="White" numberOfLines={1} adjustsFontSizeToFit>
      {getMessage(`Leaderboard.MainLeaderboard.header.title.${name}`)}
    </Text>
    <View style={styles.dots}>{children}</View>
  </Pressable>
)

const DOT = 5

const styles = StyleSheet.create({
  strip: {
    ...phoneWide,
    height: LEADERBOARD_HEADER_HEIGHT,
    flexDirection: 'row',
    justifyContent: 'center',
    gap: spacing.spacing_10,
  },
  // The dots of many leagues take a second row, and their label stays in line with the others.
  target: { width: '27%', alignItems: 'center', gap: spacing.spacing_07, paddingTop: 17 },
  dots: {
    minHeight: DOT,
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    gap: spacing.spacing_03,
  },
})
