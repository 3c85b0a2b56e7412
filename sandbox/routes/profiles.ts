import { Hono } from 'hono'
import { bodyOf, languageOf, ok, refuse, type SandboxContext, type SandboxEnv } from '../answers'
import { signedIn, viewerOf } from '../sessions'
import { followedBy, followersOf, followingOf } from '../world/follows'
import { keysOf } from '../world/keys'
import { graphOf, resultOf, type Period } from '../world/performance'
import { keySummaries } from '../world/portfolios'
import { isMaskedFor, profileRecord } from '../world/profiles'
import { nameIn, users, type User } from '../world/users'
import { daysAgo, entryOf, now, part, round } from '../world/world'

/** Whom a user doesn't want to see. */
const blocked = part('blocked', () => new Map<string, Set<string>>([['1', new Set(['77'])]]))

function someone(c: SandboxContext, id = ''): User {
  const user = users(c.var.world).get(id)
  return user && !user.isDeleted ? user : refuse(5013)
}

const followRecord = (c: SandboxContext) => (user: User) => ({
  user_id: user.id,
  name: nameIn(languageOf(c), user),
  thumbnail: user.thumbnail,
  is_official: user.type === 1,
})

type Follow = { followee_id: string; receive_notification: boolean }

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
    const days = Number(c.req.query('d')) || 1000
    const result = resultOf(world, id, String(days) as Period)
    const total = keySummaries(world, id).reduce((sum, summary) => sum + summary.total_value, 0)
    return ok(
      keysOf(world, id)
        .filter(key => key.isActive)
        .map(key => {
          // Each key has its part of what all keys earned together.
          const share = (value = 0) => round((value * key.balance) / (total || 1))
          return {
            start_at: Math.max(key.createdAt, daysAgo(world, days)),
            end_at: now(),
            key_name: key.name,
            exchange: key.exchange,
            initial_balance: share(result?.initialBalance ?? total),
            deposit: share(result?.deposit),
            withdraw: share(result?.withdraw),
            profit_rate: result?.profit ?? 0,
            earn: share(result?.earning),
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
  .get('/followers/:id', c =>
    ok(followersOf(c.var.world, someone(c, c.req.param('id')).id).map(followRecord(c))),
  )
  .get('/following/:id', c =>
    ok(followingOf(c.var.world, someone(c, c.req.param('id')).id).map(followRecord(c))),
  )
  .post('/follow', async c => {
    const user = signedIn(c)
    const { followee_id, receive_notification } = await bodyOf<Follow>(c)
    const followed = followedBy(c.var.world, user.id)
    const { id } = someone(c, followee_id)
    if (id === user.id) refuse(5000)
    followed.set(id, { wantsNews: receive_notification ?? followed.get(id)?.wantsNews ?? false })
    return ok({ success: true })
  })
  .post('/unfollow', async c => {
    const user = signedIn(c)
    const { followee_id = '' } = await bodyOf<Follow>(c)
    if (users(c.var.world).get(followee_id)?.type === 1) refuse(5016)
    if (!followedBy(c.var.world, user.id).delete(followee_id)) refuse(5023)
    return ok({ success: true })
  })
  .get('/ban/simple', c =>
    ok([...entryOf(blocked(c.var.world), signedIn(c).id, () => new Set<string>())]),
  )
