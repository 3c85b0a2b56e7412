import type { RefObject } from 'react'
import { StyleSheet, View } from 'react-native'
import Animated, { useAnimatedStyle, type SharedValue } from 'react-native-reanimated'
import { useAppTheme } from '@/core/theme/useAppTheme'
import type { LeagueRecord } from '@/features/leagues/api/leagues'
import type { PagerHandle } from '@/ui/platform/Pager'
import { HorizontalGradient } from '@/ui/shared/HorizontalGradient'
import { FIRST_LEAGUE_PAGE } from '../pages/useLeaderboard'
import { LeaderboardHeader } from './LeaderboardHeader'
import { LeaderboardTitle } from './LeaderboardTitle'
import { LeagueEmblem, type EmblemName } from './LeagueEmblem'
import { pageFade } from './pageFade'

type Props = {
  leaguesData: LeagueRecord[]
  /** The page nearest to where the pager stands. */
  currentIndex: number
  /** Where the pager stands, in pages. */
  scrollX: SharedValue<number>
  /** How far the board in view is scrolled. */
  scrollY: SharedValue<number>
  pager: RefObject<PagerHandle | null>
}

const EXCHANGES = ['bitmex', 'bithumb', 'bybit', 'blofin'] as const
const emblemOf = (league?: LeagueRecord): EmblemName =>
  EXCHANGES.find(name => name === league?.filter?.exchange) ?? 'default'

/** The ground of the whole screen in the colours of the page in view, with the title and the way to each page. */
export function MainLeaderBoardHeaderContainer(props: Props) {
  const { leaguesData, currentIndex, scrollX, scrollY } = props
  const { leaderboardColors } = useAppTheme()
  const emblem = emblemOf(leaguesData[currentIndex - FIRST_LEAGUE_PAGE])
  const { main, copyLeaders, league } = leaderboardColors
  const colors = [main, copyLeaders][currentIndex] ?? league[emblem]
  const fade = useAnimatedStyle(() => ({ opacity: pageFade(scrollX.get()) }))
  return (
    <View style={StyleSheet.absoluteFill}>
      <HorizontalGradient colors={colors} style={StyleSheet.absoluteFill} />
      <Animated.View style={[styles.emblem, fade]}>
        <LeagueEmblem name={emblem} />
      </Animated.View>
      <LeaderboardTitle scrollX={scrollX} scrollY={scrollY} />
      <LeaderboardHeader {...props} />
    </View>
  )
}

const styles = StyleSheet.create({ emblem: { position: 'absolute', top: -20, left: -40 } })
