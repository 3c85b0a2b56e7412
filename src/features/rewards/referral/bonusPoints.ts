import { decimalOf } from '@/core/display/decimals'
import type { PointRecord } from '../api/point'
import { MISSION_TYPES, MissionKind } from '../shared/missions'

/** For how many invited friends the user got points, and how many in all. */
export function bonusPoints({ missions = [] }: PointRecord) {
  const mission = missions.find(({ id }) => MISSION_TYPES[id] === MissionKind.REFER_A_FRIEND)
  const { claimed_users = 0 } = Object(mission?.eligibility?.mission_data) as {
    claimed_users?: number
  }
  return {
    friends: claimed_users,
    points: decimalOf(mission?.amount).times(claimed_users).toFixed(),
  }
}
