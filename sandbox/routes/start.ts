import { Hono } from 'hono'
import { bodyOf, languageOf, ok, refuse, type SandboxEnv } from '../answers'
import { signedIn } from '../sessions'
import { currencies } from '../world/currencies'
import { exchangeRecord, exchanges } from '../world/exchanges'
import { pointRecord } from '../world/points'
import { versions } from '../world/versions'

/** What the app asks for when it starts. */
export const api = new Hono<SandboxEnv>()
  .get('/boot', c => {
    const { android_minimum, android_recent } = versions(c.var.world)
    return ok({
      version: { android_minimum, android_recent },
      exchanges_guide_link: `${c.var.world.origin}/web/${languageOf(c)}/guide/exchanges`,
    })
  })
  .get('/exchanges', c =>
    ok(
      exchanges(c.var.world).map(exchange =>
        exchangeRecord(exchange, c.var.world.origin, languageOf(c)),
      ),
    ),
  )
  .get('/currency/all', c => ok(currencies(c.var.world)))
  .get('/currency/:code', c => {
    const code = c.req.param('code').toUpperCase()
    return ok(currencies(c.var.world).find(({ symbol }) => symbol === code) ?? refuse(5000))
  })
  .get('/point', c => ok(pointRecord(c.var.world, signedIn(c))))

export const site = new Hono<SandboxEnv>().post('/__sandbox/versions', async c => {
  Object.assign(versions(c.var.world), await bodyOf(c))
  return c.json({ success: true })
})
