import { Hono } from 'hono'
import { bodyOf, ok, refuse, type SandboxEnv } from '../answers'
import { signedIn } from '../sessions'
import { bookmarksOf, leaders, leadersOf } from '../world/leaders'
import { resultOf } from '../world/performance'
import { round } from '../world/world'

export const api = new Hono<SandboxEnv>()
  .get('/copyleader/me', c => {
    const own = leadersOf(c.var.world, signedIn(c).id)
    const paid = round(own.reduce((sum, leader) => sum + leader.totalPaid, 0))
    return ok({
      keys: own.map(leader => ({
        id: leader.id,
        copy_lead_name: leader.name,
        thumbnail: leader.thumbnail,
        exchange: leader.exchange,
        copier: leader.copiers,
        max_copier: leader.maxCopiers,
        aum: leader.aum,
        total_paid: leader.totalPaid,
        pending_pay: leader.pendingPay,
      })),
      total_paid: paid,
      pending_pay: round(own.reduce((sum, leader) => sum + leader.pendingPay, 0)),
      accumulated_earning: paid,
    })
  })

  .get('/leader/bookmark/simple', c => ok([...bookmarksOf(c.var.world, signedIn(c).id)]))
  .get('/leader/bookmark', c => {
    const { world } = c.var
    const marked = [...bookmarksOf(world, signedIn(c).id)].flatMap(id => {
      const leader = leaders(world).get(id)
      const profit = leader && resultOf(world, leader.userId)?.profit
      return profit === undefined ? [] : [{ target_id: id, current_profit: profit }]
    })
    const isPositive = c.req.query('profit') === 'positive'
    return ok(isPositive ? marked.filter(leader => leader.current_profit > 0) : marked)
  })
  .post('/leader/bookmark', async c => {
    const marked = bookmarksOf(c.var.world, signedIn(c).id)
    const { target_id = '' } = await bodyOf<{ target_id: string }>(c)
    if (!leaders(c.var.world).has(target_id)) refuse(6011)
    marked.add(target_id)
    return ok({ success: true })
  })
  .delete('/leader/bookmark/:id', c => {
    bookmarksOf(c.var.world, signedIn(c).id).delete(c.req.param('id'))
    return ok({ success: true })
  })
