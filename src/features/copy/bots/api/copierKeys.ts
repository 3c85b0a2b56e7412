import type { Figure } from '@/core/display/decimals'
import type { IPStatus } from '@/core/exchanges/apiKeys'
import { apiGetList } from '@/core/http/api'
import { pathValue } from '@/core/http/pathValue'

/** One of the user's keys, as it stands towards copying one leader. Values are in US dollars. */
export type CopierKey = {
  id: string
  /** What the user calls it, which may be nothing. */
  name: string
  /** The public part of the key. */
  access_key: string
  exchange: string
  /** What can be used for copying, and all that lies there. */
  current_balance: Figure
  total_balance: Figure
  trade_permission: boolean
  is_copier: boolean
  is_leader: boolean
  /** Algorithmic trading runs on it. */
  is_autobot: boolean
  ip_status: IPStatus
  /** Of the service's fixed addresses; absent where the exchange doesn't ask for them. */
  pro_ip_status?: IPStatus
  /** What was lost with this leader before, and has to be made good first. */
  owed_earning?: number
  status?: string
}

/** All keys of the user, or one of them. */
export const apiFetchCopierKeys = (leaderId: string, keyId = 'all') =>
  apiGetList<CopierKey>(
    `/copier/keys/${pathValue(keyId)}?${new URLSearchParams({ leader: leaderId })}`,
  )
