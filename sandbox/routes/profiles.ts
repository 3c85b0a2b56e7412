import { Hono } from 'hono'
import { languageOf, ok, refuse, type SandboxEnv } from '../answers'
import { signedIn, someone, viewerOf } from '../sessions'
import { keysOf } from '../world/keys'
import { graphOf, resultOf, resultOn, type Period } from '../world/performance'
import { isManager, isMaskedFor, profileRecord } from '../world/profiles'
import { daysAgo, now } from '../world/world'

export const api = new Hono<SandboxEnv>()
  .get('/user/profile/:id', c =>
    ok(profileRecord(c.var.world, someone(c, c.req.param('id')), languageOf(c), viewerOf(c))),
  )
  .get('/pgraph/:id', c =>
    ok(graphOf(c.var.world, someone(c, c.req.param('id')).id, Number(c.req.query('d')) || 1000)),
  )
  .get('/key_summary/:id', c => {
    const { world } = c.var
    const { id } = someone(c, c.req.param('id'))
    const viewer = signedIn(c)
    if (id !== viewer.id && !isManager(viewer)) refuse(5024)
    const days = Number(c.req.query('d')) || 1000
    return ok(
      keysOf(world, id)
        .filter(key => key.isActive)
        .map(key => {
          const result = resultOn(world, key, String(days) as Period)
          return {
            start_at: Math.max(key.createdAt, daysAgo(world, days)),
            end_at: now(),
            key_name: key.name,
            exchange: key.exchange,
            initial_balance: result?.initialBalance ?? key.balance,
            deposit: result?.deposit ?? 0,
            withdraw: result?.withdraw ?? 0,
            profit_rate: result?.profit ?? 0,
            earn: result?.earning ?? 0,
            balance: key.balance,
          }
        }),
    )
  })
  // The exact figures of one who shows them to followers: the balance, and a month's earnings.
  .get('/user/masked/:id', c => {
    const user = someone(c, c.req.param('id'))
    if (isMaskedFor(c.var.world, user, signedIn(c))) refuse(5024)
    const { balance = 0, earning = 0 } = resultOf(c.var.world, user.id, '30') ?? {}
    return ok({ balance, earning })
  })
