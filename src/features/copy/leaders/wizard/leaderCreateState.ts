import type { LeaderJoinRequest } from '../api/leader'

/** What the steps to a new leader gather. */
export type LeaderCreateState = {
  /** The key that is to lead. */
  selectedKeyID: string
  /** As the catalogue names it. */
  exchange: string
  name?: string
  /** The address of the uploaded picture. */
  thumbnail?: string
  /** The memo. */
  status?: string
  /** What a copier has to own, in US dollars. */
  minBalance: number
  copierCount: number
}

/** What the service is asked for; what the user left out stays out. */
export const joinRequestOf = (state: LeaderCreateState): LeaderJoinRequest => ({
  id: state.selectedKeyID,
  copy_lead_name: state.name ?? '',
  ...(state.minBalance > 0 && { min_copy_balance: state.minBalance }),
  ...(state.copierCount > 0 && { max_copier: state.copierCount }),
  ...(state.status && { leader_status: state.status }),
  ...(state.thumbnail && { thumbnail: state.thumbnail }),
})
