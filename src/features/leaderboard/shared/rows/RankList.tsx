import type { ComponentProps } from 'react'
import type { RankRecord, RankSortType, RankType } from '@/features/rankings/api/rank'
import { PageList } from '@/ui/PageList/PageList'
import { RefreshControl } from '@/ui/platform/RefreshControl'
import { LeaderboardEmptyView } from '../LeaderboardEmptyView'
import type { LeaderboardPageProps } from '../leaderboardPage'
import { LeaderboardUserItem } from './LeaderboardUserItem'

type Props = LeaderboardPageProps &
  Pick<
    ComponentProps<typeof PageList<RankRecord>>,
    'load' | 'header' | 'empty' | 'chosenBy' | 'contentContainerStyle'
  > & {
    itemType: 'my' | 'hot' | 'league' | 'all'
    rankType?: RankType
    scoreType?: RankSortType
  }

/** A page's ranking. */
export const RankList = ({ itemType, rankType, scoreType, currentTab, setRef, ...list }: Props) => (
  <PageList
    {...list}
    ref={setRef}
    placeholder={currentTab === itemType && <LeaderboardEmptyView itemType={itemType} />}
    // A ranking reloads by itself: a pull has nothing to add.
    refreshControl={<RefreshControl refreshing={false} />}
    renderItem={({ item }) => (
      <LeaderboardUserItem
        {...item}
        itemType={itemType}
        rankType={rankType}
        scoreType={scoreType}
      />
    )}
  />
)
