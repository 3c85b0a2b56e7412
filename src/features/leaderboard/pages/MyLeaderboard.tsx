import { useEffect, useEffectEvent, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { StorageKeys } from '@/core/storage/storageKeys'
import { useFollowingUser } from '@/features/profile/queries/followingUser'
import { FILTERS_ALLOWANCE } from '../shared/layout'
import {
  getMyRankFromProfile,
  hasOwnRank,
  isOwnRowOutOfSight,
  useOwner,
  useRowsOnScreen,
} from '../shared/rows/ownRank'
import { useStoredFilter } from '../shared/filter/rankFilter'
import { useCacheGetFollowingRank } from '../queries/rank'
import { LeaderboardEmptyView } from '../shared/LeaderboardEmptyView'
import { useScrollList, type LeaderboardPageProps } from '../shared/leaderboardPage'
import { FollowsNobody, NeedsLogin } from './MyLeaderboardEmpty'
import { RankFilterBar } from './RankFilterBar'
import { RankList } from '../shared/rows/RankList'
import { renderMyRankItem } from '../shared/rows/renderMyRankItem'

/** The traders whom the user follows, and the user among them. */
export function MyLeaderboard(page: LeaderboardPageProps) {
  const owner = useOwner()
  const { userId } = owner
  const { simpleFollowingUsers } = useFollowingUser()
  const scrollList = useScrollList()
  const [filter, setFilter] = useStoredFilter(StorageKeys.LeaderboardMyFilter)
  const { data: rank = [], isLoading, failure, refetch } = useCacheGetFollowingRank(userId, filter)
  const rowsOnScreen = useRowsOnScreen(FILTERS_ALLOWANCE)

  // The bar comes with the first rows, and stays while those of another filter are loaded.
  const [hasLoaded, setHasLoaded] = useState(false)
  if (!isLoading && !hasLoaded) setHasLoaded(true)

  const reload = useEffectEvent(() => {
    if (userId) void refetch()
  })
  useEffect(() => reload(), [simpleFollowingUsers])

  const isPinned = hasOwnRank(owner) && isOwnRowOutOfSight(rank, userId, rowsOnScreen)

  const renderEmpty = () => {
    if (!userId) return <NeedsLogin />
    if (isLoading) {
      if (page.currentTab !== 'my') return null
      return <LeaderboardEmptyView itemType="user" failure={failure} refetch={refetch} />
    }
    return <FollowsNobody openAll={() => scrollList('all')} />
  }

  return (
    <View style={styles.page}>
      {userId !== '' && hasLoaded && (
        <RankFilterBar page="mine" filter={filter} setFilter={setFilter} />
      )}
      <RankList
        {...page}
        rank={rank}
        itemType="my"
        rankType={filter.period}
        scoreType={filter.sortType}
        header={isPinned ? renderMyRankItem(getMyRankFromProfile(owner, filter), filter) : null}
        empty={renderEmpty()}
        contentContainerStyle={styles.rows}
      />
    </View>
  )
}

const styles = StyleSheet.create({ page: { flex: 1 }, rows: { paddingBottom: 30 } })
