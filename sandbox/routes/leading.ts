import { Hono } from 'hono'
import { bodyOf, ok, refuse, type SandboxContext, type SandboxEnv } from '../answers'
import { signedIn } from '../sessions'
import { copiersOf } from '../world/copiers'
import { keys } from '../world/keys'
import { joinKeyRecords, ownLeadingRecord } from '../world/leaderRecords'
import { leaders } from '../world/leaders'
import {
  isLeaderNameTaken,
  leaderSpecs,
  startLeading,
  stopLeading,
  type LeaderFace,
} from '../world/leading'

/** One of the user's own leaders. */
function ownLeader(c: SandboxContext, id = '') {
  const user = signedIn(c)
  const leader = leaders(c.var.world).get(id) ?? refuse(6008)
  return leader.userId === user.id ? leader : refuse(5024)
}

/** What somebody does who leads, or wants to. */
export const api = new Hono<SandboxEnv>()
  .get('/copyleader/me', c => ok(ownLeadingRecord(c.var.world, signedIn(c))))
  .get('/copyleader/copiers/:id', c => {
    const rows = copiersOf(c.var.world, ownLeader(c, c.req.param('id')))
    return ok(rows.slice(0, Number(c.req.query('limit')) || 50))
  })

  .get('/copyleader/specs', c => ok(leaderSpecs(c.var.world)))
  .get('/copyleader/join', c => ok(joinKeyRecords(c.var.world, signedIn(c).id)))
  .get('/copyleader/namecheck', c => {
    const name = c.req.query('name') || refuse(5004)
    return ok({ exists: isLeaderNameTaken(c.var.world, name, signedIn(c)) })
  })
  .post('/copyleader/join', async c => {
    const { world } = c.var
    const user = signedIn(c)
    const { id = '', ...face } = await bodyOf<LeaderFace & { id: string }>(c)
    const key = keys(world).get(id)
    if (key?.userId !== user.id) refuse(5000)
    startLeading(world, key, user, face)
    return ok({ success: true })
  })
  .post('/copyleader/stop', async c => {
    const { id } = await bodyOf<{ id: string }>(c)
    const leader = ownLeader(c, id)
    if (leader.cannotStop) return ok({ success: false })
    stopLeading(c.var.world, leader)
    return ok({ success: true })
  })
