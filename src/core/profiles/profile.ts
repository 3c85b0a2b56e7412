import type { Figure } from '@/core/display/decimals'
import { apiGet, withLists } from '@/core/http/api'
import { pathValue } from '@/core/http/pathValue'

export enum ProfileType {
  Normal = 0,
  Official = 1,
  Media = 2,
}

/** Who may see a portfolio. */
export enum UserPrivacy {
  OpenToSubscriber = 0,
  OpenToAll = 1,
  Private = 2,
  CompletelyPrivate = 3,
}

export enum Accuracy {
  low = 0,
  mid = 1,
  high = 2,
}

/** A holding, or a position of a derivatives wallet: a short one has a negative amount. */
export type ProfileAsset = {
  symbol: string
  name: string
  logo: string
  wallet: string
  amount: number
  current_value: number
  initial_value: number
  pnl: number
  unrealised_pnl: number
  profit: number
  current_price: number
  avg_buy_price: number
  avg_entry_price: number
  price_in_base: number
  leverage: number
  cross_margin: boolean
  is_position: boolean
  is_margin: boolean
  /** The currency that the account counts in. */
  is_base: boolean
  /** The user changed the buy price. */
  is_edit: boolean
  key_id: string
  key_name: string
  exchange: string
  /** Tells apart what else looks the same within a key. */
  extra?: string
}

export type ProfileKeySummary = {
  key_id: string
  key_name: string
  exchange: string
  total_value: number
  pnl: number
  /** In percent. */
  profit_rate: number
  /** Since when it has been connected, in seconds. */
  start_at: number
  is_first_time: boolean
  /** Left out where the viewer may not see them. */
  assets?: ProfileAsset[]
}

export type ProfileProfitSummary = {
  /** Null, like 0, is no rank. */
  rank: number | null
  profit: number
  adjusted_profit: number
  earning: number
}

export type TokenDistributionEntry = {
  symbol: string
  logo: string
  percentage: Figure
  color_code?: string
}

type ProfileNote = 'low' | 'normal' | 'high' | 'very_high' | 'dangerous' | 'very_dangerous'

/** The service leaves out what it has too little data for. */
export type ProfileAnalytics = Partial<{
  average_hold_seconds_per_month: number
  average_trade_count_per_month: number
  win_trade: number
  lose_trade: number
  volatility_per_month: number
  volatility_note: ProfileNote
  max_draw_down_per_month: number
  max_draw_down_note: ProfileNote
  sharpe_ratio: Partial<{ sharpe_ratio: number; accuracy: Accuracy }>
}>

/** The public face of a trader. The server leaves out what doesn't apply, whole lists included. */
export type UserProfile = Partial<{
  id: string
  name: string
  thumbnail: string
  flags: string[]
  status: string
  type: ProfileType
  privacy_level: UserPrivacy
  is_following: boolean
  is_receive_notification: boolean
  followers: number
  following: number
  active_exchanges: string[]
  copy_allowed: boolean
  copy_available_keys: number
  is_masked: boolean
  is_hidden: boolean
  /** In US dollars, like every value here. */
  total_value: number
  key_summary: ProfileKeySummary[]
  /** By the number of days of a period: "1", "30" ... and "1000" for all time. */
  profit_summary: Partial<Record<string, ProfileProfitSummary>>
  token_distribution: TokenDistributionEntry[]
  analytics: ProfileAnalytics
  /** A rank of 0 is no rank. */
  daily_rank: number
  daily_score: number
  daily_earn: number
  monthly_rank: number
  monthly_score: number
  monthly_earn: number
  all_time_rank: number
  all_time_score: number
  all_time_earn: number
  all_time_rank_ratio: number
  balance_rank: number
}>

export const apiFetchUserProfile = (userId: string) =>
  withLists(
    apiGet<UserProfile>(`/user/profile/${pathValue(userId)}`),
    'flags',
    'active_exchanges',
    'key_summary',
    'key_summary.assets',
    'token_distribution',
  )
