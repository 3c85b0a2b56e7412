import { QueryCacheKeys } from '@/core/query/QueryCacheKeys'
import { EARNINGS_PER_PAGE, EarningPeriods } from '@/features/copy/shared/api/earnings'
import { useEarnings } from '@/features/copy/shared/queries/earnings'
import { apiFetchLeaderEarning } from '../api/leaderInfo'
import { rowsOfLeader } from './leaderPortfolio'

/** What a leader earned each day or month, the latest first. Guests aren't told. */
export const useCacheGetLeaderDailyEarning = (leaderId = '', period = EarningPeriods.Daily) =>
  useEarnings({
    id: leaderId,
    name: QueryCacheKeys.leader.getLeaderEarning(leaderId, period),
    load: before =>
      rowsOfLeader(leaderId, apiFetchLeaderEarning(leaderId, EARNINGS_PER_PAGE, before, period)),
    // Only an empty page is the last one.
    hasNext: page => page.length > 0,
  })
