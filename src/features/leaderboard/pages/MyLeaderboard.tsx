import { useEffect, useEffectEvent, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { StorageKeys } from '@/core/storage/storageKeys'
import { FILTERS_ALLOWANCE } from '../shared/layout'
import {
  getMyRankFromProfile,
  hasOwnRank,
  isOwnRowOutOfSight,
  useRowsOnScreen,
} from '../shared/rows/ownRank'
import { useStoredFilter } from '../shared/filter/rankFilter'
import { useCacheGetFollowingRank } from '../queries/rank'
import { LeaderboardEmptyView } from '../shared/LeaderboardEmptyView'
import type { LeaderboardPageProps } from '../shared/leaderboardPage'
import { FollowsNobody, NeedsLogin } from './MyLeaderboardEmpty'
import { RankFilterBar } from './RankFilterBar'
import { RankList } from '../shared/rows/RankList'
import { renderMyRankItem } from '../shared/rows/renderMyRankItem'

/** The traders whom the user follows, and the user among them. */
export function MyLeaderboard(props: LeaderboardPageProps) {
  const { currentTab, isLogin, userId, myProfile, simpleFollowingUsers, scrollList } = props
  const [filter, setFilter] = useStoredFilter(StorageKeys.LeaderboardMyFilter)
  const { data: rank = [], isLoading, refetch } = useCacheGetFollowingRank(userId, filter)
  const rowsOnScreen = useRowsOnScreen(FILTERS_ALLOWANCE)

  // The bar comes with the first rows, and stays while those of another filter are loaded.
  const [hasLoaded, setHasLoaded] = useState(false)
  if (!isLoading && !hasLoaded) setHasLoaded(true)

  const reload = useEffectEvent(() => {
    if (isLogin) void refetch()
  })
  useEffect(() => reload(), [simpleFollowingUsers])

  const isPinned = hasOwnRank(props) && isOwnRowOutOfSight(rank, userId, rowsOnScreen)

  const renderEmpty = () => {
    if (!isLogin) return <NeedsLogin />
    if (isLoading && currentTab === 'my') return <LeaderboardEmptyView itemType="user" />
    return <FollowsNobody openAll={() => scrollList('all')} />
  }

  return (
    <View style={styles.page}>
      {isLogin && hasLoaded && <RankFilterBar page="mine" filter={filter} setFilter={setFilter} />}
      <RankList
        {...props}
        rank={rank}
        itemType="my"
        rankType={filter.period}
        scoreType={filter.sortType}
        header={
          isPinned
            ? renderMyRankItem(props, getMyRankFromProfile(isLogin, myProfile, filter), filter)
            : null
        }
        empty={renderEmpty()}
        contentContainerStyle={styles.rows}
      />
    </View>
  )
}

const styles = StyleSheet.create({ page: { flex: 1 }, rows: { paddingBottom: 30 } })
