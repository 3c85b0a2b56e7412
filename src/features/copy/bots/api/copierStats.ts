import { apiGet } from '@/core/http/api'

/** How copying goes for everybody who does it. */
export type CopierStats = {
  /** How many copiers earn with a bot now, and how many ever have. */
  bots: { earning_and_running: number; earning: number }
  /** The most that one user has made, in percent. */
  max_profit: number
  /** All that users have put into copying, in US dollars. */
  aum: number
}

export const apiGetCopierStats = () => apiGet<CopierStats>('/copier/stats')
