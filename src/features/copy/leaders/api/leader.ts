import { apiGet } from '@/core/http/api'

/** One of the user's keys that lead. Its id is the leader's identity everywhere. */
export type LeaderKey = {
  id: string
  copy_lead_name: string
  thumbnail: string
  exchange: string
  copier?: number
  max_copier?: number
  aum: number
  total_paid: number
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

export const apiFetchLeaderMe = () => apiGet<LeaderMe>('/copyleader/me')
