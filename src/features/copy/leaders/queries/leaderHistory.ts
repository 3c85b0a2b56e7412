import { QueryCacheKeys } from '@/core/query/QueryCacheKeys'
import { useSignedInId } from '@/core/session/currentUser'
import { useOrderPages } from '@/features/portfolio/queries/orderPages'
import { apiFetchLeaderHistory, type HistoryType } from '../api/leaderInfo'
import { rowsOfLeader } from './leaderPortfolio'

/** The orders and transfers of a leader, the latest first. Guests aren't told. */
export const useCacheGetLeaderHistory = (leaderId = '', limit: number, type?: HistoryType) =>
  useOrderPages({
    // Without a `type` it is the short list of the leader's page, which has pages of another length.
    queryKey: [...QueryCacheKeys.leader.getLeaderHistory(leaderId, type), useSignedInId()],
    load: offset => rowsOfLeader(leaderId, apiFetchLeaderHistory(leaderId, limit, offset)),
    enabled: leaderId !== '',
  })

const LATEST = 4

/** The few rows that a leader's page shows. */
export const useLatestHistory = (leaderId?: string) => useCacheGetLeaderHistory(leaderId, LATEST)
