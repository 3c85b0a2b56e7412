import { apiGetList } from '@/core/http/api'
import { pathValue } from '@/core/http/pathValue'

/** The orders of all keys of a user, or of one key. */
export type HistoryListType = 'user' | 'key'

/** What a history can be narrowed to; the empty text stands for everything. */
type OrderType = 'buy' | 'sell' | 'deposit' | 'withdraw'
export type OrderFilter = OrderType | ''

/** An order or a transfer of an exchange key, in every history of the app. */
export type OrderHistoryItem = {
  id: string
  type: OrderType
  key_id: string
  exchange: string
  normalized_symbol: string
  /** The quote market. */
  market?: string
  logo?: string
  /** In seconds. */
  created_at: number
  /** As the exchange quotes it, in whatever currency. */
  price: number
  /** Of one unit, in US dollars. */
  price_in_base: number
  amount: number
}

/** One day of a key: the date as a number (20260131), and the profit rate in percent. */
type KeyGraphPoint = { day: number; score: number }

const before = (lastDate: number, filter: string) =>
  `ld=${lastDate}&t=${encodeURIComponent(filter)}`

/** The latest orders of a user from before `lastDate`, in seconds. The service sets how many. */
export const apiGetUserOrders = (userId: string, lastDate = 0, filter: OrderFilter = '') =>
  apiGetList<OrderHistoryItem>(`/history/${pathValue(userId)}?${before(lastDate, filter)}`)

export const apiGetKeyOrdersByLastDate = (keyId: string, lastDate = 0, filter: OrderFilter = '') =>
  apiGetList<OrderHistoryItem>(`/key/history/${pathValue(keyId)}?${before(lastDate, filter)}`)

/** The orders of a key from a row on, whatever their time. */
export const apiGetKeyOrders = (keyId: string, offset = 0) =>
  apiGetList<OrderHistoryItem>(`/key_history/${pathValue(keyId)}?o=${offset}`)

export const apiGetKeyGraph = (keyId: string, days: string) =>
  apiGetList<KeyGraphPoint>(`/key/graph/${pathValue(keyId)}?d=${encodeURIComponent(days)}`)
