import type { ReactElement } from 'react'
import type { ViewStyle } from 'react-native'
import type { RankRecord, RankSortType, RankType } from '../../api/rank'
import type { LeaderboardPageProps } from '../leaderboardPage'
import { LeaderboardUserItem } from './LeaderboardUserItem'
import { PageList } from '@/ui/PageList/PageList'
import type { RankItemType } from './rankItemType'

type Props = LeaderboardPageProps & {
  rank: RankRecord[]
  itemType: RankItemType
  rankType?: RankType
  scoreType?: RankSortType
  header?: ReactElement | null
  empty?: ReactElement | null
  fetchNextPage?: () => void
  isLoadingMore?: boolean
  nextPageFailure?: Error
  contentContainerStyle?: ViewStyle
}

/** A page's ranking. */
export function RankList({
  rank,
  itemType,
  rankType,
  scoreType,
  header,
  empty,
  fetchNextPage,
  isLoadingMore,
  nextPageFailure,
  contentContainerStyle,
  setRef,
  onScrollYChange,
}: Props) {
  return (
    <PageList
      ref={setRef}
      rows={rank}
      renderItem={({ item }) => (
        <LeaderboardUserItem
          {...item}
          itemType={itemType}
          rankType={rankType}
          scoreType={scoreType}
        />
      )}
      header={header}
      empty={empty}
      fetchNextPage={fetchNextPage}
      isLoadingMore={isLoadingMore}
      nextPageFailure={nextPageFailure}
      onScrollYChange={onScrollYChange}
      contentContainerStyle={contentContainerStyle}
    />
  )
}
