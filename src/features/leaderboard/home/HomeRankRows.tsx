import type { RankRecord, RankSortType } from '../api/rank'
import { LeaderboardUserItem } from '../shared/rows/LeaderboardUserItem'
import { LeaderboardUserItemPlaceHolder } from '../shared/rows/LeaderboardUserItemPlaceHolder'
import type { RankItemType } from '../shared/rows/rankItemType'

/** So many traders of each ranking stand on the home page. */
export const HOME_ROWS = 5

type Props = {
  rank: RankRecord[]
  isLoading: boolean
  itemType: RankItemType
  scoreType?: RankSortType
}

/** The first traders of a ranking. */
export function HomeRankRows({ rank, isLoading, itemType, scoreType }: Props) {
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
