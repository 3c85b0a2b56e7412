import { createContext, use } from 'react'
import type { ApiKeyCheckResult } from '@/core/exchanges/apiKeys'
import type { ExchangeRecord } from '@/core/exchanges/exchanges'

type ApiCheckContextValue = {
  /** As the catalogue names the exchange, also while that isn't loaded. */
  exchangeName: string
  exchange?: ExchangeRecord
  /** What the exchange said last. */
  keyCheckedRes?: ApiKeyCheckResult
  /** Why the last check or registration ended without a result; absent after silence. */
  errorStatus?: number
  /** What was said of it, for a view that has no words of its own. */
  errorText?: string
  /** The user has asked for a further check. */
  isRetried: boolean
  /** Whether the way to the own profile is being prepared. */
  isLeaving: boolean
  onRetryCheckKey: () => void
  sendToProfileMine: () => void
  handleContactUs: () => void
  handleConnectAndWait: () => void
  openNotionGuidePage: () => void
  /** Absent where the exchange's page isn't known. */
  openExchangePage?: () => void
  /** Absent where the exchange has no pictures. */
  openGuideImage?: () => void
}

const ApiCheckContext = createContext<ApiCheckContextValue | undefined>(undefined)

export const ApiCheckProvider = ApiCheckContext

/** The check of a key and what can be done about it, for the views of its screen. */
export const useApiCheck = () => use(ApiCheckContext)!
