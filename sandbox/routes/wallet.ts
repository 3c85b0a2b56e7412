import { Hono } from 'hono'
import { html } from 'hono/html'
import { bodyOf, languageOf, ok, refuse, type SandboxEnv } from '../answers'
import { page } from '../page'
import { signedIn } from '../sessions'
import { referralDetails, referralPayments } from '../world/referrals'
import { authorizePayment, bookPayment, paymentOf, walletOf, walletsRecord } from '../world/wallets'

const mostAtOnce = 10_000

export const bank = {
  bank_name: { en: 'Hanbat Bank', ko: '한밭은행' },
  account_number: '110-482-731950',
  account_name: {
    en: 'Quillorn Social Trading Services Korea Limited (Client Funds)',
    ko: '퀼론소셜트레이딩서비스코리아 주식회사 (고객 예치금)',
  },
}

/** The wallet from which invoices are paid, and what invited friends bring into it. */
export const api = new Hono<SandboxEnv>()
  .get('/user/wallets', c => ok(walletsRecord(walletOf(c.var.world, signedIn(c).id))))
  .get('/user/addresses', c => ok(walletOf(c.var.world, signedIn(c).id).addresses))
  .get('/payment/methods', c =>
    ok(walletOf(c.var.world, signedIn(c).id).hasBank ? { bank } : { paypal: true }),
  )
  .get('/payment/transactions', c => ok(walletOf(c.var.world, signedIn(c).id).history))
  .post('/payment/authorize/paypal', async c => {
    const { id } = signedIn(c)
    const { amount = '' } = await bodyOf<{ amount: string }>(c)
    const dollars = Number(amount)
    if (!(dollars > 0)) refuse(5000, 'The amount has to be more than 0.')
    if (dollars > mostAtOnce) refuse(5000, `At most $${mostAtOnce} can be paid at once.`)
    return ok(authorizePayment(c.var.world, id, dollars))
  })
  .post('/payment/check/paypal', async c => {
    const { id } = signedIn(c)
    const { payment_id } = await bodyOf<{ payment_id: string }>(c)
    const payment = paymentOf(c.var.world, payment_id)
    if (payment?.userId !== id) refuse(5024)
    if (!payment.isPaid) refuse(5000, "The payment hasn't been approved yet.")
    bookPayment(c.var.world, payment)
    return ok({ success: true })
  })
  .get('/user/referral/details', c => ok(referralDetails(c.var.world, signedIn(c).id)))
  .get('/user/referral/payments', c =>
    ok(referralPayments(c.var.world, signedIn(c).id, Number(c.req.query('before')), languageOf(c))),
  )

/** Where a payment is approved, as at PayPal. */
export const site = new Hono<SandboxEnv>().on(['GET', 'POST'], '/paypal/:id', async c => {
  const payment = paymentOf(c.var.world, c.req.param('id'))
  const show = (text: string, more: unknown = '') =>
    c.html(
      page(
        'PayPal',
        html`<h1>${text}</h1>
          ${more}`,
        'PayPal',
      ),
    )
  if (!payment) return show('This payment is not known.')
  if (c.req.method === 'POST') {
    const { choice } = await c.req.parseBody()
    payment.isPaid ||= choice === 'pay'
    return show(payment.isPaid ? 'Paid.' : 'Cancelled.', html`<p>You can go back to the app.</p>`)
  }
  return show(
    `Pay $${payment.amount.toFixed(2)} to Quillorn`,
    html`<form method="post">
      <button class="main" name="choice" value="pay">Pay</button>
      <button name="choice" value="cancel">Cancel</button>
    </form>`,
  )
})
