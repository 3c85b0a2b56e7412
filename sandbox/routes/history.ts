import { Hono } from 'hono'
import { ok, refuse, type SandboxContext, type SandboxEnv } from '../answers'
import { openTrader } from '../sessions'
import { ordersBefore } from '../world/history'
import { keys, keysOf, type Key } from '../world/keys'
import { graphOn } from '../world/performance'

function openKey(c: SandboxContext) {
  const key = keys(c.var.world).get(c.req.param('id') ?? '') ?? refuse(5000)
  openTrader(c, key.userId)
  return key
}

const types = ['', 'buy', 'sell', 'deposit', 'withdraw']

function page(c: SandboxContext, from: Key[]) {
  const { ld, t } = c.req.query()
  // Milliseconds would ask for the end of time.
  if (!/^\d{1,10}$/.test(ld ?? '') || !types.includes(t ?? 'none')) refuse(5000)
  return ok(ordersBefore(c.var.world, from, Number(ld), t!))
}

export const api = new Hono<SandboxEnv>()
  .get('/history/:id', c => {
    const { id } = openTrader(c, c.req.param('id'))
    return page(c, keysOf(c.var.world, id))
  })
  .get('/key/history/:id', c => page(c, [openKey(c)]))
  .get('/key/graph/:id', c => {
    const days = graphOn(c.var.world, openKey(c), Number(c.req.query('d')) || 30)
    return ok(days.map(({ day, score }) => ({ day, score })))
  })
