import { apiGet, apiPost } from '@/core/http/api'
import type { CopyBotSettings } from './copyBots'

/** What a copier agrees to, as markdown. */
export type CopyTerms = { version: string; terms: string }

/** Starts a new bot, or resumes the one that this key has for this leader. */
export type CopyBotCreateRequest = {
  key_id: string
  /** The leader's. */
  name: string
  type: 'copybot'
  /** The leader's key. */
  copy_key_id: string
  terms_version: string
  settings: CopyBotSettings
}

export const apiGetTerms = () => apiGet<CopyTerms>('/copier/terms')

export const apiCopybotCreate = (request: CopyBotCreateRequest) =>
  apiPost<{ id: string }>('/bot/create', request)
