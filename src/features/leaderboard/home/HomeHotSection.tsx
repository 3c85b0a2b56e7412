/*
 * Shows the first rows of the ranking under `hotOptions`, with no row for the user's own place.
 * Its `itemType` of 'hot' does more than style the rows: `HomeRankRows` takes it as the mark of
 * the section that keeps its failure when the others drop theirs.
 */
import { View } from 'react-native'
import { useSignedInId } from '@/core/session/currentUser'
import { RankSortType } from '@/features/rankings/api/rank'
import { useCacheGetMainRank } from '@/features/rankings/queries/rank'
import { hotOptions } from '@/features/rankings/shared/options'
import { HomeRankRows } from './HomeRankRows'
import { HomeSectionHeader } from './HomeSectionHeader'
import { useRefetchOnTry } from './useRefetchOnTry'

/** The first of the traders whose portfolios are open to all. */
export function HomeHotSection({ refetchTry }: { refetchTry: number }) {
  const load = useCacheGetMainRank(hotOptions, useSignedInId())
  useRefetchOnTry(refetchTry, load.refetch)
  return (
    <View>
      <HomeSectionHeader page="hot" />
      <HomeRankRows load={load} itemType="hot" scoreType={RankSortType.aProfit} />
    </View>
  )
}
