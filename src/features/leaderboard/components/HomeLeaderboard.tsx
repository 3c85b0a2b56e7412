import { useEffect, useEffectEvent, useState } from 'react'
import { ScrollView, StyleSheet } from 'react-native'
import { RefreshControl } from '@/ui/platform/RefreshControl'
import { HomeAllSection } from './HomeAllSection'
import { HomeCopySection } from './HomeCopySection'
import { HomeHotSection } from './HomeHotSection'
import { HomeLeagueSection } from './HomeLeagueSection'
import { HomeTopSection } from './HomeTopSection'
import type { LeaderboardPageProps } from './leaderboardPage'

export type HomeSectionProps = LeaderboardPageProps & {
  /** Counts the pulls to refresh: a section loads its data again at each change. */
  refetchTry: number
}

/** What the user sees on opening the app: the best of every other page. */
export function HomeLeaderboard(props: LeaderboardPageProps) {
  const { setRef, onScrollYChange, isLogin, reFetchMe, reFetchProfile } = props
  const [refetchTry, setRefetchTry] = useState(0)

  const refetchOwn = useEffectEvent(() => {
    if (!isLogin) return
    reFetchMe()
    reFetchProfile()
  })
  useEffect(() => refetchOwn(), [refetchTry])

  return (
    <ScrollView
      ref={setRef}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={styles.sections}
      scrollEventThrottle={16}
      onScroll={({ nativeEvent }) => onScrollYChange(nativeEvent.contentOffset.y)}
      // Each section shows for itself that it is loading.
      refreshControl={
        <RefreshControl refreshing={false} onRefresh={() => setRefetchTry(tries => tries + 1)} />
      }
    >
      <HomeTopSection {...props} refetchTry={refetchTry} />
      <HomeHotSection {...props} refetchTry={refetchTry} />
      <HomeCopySection {...props} refetchTry={refetchTry} />
      <HomeLeagueSection {...props} refetchTry={refetchTry} />
      <HomeAllSection {...props} refetchTry={refetchTry} />
    </ScrollView>
  )
}

const styles = StyleSheet.create({ sections: { gap: 30, paddingTop: 10, paddingBottom: 30 } })
