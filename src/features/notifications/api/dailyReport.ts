import { apiGet } from '@/core/http/api'

/** What a day did to the user's portfolio. Money is in US dollars. */
export type DailyReportRecord = {
  /** In seconds. */
  created_at: number
  balance: number
  earning: number
  /** The earning in percent. */
  score: number
  deposits?: number
  withdraws?: number
  emoji?: string
  message?: string
  user_id?: string
}

/** The latest one without an id; an empty record stands for none. */
export const apiGetDailyReport = (id = '') =>
  apiGet<Partial<DailyReportRecord>>(`/report/portfolio?id=${encodeURIComponent(id)}`)
