import { apiPost } from '@/core/http/api'

type PositionSide = 'long' | 'short'

/** Sells a position at the market price. */
export const apiClosePosition = (key_id: string, symbol: string, side: PositionSide) =>
  apiPost<{ success: boolean }>('/operation/position/close', { key_id, symbol, side })
