import { Hono } from 'hono'
import { bodyOf, ok, refuse, type SandboxContext, type SandboxEnv } from '../answers'
import { signedIn } from '../sessions'
import { ringAlarms } from '../world/alarms'
import { pairsAt, priceOf, setPrice } from '../world/markets'

const knownPairs = (c: SandboxContext, exchange = '') =>
  pairsAt(c.var.world, exchange) ?? refuse(5035)

type PairPrice = { exchange: string; symbol: string; price: number }

export const api = new Hono<SandboxEnv>()
  .get('/price/:exchange', c => ok(knownPairs(c, c.req.param('exchange'))))
  .get('/pairs/:exchange', c => {
    signedIn(c)
    return ok(knownPairs(c, c.req.param('exchange')).map(({ symbol }) => symbol))
  })
  // The one answer without an envelope: the price itself, in US dollars.
  .post('/pair_price', async c => {
    const { exchange = '', symbol = '' } = await bodyOf<PairPrice>(c)
    const price = priceOf(c.var.world, exchange, symbol)
    return price === undefined ? c.body(null, 204) : c.json(price)
  })

/** Sets what a pair costs from now on, and rings the alarms that were waiting for it. */
export const site = new Hono<SandboxEnv>().post('/__sandbox/prices', async c => {
  const { exchange = '', symbol = '', price = 0 } = await bodyOf<PairPrice>(c)
  setPrice(c.var.world, exchange, symbol, price)
  ringAlarms(c.var.world, alarm =>
    alarm.exchange === exchange && alarm.symbol === symbol ? price : undefined,
  )
  return c.json({ success: true })
})
