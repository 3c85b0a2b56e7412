import { ONE_DAY_SECONDS } from '@/core/config/constants'

/** Whether so many days have passed since a time in Unix seconds. */
export const getIsOverTimeDays = (time: number, days: number) =>
  Math.round(Date.now() / 1000) - time >= days * ONE_DAY_SECONDS
