import { Hono } from 'hono'
import { ok, refuse, type SandboxEnv } from '../answers'
import { signedIn } from '../sessions'
import { invoiceRecord, invoicesFor } from '../world/invoices'
import { paymentsTo } from '../world/leaderPayments'
import { dateText } from '../world/world'

export const api = new Hono<SandboxEnv>()
  .get('/payment/invoices', c => {
    const { id } = signedIn(c)
    const status = c.req.query('status')
    const records = invoicesFor(c.var.world, id).map(one => invoiceRecord(c.var.world, one))
    return ok(status ? records.filter(record => record.status === status) : records)
  })
  .get('/payment/invoice/:id', c => {
    const own = invoicesFor(c.var.world, signedIn(c).id)
    const invoice = own.find(({ id }) => id === c.req.param('id')) ?? refuse(5024)
    return ok(invoiceRecord(c.var.world, invoice))
  })
  .get('/leader/payment/history/:id', c => {
    const { id } = signedIn(c)
    if (c.req.param('id') !== id) refuse(5024)
    const limit = Math.min(Number(c.req.query('limit')) || 30, 30)
    const payments = paymentsTo(c.var.world, id).map(({ copier, amount, paidAt }, index, all) => ({
      id: `pay-${id}-${all.length - index}`,
      copier_name: copier.name,
      copier_thumbnail: copier.thumbnail,
      amount,
      paid_at: dateText(paidAt),
    }))
    return ok(payments.slice(0, limit))
  })
