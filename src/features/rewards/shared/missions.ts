import { numberOf } from '@/core/display/decimals'
import type { MissionRecord } from '../api/point'

export enum MissionKind {
  DAILY_POINT = 'daily_point',
  CREATE_ACCOUNT = 'create_account',
  FOLLOW_X = 'follow_x',
  JOIN_TELEGRAM = 'join_telegram',
  CONNECT_API_KEY = 'connect_api_key',
  COPY_TRADING = 'copy_trading',
  MONTHLY_LEAGUE = 'monthly_league',
  EVENT_LEAGUE = 'event_league',
  BALANCE_OVER_ONE_K = 'balance_over_1k',
  PAY_INVOICE = 'pay_invoice',
  REFER_A_FRIEND = 'refer_a_friend',
  COPY_LEADER = 'copy_leader',
  REPOST_X = 'repost_x',
  RETAIN_API_ONE_MONTH = 'retain_api_1_month',
  RETAIN_API_THREE_MONTH = 'retain_api_3_month',
  RETAIN_API_SIX_MONTH = 'retain_api_6_month',
  RETAIN_API_TWELVE_MONTH = 'retain_api_12_month',
  BALANCE_OVER_TEN_K = 'balance_over_10k',
  BALANCE_OVER_HUNDRED_K = 'balance_over_100k',
  BALANCE_OVER_ONE_M = 'balance_over_1m',
  PUBLIC_SALE = 'public_sale',
  BONUS_TWO = 'bonus_2',
  BONUS_ONE = 'bonus_1',
  REFERRAL = 'referral',
  TIMELINE_WRITE = 'timeline_write',
  TIMELINE_LIKE = 'timeline_like',
}

/** The kind of a mission by its id; an id that is new to the app has none. */
export const MISSION_TYPES: Partial<Record<number, MissionKind>> = {
  1: MissionKind.DAILY_POINT,
  2: MissionKind.CREATE_ACCOUNT,
  3: MissionKind.FOLLOW_X,
  4: MissionKind.JOIN_TELEGRAM,
  5: MissionKind.CONNECT_API_KEY,
  6: MissionKind.COPY_TRADING,
  7: MissionKind.MONTHLY_LEAGUE,
  8: MissionKind.EVENT_LEAGUE,
  9: MissionKind.BALANCE_OVER_ONE_K,
  10: MissionKind.PAY_INVOICE,
  11: MissionKind.REFER_A_FRIEND,
  12: MissionKind.COPY_LEADER,
  13: MissionKind.REPOST_X,
  15: MissionKind.RETAIN_API_ONE_MONTH,
  16: MissionKind.RETAIN_API_THREE_MONTH,
  17: MissionKind.RETAIN_API_SIX_MONTH,
  18: MissionKind.RETAIN_API_TWELVE_MONTH,
  19: MissionKind.BALANCE_OVER_TEN_K,
  20: MissionKind.BALANCE_OVER_HUNDRED_K,
  21: MissionKind.BALANCE_OVER_ONE_M,
  22: MissionKind.PUBLIC_SALE,
  23: MissionKind.BONUS_TWO,
  24: MissionKind.BONUS_ONE,
  25: MissionKind.REFERRAL,
  26: MissionKind.TIMELINE_WRITE,
  27: MissionKind.TIMELINE_LIKE,
}

export enum DailyPointStatus {
  CAN_NOT_CLAIMED = 'can_not_claimed',
  CLAIMED = 'claimed',
  CAN_CLAIM = 'can_claim',
}

export const DailyPointTypes: Partial<Record<number, DailyPointStatus>> = {
  0: DailyPointStatus.CAN_NOT_CLAIMED,
  1: DailyPointStatus.CLAIMED,
  2: DailyPointStatus.CAN_CLAIM,
}

type DailyPointEntry = { is_today: boolean; status: number; point?: number }
type LikesEntry = { total: number; count?: number }

function claimableToday(days: DailyPointEntry[] = []) {
  const today = days.find(day => day.is_today)
  const canClaim = today && DailyPointTypes[today.status] === DailyPointStatus.CAN_CLAIM
  return canClaim ? numberOf(today.point) : 0
}

function pointsOf({ id, amount, eligibility }: MissionRecord) {
  if (!eligibility?.can_receive) return 0
  const { mission_data: details } = eligibility
  switch (MISSION_TYPES[id]) {
    case MissionKind.DAILY_POINT:
      return claimableToday(details as DailyPointEntry[] | undefined)
    case MissionKind.TIMELINE_LIKE: {
      const { total, count = 0 } = (details as LikesEntry | undefined) ?? { total: 0 }
      return numberOf(amount) * (total - count)
    }
    default:
      return numberOf(amount)
  }
}

/** How many points are there for the user to collect. */
export const pointsToClaim = (missions: MissionRecord[] = []) =>
  missions.reduce((sum, mission) => sum + pointsOf(mission), 0)
