import { Hono } from 'hono'
import { languageOf, ok, refuse, type SandboxEnv } from '../answers'
import { signedIn } from '../sessions'
import { notificationRecord, notificationsOf, unreadOf } from '../world/notifications'
import { reportsOf } from '../world/reports'

export const api = new Hono<SandboxEnv>()
  .get('/notification', c => {
    const from = Number(c.req.query('s')) || 0
    const length = Number(c.req.query('l')) || 35
    const page = notificationsOf(c.var.world, signedIn(c).id).slice(from, from + length)
    return ok(page.map(each => notificationRecord(c.var.world, each, languageOf(c))))
  })
  .get('/notifications/count', c => ok(unreadOf(c.var.world, signedIn(c).id).length))
  .post('/notification/:id', c => {
    const id = c.req.param('id')
    const notification = notificationsOf(c.var.world, signedIn(c).id).find(({ _id }) => _id === id)
    if (!notification || id.endsWith('refused')) refuse(5000)
    notification.is_read = true
    return ok({ success: true })
  })
  .post('/notifications', c => {
    for (const notification of unreadOf(c.var.world, signedIn(c).id)) notification.is_read = true
    return ok({ success: true })
  })
  .get('/report/portfolio', c => {
    const id = c.req.query('id')
    const reports = reportsOf(c.var.world, signedIn(c).id)
    if (!id && reports.length === 0) return ok({})
    const { record } = (id ? reports.find(report => report.id === id) : reports[0]) ?? refuse(5024)
    return ok({ ...record, message: record.message[languageOf(c)] })
  })
