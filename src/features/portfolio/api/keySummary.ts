import { apiGetList } from '@/core/http/api'
import { pathValue } from '@/core/http/pathValue'

export enum KeySummaryPeriod {
  Daily = '1',
  Weekly = '7',
  Monthly = '30',
  Yearly = '365',
  AllTime = '1000',
}

export type KeyPeriodSummary = {
  start_at: number | string
  end_at: number | string
  key_name: string
  exchange: string
  initial_balance?: number
  deposit?: number
  withdraw?: number
  profit_rate?: number
  earn?: number
  balance?: number
}

export const apiFetchKeySummary = (userId: string, period: KeySummaryPeriod) =>
  apiGetList<KeyPeriodSummary>(`/key_summary/${pathValue(userId)}?d=${period}`)
