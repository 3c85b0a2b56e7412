import { LoadFailed } from '@/ui/ApiErrorView/LoadFailed'
import type { RankRecord, RankSortType } from '../api/rank'
import { useFirstFailure } from '../queries/rank'
import { LeaderboardUserItem } from '../shared/rows/LeaderboardUserItem'
import { LeaderboardUserItemPlaceHolder } from '../shared/rows/LeaderboardUserItemPlaceHolder'
import type { RankItemType } from '../shared/rows/rankItemType'

/** So many traders of each ranking stand on the home page. */
export const HOME_ROWS = 5

type Props = {
  rank: RankRecord[]
  isLoading: boolean
  failure?: Error
  refetch: () => unknown
  itemType: RankItemType
  scoreType?: RankSortType
}

/** The first traders of a ranking. When nothing can be loaded, the first section says so for all. */
export function HomeRankRows({ rank, isLoading, failure, refetch, itemType, scoreType }: Props) {
  const isTold = useFirstFailure() !== undefined && itemType !== 'hot'

  if (failure && !isTold) return <LoadFailed failure={failure} onTryAgain={refetch} />
  if (isLoading) {
    return Array.from({ length: HOME_ROWS }, (_, row) => (
      <LeaderboardUserItemPlaceHolder key={row} itemType={itemType} />
    ))
  }
  return rank
    .slice(0, HOME_ROWS)
    .map(record => (
      <LeaderboardUserItem key={record.id} {...record} itemType={itemType} scoreType={scoreType} />
    ))
}
