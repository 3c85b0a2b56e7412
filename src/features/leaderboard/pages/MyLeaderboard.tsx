import { useEffect, useEffectEvent, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { StorageKeys } from '@/core/storage/storageKeys'
import { useFollowingUser } from '@/features/people/queries/followingUser'
import { useCacheGetFollowingRank } from '@/features/rankings/queries/rank'
import { FILTERS_ALLOWANCE } from '@/features/rankings/shared/layout'
import { useStoredFilter } from '@/features/rankings/shared/rankFilter'
import { useScrollList, type LeaderboardPageProps } from '../shared/leaderboardPage'
import {
  getMyRankFromProfile,
  hasOwnRank,
  isOwnRowOutOfSight,
  useOwner,
  useRowsOnScreen,
} from '../shared/rows/ownRank'
import { RankList } from '../shared/rows/RankList'
import { FollowsNobody, NeedsLogin } from './MyLeaderboardEmpty'
import { RankFilterBar } from './RankFilterBar'
import { renderMyRankItem } from './renderMyRankItem'

/** The traders whom the user follows, and the user among them. */
export function MyLeaderboard(page: LeaderboardPageProps) {
  const owner = useOwner()
  const { userId } = owner
  const { simpleFollowingUsers } = useFollowingUser()
  const scrollList = useScrollList()
  const [filter, setFilter] = useStoredFilter(StorageKeys.LeaderboardMyFilter)
  const ranking = useCacheGetFollowingRank(userId, filter)
  const rowsOnScreen = useRowsOnScreen(FILTERS_ALLOWANCE)

  // The bar comes with the first answer, and stays while the rows of another filter are loaded.
  const [hasAnswer, setHasAnswer] = useState(false)
  if ((ranking.data || ranking.failure) && !hasAnswer) setHasAnswer(true)

  const reload = useEffectEvent(() => {
    if (userId) void ranking.refetch()
  })
  useEffect(() => reload(), [simpleFollowingUsers])

  const isPinned = hasOwnRank(owner) && isOwnRowOutOfSight(ranking.data ?? [], userId, rowsOnScreen)

  return (
    <View style={styles.page}>
      {userId !== '' && hasAnswer && (
        <RankFilterBar page="mine" filter={filter} setFilter={setFilter} />
      )}
      <RankList
        {...page}
        load={userId ? ranking : { ...ranking, data: [] }}
        chosenBy={[filter.sortType, filter.period].join()}
        itemType="my"
        rankType={filter.period}
        scoreType={filter.sortType}
        header={isPinned ? renderMyRankItem(getMyRankFromProfile(owner, filter), filter) : null}
        empty={userId ? <FollowsNobody openAll={() => scrollList('all')} /> : <NeedsLogin />}
        contentContainerStyle={styles.rows}
      />
    </View>
  )
}

const styles = StyleSheet.create({ page: { flex: 1 }, rows: { paddingBottom: 30 } })
