import {
  GLOBAL_NICKNAME_EXP,
  MAX_BALANCE_COPIER,
  MAX_NICKNAME_LENGTH,
  MIN_BALANCE_COPIER,
  MIN_NICKNAME_LENGTH,
} from '@/core/config/constants'
import { clamp } from '@/ui/shared/clamp'

export const isLeaderName = (name: string) =>
  name.length >= MIN_NICKNAME_LENGTH &&
  name.length <= MAX_NICKNAME_LENGTH &&
  GLOBAL_NICKNAME_EXP.test(name)

/** Nobody may ask more of a copier than lies on the own key, but for the least that there is. */
export const isMinimumTooHigh = (minimum: number, balance = 0) =>
  minimum !== MIN_BALANCE_COPIER && balance < minimum

export const minimumWithin = (minimum: number) =>
  clamp(Math.trunc(minimum), MIN_BALANCE_COPIER, MAX_BALANCE_COPIER)
