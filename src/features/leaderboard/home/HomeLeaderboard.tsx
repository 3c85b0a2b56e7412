/*
 * Stacks the sections of the home page in one scroll view and refreshes them together. A pull
 * raises `refetchTry`, which is handed to every section, and each loads its own data again when
 * the number changes. The user's record and profile belong to no single section, so they are
 * reloaded here.
 */
import { useState } from 'react'
import { ScrollView, StyleSheet } from 'react-native'
import { QueryCacheKeys } from '@/core/query/QueryCacheKeys'
import { signedInId } from '@/core/session/currentUser'
import { reloadMe } from '@/core/session/useMe'
import { reloadMyProfile } from '@/core/session/useMyProfile'
import { RefreshControl } from '@/ui/platform/RefreshControl'
import { useEffectAfterMount } from '@/ui/shared/useEffectAfterMount'
import { useInTurn } from '@/ui/shared/useInTurn'
import type { LeaderboardPageProps } from '../shared/leaderboardPage'
import { HomeAllSection } from './HomeAllSection'
import { HomeCopySection } from './HomeCopySection'
import { HomeHotSection } from './HomeHotSection'
import { HomeLeagueSection } from './HomeLeagueSection'
import { HomeTopSection } from './HomeTopSection'

/** What the user sees on opening the app: the best of every other page. */
export function HomeLeaderboard({ setRef, onScrollYChange }: LeaderboardPageProps) {
  // A counter rather than a flag: going from 0 to 1 to 2 gives the effects a new value at each
  // pull, with nothing to reset afterwards.
  const [refetchTry, setRefetchTry] = useState(0)
  // The top two sections are there whatever this number is. The copy section needs 3, the league
  // section 4 and the last one 5, so as it rises they appear from the top down, and a section asks
  // for its data only once it appears.
  const sections = useInTurn(5, 2, 50, QueryCacheKeys.rank.keyId)
  // The start of the app has just asked for both.
  useEffectAfterMount(() => {
    // A guest has no record or profile to reload, so for them a pull refreshes only the sections.
    if (!signedInId()) return
    void reloadMe()
    void reloadMyProfile()
  }, [refetchTry])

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
      <HomeTopSection refetchTry={refetchTry} />
      <HomeHotSection refetchTry={refetchTry} />
      {sections > 2 && <HomeCopySection refetchTry={refetchTry} />}
      {sections > 3 && <HomeLeagueSection refetchTry={refetchTry} />}
      {sections > 4 && <HomeAllSection refetchTry={refetchTry} />}
    </ScrollView>
  )
}

const styles = StyleSheet.create({ sections: { gap: 30, paddingTop: 10, paddingBottom: 30 } })
