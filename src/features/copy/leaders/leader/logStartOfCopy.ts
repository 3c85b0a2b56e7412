import { sendEvent } from '@/core/telemetry/events'
import type { LeaderPortfolio } from '../api/leader'
import { winRateOf } from '../shared/winRate'

/** Logs that a user wants to copy a leader, with what the leader had to show. */
export function logStartOfCopy(event: string, leader: LeaderPortfolio) {
  const { id, name, mdd, copiers, asset_summary } = leader
  sendEvent(event, {
    id,
    name,
    profit_rate_all_time: asset_summary?.['1000']?.profit,
    profit_rate_monthly: asset_summary?.['30']?.profit,
    profit_rate_daily: asset_summary?.['1']?.profit,
    mdd,
    winning: `${winRateOf(leader)}%`,
    copier: copiers,
  })
}
