/*
 * Shows a randomly drawn event banner above the user's own row. Each half has its own placeholder
 * and its own wait, so either can appear before the other.
 */
import { StyleSheet, View } from 'react-native'
import { useCacheGetEvents } from '@/features/news/queries/events'
import { LeaderboardUserItemPlaceHolder } from '../shared/rows/LeaderboardUserItemPlaceHolder'
import { hasOwnRank, useOwner } from '../shared/rows/ownRank'
import { OwnRankRow } from '../shared/rows/OwnRankRow'
import { BannerPlaceHolder } from './BannerPlaceHolder'
import { EventBanner } from './EventBanner'
import { useAwaitsOwnRow } from './useAwaitsOwnRow'
import { useRandomBanner } from './useRandomBanner'
import { useRefetchOnTry } from './useRefetchOnTry'

/** A banner, and under it where the user stands. */
export function HomeTopSection({ refetchTry }: { refetchTry: number }) {
  const owner = useOwner()
  const { data: events, failure, refetch } = useCacheGetEvents(true, true)
  // A failure ends the wait too, otherwise the banner's placeholder would stay for good.
  const isLoading = !events && !failure
  const event = useRandomBanner(events, refetchTry)
  useRefetchOnTry(refetchTry, refetch)
  const awaitsOwnRow = useAwaitsOwnRow(owner)

  const banner = event && <EventBanner event={event} />
  // An empty View would still get the home page's gap of 30 around it, so the section leaves
  // altogether. This must stay below the hooks, which have to run on every render.
  if (!isLoading && !banner && !awaitsOwnRow && !hasOwnRank(owner)) return null
  return (
    <View style={styles.section}>
      {isLoading ? <BannerPlaceHolder /> : banner}
      {awaitsOwnRow ? <LeaderboardUserItemPlaceHolder /> : <OwnRankRow itemType="home_top" />}
    </View>
  )
}

const styles = StyleSheet.create({ section: { gap: 20 } })
