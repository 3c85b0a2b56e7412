import { StyleSheet, View } from 'react-native'
import { useCacheGetEvents } from '@/features/news/queries/events'
import { hasOwnRank } from '../shared/rows/ownRank'
import { useAwaitsOwnRow } from './useAwaitsOwnRow'
import { useRandomBanner } from './useRandomBanner'
import { useRefetchOnTry } from './useRefetchOnTry'
import { BannerPlaceHolder } from './BannerPlaceHolder'
import { EventBanner } from './EventBanner'
import type { HomeSectionProps } from './homeSection'
import { LeaderboardUserItemPlaceHolder } from '../shared/rows/LeaderboardUserItemPlaceHolder'
import { OwnRankRow, type OwnRankProps } from '../shared/rows/OwnRankRow'

/** A banner, and under it where the user stands. */
export function HomeTopSection(props: HomeSectionProps<OwnRankProps | 'userId'>) {
  const { refetchTry, userId } = props
  const { data: events, isLoading, refetch } = useCacheGetEvents(true, true)
  const event = useRandomBanner(events, refetchTry)
  useRefetchOnTry(refetchTry, refetch)
  const awaitsOwnRow = useAwaitsOwnRow(userId, props)

  const banner = event?.thumbnail ? <EventBanner event={event} /> : null
  if (!isLoading && !banner && !awaitsOwnRow && !hasOwnRank(props)) return null
  return (
    <View style={styles.section}>
      {isLoading ? <BannerPlaceHolder /> : banner}
      {awaitsOwnRow ? (
        <LeaderboardUserItemPlaceHolder />
      ) : (
        <OwnRankRow {...props} itemType="home_top" />
      )}
    </View>
  )
}

const styles = StyleSheet.create({ section: { gap: 20 } })
