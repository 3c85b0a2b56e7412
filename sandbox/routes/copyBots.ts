import { Hono } from 'hono'
import { ok, refuse, type SandboxEnv } from '../answers'
import { signedIn } from '../sessions'
import { botRecord, bots, endedBotRecord } from '../world/copyBots'
import { isManager } from '../world/profiles'

export const api = new Hono<SandboxEnv>()
  .get('/copier/mine', c => {
    const { id } = signedIn(c)
    const running = bots(c.var.world).filter(bot => bot.userId === id && !bot.endedAt)
    return ok({ bots: running.map(bot => botRecord(c.var.world, bot)) })
  })
  .get('/copier/previous', c => {
    const user = signedIn(c)
    const id = c.req.query('user_id') ?? user.id
    if (id !== user.id && !isManager(user)) refuse(5024)
    const ended = bots(c.var.world).filter(bot => bot.userId === id && bot.endedAt)
    return ok(ended.map(bot => endedBotRecord(c.var.world, bot)))
  })
