import { RankSortType, RankType, type RankFilter } from '../api/rank'

export const defaultOptions: Required<Pick<RankFilter, 'sortType' | 'period'>> = {
  sortType: RankSortType.profit,
  period: RankType.AllTime,
}

/** What makes a ranking hot: it's the service's own choice of open portfolios. */
export const hotOptions = { sortType: RankSortType.public, period: RankType.AllTime }
