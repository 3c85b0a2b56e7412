import { useStoredJson } from '@/core/storage/bindings'
import { getMessage } from '@/i18n/getMessage'
import { RankSortType, RankType, type RankFilter } from '../api/rank'
import { defaultOptions } from './options'

const PERIODS = {
  [RankType.Daily]: 'daily',
  [RankType.Weekly]: 'weekly',
  [RankType.Monthly]: 'monthly',
  [RankType.ThreeMonthly]: 'threeMonthly',
  [RankType.SixMonthly]: 'sixMonthly',
  [RankType.Yearly]: 'yearly',
  [RankType.AllTime]: 'allTime',
} as const

export const getPeriodLabel = (period = RankType.AllTime) =>
  getMessage(`Rank.RankMainLeague.period.${PERIODS[period] ?? PERIODS[RankType.AllTime]}`)

/** The periods that every ranking can be had for. */
export const getPeriodOptions = () =>
  [RankType.Daily, RankType.Monthly, RankType.AllTime].map(id => ({ id, text: getPeriodLabel(id) }))

/** What a ranking is filtered by, in a few words. By balance there is only one period. */
export function getRankFilterLabel({ sortType, period }: RankFilter) {
  if (sortType === RankSortType.balance) return getMessage('Rank.RankMainLeague.sort.balance')
  const sort = sortType === RankSortType.aProfit ? 'aProfit' : 'profit'
  return `${getMessage(`Rank.RankMainLeague.sort.${sort}`)} - ${getPeriodLabel(period)}`
}

/** The filter of a page, kept between launches. */
export function useStoredFilter(key: string) {
  const [filter = defaultOptions, setFilter] = useStoredJson<RankFilter>(key)
  return [filter, setFilter] as const
}
