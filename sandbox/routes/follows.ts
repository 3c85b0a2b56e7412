import { Hono } from 'hono'
import { bodyOf, languageOf, ok, refuse, type SandboxContext, type SandboxEnv } from '../answers'
import { signedIn, someone } from '../sessions'
import { followedBy, followersOf, followingOf } from '../world/follows'
import { polarTrader } from '../world/samplePeople'
import { nameIn, users, type User } from '../world/users'
import { part } from '../world/world'

const followRecord = (c: SandboxContext) => (user: User) => ({
  user_id: user.id,
  name: nameIn(languageOf(c), user),
  thumbnail: user.thumbnail,
  is_official: user.type === 1,
})

/** Whether people hear of their own trades: they stand at the top of the list of those whom they follow. */
const ownNews = part('own news', () => new Map([[polarTrader, true]]))

type Follow = { followee_id: string; receive_notification: boolean }
type News = { user_id: string; receive_notification: boolean; all: boolean }

export const api = new Hono<SandboxEnv>()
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
  .get('/mfollowing', c => {
    const user = signedIn(c)
    const followed = followedBy(c.var.world, user.id)
    if (followed.size === 0) return ok([])
    return ok(
      [user, ...followingOf(c.var.world, user.id)].map(other => ({
        user_id: other.id,
        name: nameIn(languageOf(c), other),
        thumbnail: other.thumbnail,
        privacy_level: other.privacyLevel,
        receive_notification:
          followed.get(other.id)?.wantsNews ?? ownNews(c.var.world).get(user.id) ?? false,
      })),
    )
  })
  // News of the trades of one who is followed, or no news of anybody.
  .post('/rnotification', async c => {
    const { id } = signedIn(c)
    const followed = followedBy(c.var.world, id)
    const { user_id = '', receive_notification, all } = await bodyOf<News>(c)
    if (typeof receive_notification !== 'boolean') refuse(5000)
    if (all) {
      for (const entry of followed.values()) entry.wantsNews = receive_notification
    }
    if (all || user_id === id) {
      ownNews(c.var.world).set(id, receive_notification)
      return ok({ success: true })
    }
    const entry = followed.get(user_id) ?? refuse(5023)
    // Who keeps the portfolio private gives no news of it.
    const isPrivate = users(c.var.world).get(user_id)!.privacyLevel >= 2
    if (!isPrivate) entry.wantsNews = receive_notification
    return ok({ success: !isPrivate })
  })
