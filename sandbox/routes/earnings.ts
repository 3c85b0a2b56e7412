import { Hono } from 'hono'
import { ok, refuse, type SandboxContext, type SandboxEnv } from '../answers'
import { openTrader, signedIn } from '../sessions'
import { bots } from '../world/copyBots'
import { byMonth, earningsOfBot, earningsOfKey, earningsOfUser } from '../world/earnings'
import { keys } from '../world/keys'

type Earnings = ReturnType<typeof earningsOfBot>

/** The days before the one named, or the months; those that the call asks for. */
function answerWith(c: SandboxContext, all: Earnings) {
  const before = Number(c.req.query('before')) || Infinity
  const limit = Math.min(Number(c.req.query('limit')) || 30, 100)
  const rows = c.req.param('period') === 'monthly' ? byMonth(all) : all
  return ok(rows.filter(({ day }) => day < before).slice(0, limit))
}

export const api = new Hono<SandboxEnv>()
  .get('/user/earn/:period{daily|monthly}/:id', c =>
    answerWith(c, earningsOfUser(c.var.world, openTrader(c, c.req.param('id')).id)),
  )
  .get('/key/earn/:period{daily|monthly}/:id', c => {
    signedIn(c)
    const key = keys(c.var.world).get(c.req.param('id')) ?? refuse(5024)
    openTrader(c, key.userId)
    return answerWith(c, earningsOfKey(c.var.world, key))
  })
  .get('/copier/earn/:period{daily|monthly}', c => {
    const { id } = signedIn(c)
    const billingId = c.req.query('bot_id')
    const bot = bots(c.var.world).find(one => one.userId === id && one.billingId === billingId)
    return answerWith(c, earningsOfBot(c.var.world, bot ?? refuse(6011)))
  })
