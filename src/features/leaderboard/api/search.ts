import { apiGet, apiGetList } from '@/core/http/api'
import { pathValue } from '@/core/http/pathValue'

/** A user or a copy leader, as a search finds them. */
export type SearchUserRecord = {
  /** A copy leader's is the leader's own id, not that of the user who leads. */
  id: string | number
  name: string
  thumbnail?: string
  is_leader?: boolean
  /** Where a copy leader trades. */
  exchange?: string
}

export const apiGetSearchUserAndLeader = (text: string) =>
  apiGetList<SearchUserRecord>(`/search/${pathValue(text)}`)

// Nothing reads its answer yet, so that has no type.
export const apiGetSearchUser = (text: string) => apiGet(`/suser?n=${encodeURIComponent(text)}`)
