import { apiPost } from '@/core/http/api'

type PositionSide = 'long' | 'short'

/** Sells a position at the market price. */
export const apiClosePosition = (key_id: string, symbol: string, side: PositionSide) =>
  apiPost<{ success: boolean }>('/operation/position/close', { key_id, symbol, side })

/** Takes back an order that the exchange hasn't carried out yet. */
export const apiCancelOrder = (key_id: string, order_id: string) =>
  apiPost('/operation/order/cancel', { key_id, order_id })
