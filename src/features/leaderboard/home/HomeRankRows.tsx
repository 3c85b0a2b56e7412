/*
 * Draws the first rows of a ranking, and hands `Loaded` equally many placeholders for the time
 * before. The load goes through `useUntold` first, so that when a ranking has failed, only the
 * 'hot' rows keep their failure and the page doesn't repeat it in each section.
 */
import type { Load } from '@/core/query/useLoad'
import type { RankRecord, RankSortType } from '@/features/rankings/api/rank'
import { Loaded } from '@/ui/Loaded/Loaded'
import { LeaderboardUserItem } from '../shared/rows/LeaderboardUserItem'
import { LeaderboardUserItemPlaceHolder } from '../shared/rows/LeaderboardUserItemPlaceHolder'
import type { RankItemType } from '../shared/rows/rankItemType'
import { useUntold } from './useUntold'

/** So many traders of each ranking stand on the home page. */
export const HOME_ROWS = 5

type Props = {
  /**
   * May hold more than is shown: a ranking of 100 is cut to five rows, while one of 3 gives three,
   * with nothing to fill the rest.
   */
  load: Load<RankRecord[]>
  itemType: RankItemType
  scoreType?: RankSortType
}

/** The first traders of a ranking. */
export const HomeRankRows = ({ load, itemType, scoreType }: Props) => (
  <Loaded
    load={useUntold(load, itemType === 'hot')}
    placeholder={Array.from({ length: HOME_ROWS }, (_, row) => (
      <LeaderboardUserItemPlaceHolder key={row} itemType={itemType} />
    ))}
  >
    {rank =>
      rank
        .slice(0, HOME_ROWS)
        .map(record => (
          <LeaderboardUserItem
            key={record.id}
            {...record}
            itemType={itemType}
            scoreType={scoreType}
          />
        ))
    }
  </Loaded>
)
