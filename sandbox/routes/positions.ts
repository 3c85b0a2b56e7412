import { Hono } from 'hono'
import { bodyOf, ok, refuse, type SandboxEnv } from '../answers'
import { ownKey } from '../sessions'
import { closePosition } from '../world/positions'

type Close = { key_id: string; symbol: string; side: string }

export const api = new Hono<SandboxEnv>().post('/operation/position/close', async c => {
  const { key_id, symbol = '', side = '' } = await bodyOf<Close>(c)
  const key = ownKey(c, key_id)
  if (!['long', 'short'].includes(side)) refuse(5000)
  if (!key.mayTrade) refuse(5037)
  return ok({ success: closePosition(c.var.world, key, symbol, side) })
})
