import { useEffect, useEffectEvent, useState } from 'react'
import { ScrollView, StyleSheet } from 'react-native'
import { RefreshControl } from '@/ui/platform/RefreshControl'
import { useInTurn } from '../shared/useInTurn'
import { HomeAllSection } from './HomeAllSection'
import { HomeCopySection } from './HomeCopySection'
import { HomeHotSection } from './HomeHotSection'
import { HomeLeagueSection } from './HomeLeagueSection'
import { HomeTopSection } from './HomeTopSection'
import type { LeaderboardPageProps } from '../shared/leaderboardPage'

/** What the user sees on opening the app: the best of every other page. */
export function HomeLeaderboard({
  setRef,
  onScrollYChange,
  isLogin,
  userId,
  scrollList,
  me,
  reFetchMe,
  getName,
  myProfile,
  reFetchProfile,
  getFollowingUser,
  handleFollow,
  handleUnFollow,
}: LeaderboardPageProps) {
  const [refetchTry, setRefetchTry] = useState(0)
  const sections = useInTurn(5, 2, 50)

  const refetchOwn = useEffectEvent(() => {
    if (!isLogin) return
    reFetchMe()
    reFetchProfile()
  })
  useEffect(() => refetchOwn(), [refetchTry])

  const common = { isLogin, userId, refetchTry, scrollList }
  const follow = { getFollowingUser, handleFollow, handleUnFollow }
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
      <HomeTopSection
        isLogin={isLogin}
        userId={userId}
        refetchTry={refetchTry}
        me={me}
        getName={getName}
        myProfile={myProfile}
      />
      <HomeHotSection {...common} {...follow} />
      {sections > 2 && <HomeCopySection {...common} {...follow} />}
      {sections > 3 && <HomeLeagueSection {...common} {...follow} me={me} getName={getName} />}
      {sections > 4 && (
        <HomeAllSection {...common} {...follow} me={me} getName={getName} myProfile={myProfile} />
      )}
    </ScrollView>
  )
}

const styles = StyleSheet.create({ sections: { gap: 30, paddingTop: 10, paddingBottom: 30 } })
