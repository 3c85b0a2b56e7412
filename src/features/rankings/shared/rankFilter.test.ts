import { setMessageLanguage } from '@/i18n/getMessage'
import { RankSortType as Sort, RankType as Period, type RankFilter } from '../api/rank'
import { getRankFilterLabel } from './rankFilter'

test.each<[RankFilter, string]>([
  [{}, 'Profit - All'],
  [{ sortType: Sort.aProfit, period: Period.Daily }, 'aProfit - 24 Hours'],
  [{ sortType: Sort.public, period: Period.Yearly }, 'Profit - 1 Year'],
  [{ sortType: Sort.balance, period: Period.Daily }, 'Balance'],
  // Another version of the app may have stored a period that this one doesn't know.
  [{ sortType: Sort.profit, period: '60' as Period }, 'Profit - All'],
])('%j reads %s', (filter, label) => {
  setMessageLanguage('en')
  expect(getRankFilterLabel(filter)).toBe(label)
})
