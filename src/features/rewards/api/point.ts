import type { Figure } from '@/core/display/decimals'
import { apiGet, withLists } from '@/core/http/api'

/** A mission of the points programme, with the user's state in it. */
export type MissionRecord = {
  id: number
  amount: Figure
  eligibility?: { can_receive: boolean; mission_data?: unknown }
}

export type PointRecord = { current_point?: number; missions?: MissionRecord[] }

export const apiGetPoint = () => withLists(apiGet<PointRecord>('/point'), 'missions')
