import { Hono } from 'hono'
import { bodyOf, languageOf, ok, refuse, type SandboxContext, type SandboxEnv } from '../answers'
import { signedIn } from '../sessions'
import { polarTrader } from '../world/samplePeople'
import { nameIn, users } from '../world/users'
import { entryOf, part } from '../world/world'

const blocked = part(
  'blocked',
  () =>
    new Map<string, Set<string>>([
      [polarTrader, new Set(['77', '88', '99'])],
      ['3300', new Set(Array.from({ length: 400 }, (_, index) => String(101 + index)))],
    ]),
)

/** Whom the signed-in user doesn't want to see. */
const blockedBy = (c: SandboxContext) =>
  entryOf(blocked(c.var.world), signedIn(c).id, () => new Set<string>())

type Block = { ban_user_id: string }

export const api = new Hono<SandboxEnv>()
  .get('/ban/simple', c => ok([...blockedBy(c)]))
  .get('/ban', c =>
    ok(
      [...blockedBy(c)].map(id => {
        const user = users(c.var.world).get(id)!
        return { user_id: id, name: nameIn(languageOf(c), user), thumbnail: user.thumbnail }
      }),
    ),
  )
  .post('/ban', async c => {
    const others = blockedBy(c)
    const { ban_user_id: id = '' } = await bodyOf<Block>(c)
    if (!users(c.var.world).has(id) || id === signedIn(c).id) refuse(5000)
    others.add(id)
    return ok({ success: true })
  })
  .post('/ban/unban', async c => {
    const others = blockedBy(c)
    const { ban_user_id: id = '' } = await bodyOf<Block>(c)
    if (!others.delete(id)) refuse(5000)
    return ok({ success: true })
  })
