import { apiGet, apiGetList } from '@/core/http/api'

export type ReferralDetailsRecord = {
  my_code?: string
  /** US dollars that the user has received of the fees of friends. */
  earning?: number
  /** How many of the friends bring a share of their fees. */
  lucrative?: number
  /** How many have signed up with the code. */
  count?: number
}

/** What a friend's fee has brought, in US dollars, whatever coin it was paid in. */
export type ReferralPaymentRecord = {
  /** The service gives none. */
  id?: undefined
  username?: string
  amount?: number
  coin?: string
  timestamp?: number
}

export const apiGetMyReferral = () => apiGet<ReferralDetailsRecord>('/user/referral/details')
export const apiGetReferral = (before = 0) =>
  apiGetList<ReferralPaymentRecord>(`/user/referral/payments?before=${before}`)

// Nothing reads its answer yet, so that has no type.
export const apiGetUserEventInfo = () => apiGet('/event/referral')
