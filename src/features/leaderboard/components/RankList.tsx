import { FlashList } from '@shopify/flash-list'
import type { ReactElement } from 'react'
import type { ViewStyle } from 'react-native'
import { RefreshControl } from '@/ui/platform/RefreshControl'
import type { RankRecord, RankSortType, RankType } from '../api/rank'
import { keysOfRows } from '../lib/keysOfRows'
import type { LeaderboardPageProps } from './leaderboardPage'
import { LeaderboardUserItem } from './LeaderboardUserItem'
import type { RankItemType } from './rankItemType'

type Props = LeaderboardPageProps & {
  rank: RankRecord[]
  itemType: RankItemType
  rankType?: RankType
  scoreType?: RankSortType
  /** Stands above the first row, and scrolls with it. */
  header?: ReactElement | null
  empty?: ReactElement | null
  fetchNextPage?: () => void
  contentContainerStyle?: ViewStyle
}

/** A page's ranking, as long as it may be. */
export function RankList({
  rank,
  itemType,
  rankType,
  scoreType,
  header,
  empty,
  fetchNextPage,
  contentContainerStyle,
  isLogin,
  userId,
  getFollowingUser,
  handleFollow,
  handleUnFollow,
  setRef,
  onScrollYChange,
}: Props) {
  const keys = keysOfRows(rank)
  return (
    <FlashList
      ref={setRef}
      data={rank}
      keyExtractor={(_record, index) => keys[index]!}
      renderItem={({ item }) => (
        <LeaderboardUserItem
          {...item}
          itemType={itemType}
          rankType={rankType}
          scoreType={scoreType}
          isLogin={isLogin}
          userId={userId}
          isFollowing={getFollowingUser(item.id)}
          handleFollow={handleFollow}
          handleUnFollow={handleUnFollow}
        />
      )}
      ListHeaderComponent={header}
      ListEmptyComponent={empty}
      // Places change hands at each reload, and the list shouldn't run after a trader.
      maintainVisibleContentPosition={{ disabled: true }}
      onEndReached={fetchNextPage}
      onEndReachedThreshold={1}
      onScroll={({ nativeEvent }) => onScrollYChange(nativeEvent.contentOffset.y)}
      scrollEventThrottle={16}
      showsVerticalScrollIndicator={false}
      // The ranking reloads by itself: a pull has nothing to add.
      refreshControl={<RefreshControl refreshing={false} />}
      contentContainerStyle={contentContainerStyle}
    />
  )
}
