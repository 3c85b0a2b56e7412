import { Hono } from 'hono'
import { bodyOf, languageOf, ok, refuse, type SandboxContext, type SandboxEnv } from '../answers'
import { signedIn } from '../sessions'
import { countryRecords } from '../world/countries'

type FlagChange = { flag_url: string; old_flag_url: string }

/** A flag is the address of its picture, and only the countries have one. */
function flagOf(c: SandboxContext, address = '') {
  const countries = countryRecords(c.var.world.origin, languageOf(c))
  return countries.some(({ url }) => url === address) ? address : refuse(5000)
}

export const api = new Hono<SandboxEnv>()
  .get('/flags', c => ok(countryRecords(c.var.world.origin, languageOf(c))))
  .post('/flag/add', async c => {
    const user = signedIn(c)
    const flag = flagOf(c, (await bodyOf<FlagChange>(c)).flag_url)
    if (user.flags.includes(flag)) refuse(5000)
    user.flags = [...user.flags, flag]
    return ok({ success: true })
  })
  .post('/flag/replace', async c => {
    const user = signedIn(c)
    const { old_flag_url: old = '', flag_url } = await bodyOf<FlagChange>(c)
    const flag = flagOf(c, flag_url)
    if (!user.flags.includes(old) || user.flags.includes(flag)) refuse(5000)
    user.flags = user.flags.map(other => (other === old ? flag : other))
    return ok({ success: true })
  })
  .post('/flag/remove', async c => {
    const user = signedIn(c)
    const { flag_url: flag = '' } = await bodyOf<FlagChange>(c)
    if (!user.flags.includes(flag)) refuse(5000)
    user.flags = user.flags.filter(other => other !== flag)
    return ok({ success: true })
  })
