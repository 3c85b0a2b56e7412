import { Hono } from 'hono'
import { bodyOf, ok, refuse, type SandboxContext, type SandboxEnv } from '../answers'
import { signedIn, viewerOf } from '../sessions'
import { byMonth, earningsOfKey } from '../world/earnings'
import { historyOn } from '../world/history'
import { keys } from '../world/keys'
import { copiableRecords, leaderGraphRecord, portfolioRecord } from '../world/leaderRecords'
import { bookmarksOf, leaderResult, leaders } from '../world/leaders'

/** Whoever doesn't lead any more is gone for everybody. */
const shownLeader = (c: SandboxContext, id = '') => leaders(c.var.world).get(id) ?? refuse(6008)

/** Leaders, as others see them. */
export const api = new Hono<SandboxEnv>()
  .get('/copyleader/portfolio/:id', c =>
    ok(portfolioRecord(c.var.world, shownLeader(c, c.req.param('id')), viewerOf(c))),
  )
  .get('/copyleader/graph/:id', c => {
    const days = Number(c.req.query('d')) || 1000
    return ok(leaderGraphRecord(c.var.world, shownLeader(c, c.req.param('id')), days))
  })
  .get('/copyleader/history/:id', c => {
    signedIn(c)
    const { id } = shownLeader(c, c.req.param('id'))
    const [offset, limit] = [Number(c.req.query('o')) || 0, Number(c.req.query('l')) || 30]
    const orders = historyOn(c.var.world, keys(c.var.world).get(id)!)
    return ok(orders.slice(offset, offset + Math.min(limit, 100)))
  })
  .get('/copyleader/earning/:id', c => {
    signedIn(c)
    const { id } = shownLeader(c, c.req.param('id'))
    const { from, limit, when } = c.req.query()
    const days = earningsOfKey(c.var.world, keys(c.var.world).get(id)!)
    const rows = when === 'monthly' ? byMonth(days) : days
    const before = Number(from) || Infinity
    return ok(rows.filter(({ day }) => day < before).slice(0, Math.min(Number(limit) || 30, 100)))
  })
  .get('/copyleader/keys/:id', c => ok(copiableRecords(c.var.world, c.req.param('id'))))

  .get('/leader/bookmark/simple', c => ok([...bookmarksOf(c.var.world, signedIn(c).id)]))
  .get('/leader/bookmark', c => {
    const { world } = c.var
    const marked = [...bookmarksOf(world, signedIn(c).id)].flatMap(id => {
      const leader = leaders(world).get(id)
      const profit = leader && leaderResult(world, leader)?.profit
      return profit === undefined ? [] : [{ target_id: id, current_profit: profit }]
    })
    const isPositive = c.req.query('profit') === 'positive'
    return ok(isPositive ? marked.filter(leader => leader.current_profit > 0) : marked)
  })
  .post('/leader/bookmark', async c => {
    const marked = bookmarksOf(c.var.world, signedIn(c).id)
    const { target_id = '' } = await bodyOf<{ target_id: string }>(c)
    shownLeader(c, target_id)
    if (marked.size >= mostBookmarks && !marked.has(target_id)) refuse(5000)
    marked.add(target_id)
    return ok({ success: true })
  })
  .delete('/leader/bookmark/:id', c => {
    bookmarksOf(c.var.world, signedIn(c).id).delete(c.req.param('id'))
    return ok({ success: true })
  })

const mostBookmarks = 50
