/*
 * Puts a header above the first rows of the ranking under `defaultOptions`, with the user's own
 * row between them when `isOutOfSight` finds their rank beyond those rows. The own rank comes from
 * the profile, not from the ranking, so the two can arrive at different times.
 */
import { View } from 'react-native'
import { useSignedInId } from '@/core/session/currentUser'
import { useMyProfile } from '@/core/session/useMyProfile'
import { useCacheGetMainRank } from '@/features/rankings/queries/rank'
import { defaultOptions } from '@/features/rankings/shared/options'
import { isOutOfSight } from '../shared/rows/ownRank'
import { OwnRankRow } from '../shared/rows/OwnRankRow'
import { HOME_ROWS, HomeRankRows } from './HomeRankRows'
import { HomeSectionHeader } from './HomeSectionHeader'
import { useRefetchOnTry } from './useRefetchOnTry'

/** The first traders of all, and the user's own place when it is further down. */
export function HomeAllSection({ refetchTry }: { refetchTry: number }) {
  // Until the profile is there, or when it has no rank, the check below gets 0.
  const { myProfile } = useMyProfile()
  const load = useCacheGetMainRank(defaultOptions, useSignedInId())
  useRefetchOnTry(refetchTry, load.refetch)
  return (
    <View>
      <HomeSectionHeader page="all" />
      {isOutOfSight(myProfile?.all_time_rank ?? 0, HOME_ROWS) && <OwnRankRow itemType="all" />}
      <HomeRankRows load={load} itemType="all" />
    </View>
  )
}
