import { Hono } from 'hono'
import { html } from 'hono/html'
import { ok, refuse, type SandboxContext, type SandboxEnv } from '../answers'
import { page } from '../page'
import { signedIn, userOfPage } from '../sessions'
import { invoiceRecord, invoicesFor, payAll, unpaidFor } from '../world/invoices'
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

function payerOf(c: SandboxContext) {
  const user = userOfPage(c, c.req.param('token'))
  return user?.id === c.req.query('id') ? user : undefined
}

/** Where invoices are paid. */
export const site = new Hono<SandboxEnv>().on(
  ['GET', 'POST'],
  '/web/:language{en|ko}/middleware/account/invoice/:token',
  c => {
    const { world } = c.var
    const payer = payerOf(c)
    if (!payer) return c.html(page('Invoices', html`<h1>Sign in to see your invoices.</h1>`), 401)
    if (c.req.method === 'POST') payAll(world, payer)
    const unpaid = unpaidFor(world, payer.id).map(invoice => invoiceRecord(world, invoice))
    if (unpaid.length === 0) {
      const done = html`<h1>Everything is paid.</h1>
        <p>You can go back to the app.</p>`
      return c.html(page('Invoices', done))
    }
    return c.html(
      page(
        'Invoices',
        html`<h1>Unpaid invoices of ${payer.name}</h1>
          <dl>
            ${unpaid.map(
              ({ id, user_nickname, leader_name, amount, paid }) =>
                html`<dt>${id}: ${user_nickname} copied ${leader_name}</dt>
                  <dd>$${(amount - paid).toFixed(2)}</dd>`,
            )}
          </dl>
          <form method="post"><button class="main">Pay all</button></form>`,
      ),
    )
  },
)
