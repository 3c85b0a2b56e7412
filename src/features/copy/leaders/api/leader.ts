import type { Figure } from '@/core/display/decimals'
import { apiGet, apiGetList, apiGetRecord, apiPost, withLists } from '@/core/http/api'
import { pathValue } from '@/core/http/pathValue'
import type { LeaderAsset, LeaderPosition } from '@/features/copy/shared/api/positions'

/** How the service rates the risk of a leader. */
export enum Level {
  low = 0,
  mid = 1,
  high = 2,
}

/** Whether a key may lead, or what speaks against it. */
export enum LeadState {
  canLead = 1,
  alreadyALeader = 2,
  isABot = 3,
  exchangeNotSupported = 4,
  timeNotYet = 5,
  balanceNotEnough = 6,
  blockedForSomeTime = 7,
  unifiedAccount = 8,
}

/** Of a leader who has stopped. */
export const LEADER_IS_GONE = 6008

/** In seconds, or as a date text. */
type Time = string | number

/** One of the user's keys that lead. Its id is the leader's identity everywhere. */
export type LeaderKey = {
  id: string
  copy_lead_name: string
  thumbnail: string
  exchange: string
  copier?: number
  max_copier?: number
  aum: number
  total_paid?: number
  pending_pay: number
}

/** The user's own copy leading; values are in US dollars. */
export type LeaderMe = {
  keys?: LeaderKey[]
  total_paid?: number
  pending_pay?: number
  accumulated_earning?: number
  /** Until then the user may not begin to lead again. */
  blocked_until?: string
}

/** A leader as everybody sees them. Values are in US dollars, rates in percent. */
export type LeaderPortfolio = {
  id: string
  name: string
  thumbnail?: string
  /** The leader's memo to those who copy. */
  status?: string
  start_at?: Time
  /** The first one is the leader's. */
  exchanges?: string[]
  min_balance?: number
  copiers?: number
  max_copiers?: number
  aum?: number
  total_earning?: number
  expected_pay?: number
  risk_level?: Level
  /** The greatest draw-down. */
  mdd?: number
  /** Trades a day. */
  tf?: number
  win?: Figure
  loss?: Figure
  /** By the number of days; 1000 stands for all time. */
  asset_summary?: Partial<Record<'1' | '30' | '1000', { profit?: number; earning?: number }>>
  latest_balance?: {
    total_amount_in_base?: number
    assets?: LeaderAsset[]
    current_position?: LeaderPosition[]
  }
  /** The user who leads. */
  leader?: { id?: string }
  /** What the owner calls the key; only the owner gets it. */
  key_name?: string
}

/** A key of the user, and whether it may lead. */
export type LeaderJoinKey = {
  id: string
  /** The public part of the key. */
  access_key: string
  name?: string
  exchange: string
  lead_state?: LeadState[]
  blocked_until?: Time
  current_balance: number
}

/** A leader among all of one user, for whoever thinks of copying one. */
export type CopiableLeaderKey = {
  id: string
  copy_lead_name: string
  thumbnail?: string
  exchange: string
  all_time_profit?: number
  copier?: number
  max_copier?: number
}

/** Somebody who copies one of the user's leaders. Values are in US dollars. */
export type CopierOfLeader = {
  key_id: string
  username: string
  thumbnail?: string
  pnl?: number
  profit_rate?: number
  balance?: number
  start_at?: Time
  paid_leader?: number
  next_payment?: string
  /** Whether a payment is on its way. */
  pending_pay?: boolean | number
  expected_pay?: number
  /** An earlier loss that has to be made good first. */
  owed_earning?: number
}

/** The rules of leading. */
export type LeaderSpecs = {
  minimum_days_to_lead: number
  minimum_balance: number
  commission_percent: number
  days_locked_before_lead_again: number
  exchanges?: string[]
  copier_commission_percent: number
}

// What is read as `name`, `status` and `min_balance` is sent under other names: the key has a name too.
type LeaderFace = {
  copy_lead_name: string
  leader_status?: string
  min_copy_balance?: number
  max_copier?: number
  thumbnail?: string
}
export type LeaderJoinRequest = LeaderFace & { id: string }
export type LeaderEditRequest = Partial<LeaderFace> & { id: string }

export const apiFetchLeaderMe = () => withLists(apiGetRecord<LeaderMe>('/copyleader/me'), 'keys')

export const apiFetchLeaderCopiableKeys = (userId: string) =>
  apiGetList<CopiableLeaderKey>(`/copyleader/keys/${pathValue(userId)}`)

export const apiFetchLeaderKeysToLead = () =>
  withLists(apiGetList<LeaderJoinKey>('/copyleader/join'), 'lead_state')

export const apiCheckNickname = (name: string) =>
  apiGet<{ exists: boolean }>(`/copyleader/namecheck?${new URLSearchParams({ name })}`)

export const apiCreateLeader = (request: LeaderJoinRequest) => apiPost('/copyleader/join', request)

export const apiEditLeader = (request: LeaderEditRequest) =>
  apiPost<{ success: boolean }>('/key/edit', request)

export const apiStopLeader = (id: string) =>
  apiPost<{ success: boolean }>('/copyleader/stop', { id })

export const apiFetchLeaderSpecs = () =>
  withLists(apiGet<LeaderSpecs>('/copyleader/specs'), 'exchanges')

export const apiFetchLeaderPortfolio = (id: string) =>
  withLists(
    apiGet<LeaderPortfolio>(`/copyleader/portfolio/${pathValue(id)}`),
    'exchanges',
    'latest_balance.assets',
    'latest_balance.current_position',
  )

export const apiFetchCopiers = (id: string, limit: number) =>
  apiGetList<CopierOfLeader>(`/copyleader/copiers/${pathValue(id)}?limit=${limit}`)
