import { Hono } from 'hono'
import { languageOf, ok, type SandboxEnv } from '../answers'
import { signedIn } from '../sessions'
import { profileRecord } from '../world/profiles'

/** What the home-screen widget shows of whoever's token comes. */
export const api = new Hono<SandboxEnv>().get('/widget/me', c => {
  const user = signedIn(c)
  const { name, thumbnail, total_value, daily_score } = profileRecord(
    c.var.world,
    user,
    languageOf(c),
    user,
  )
  return ok({ name, thumbnail, balance: total_value, daily_profit: daily_score })
})
