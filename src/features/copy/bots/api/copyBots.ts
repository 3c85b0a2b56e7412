import type { ApiKeyRecord } from '@/core/exchanges/apiKeys'
import { apiGet, apiPost } from '@/core/http/api'

export enum BotStatus {
  running = 'running',
  paused = 'paused',
}

export enum BotPausedReason {
  userSelf = 'user-self',
  stopLoss = 'stop-loss',
  takeProfit = 'take-profit',
  unpaidInvoice = 'unpaid-invoice',
  leaderLeft = 'leader-left',
  userBalance = 'user-balance',
  userKey = 'user-key',
  noProIp = 'no-pro-ip',
  periodEnded = 'period-ended',
}

/** One copy bot of the user. Values are in US dollars, rates in percent. */
export type CopyBot = {
  id: string
  /** What invoices call the bot. */
  bot_id: string
  /** The user's key that the bot trades on. */
  key_id: string
  name: string
  thumbnail: string
  exchange: string
  status: BotStatus
  reason?: BotPausedReason
  pause_at?: string
  balance: number
  earning: number
  profit_rate: number
  last_24_h_earning: number
  next_payment_date?: string
  next_payment_amount?: number
  pending_invoice?: { status: string; created_at: string | number }
  /** False while the invoice for the ended period is still being prepared. */
  pay_finalized?: boolean
}

export const apiFetchCopyBots = () => apiGet<{ bots?: CopyBot[] }>('/copier/mine')

/** Asks the exchange about a key again; the answer holds the key if it could be read. */
export const apiCopierKeyRefresh = (keyId: string) =>
  apiPost<ApiKeyRecord[]>('/key/refresh', { key_id: [keyId] })
