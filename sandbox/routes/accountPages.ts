import { Hono } from 'hono'
import { getCookie, setCookie } from 'hono/cookie'
import { html } from 'hono/html'
import type { SandboxContext, SandboxEnv } from '../answers'
import { userOfPage } from '../sessions'
import { accountTexts, missionTexts } from '../site/accountTexts'
import { languageOfPage, rows, sitePage, table, textIn } from '../site/sitePage'
import { invoiceRecord, payAll, unpaidFor } from '../world/invoices'
import { collectPoints, missions, pointRecord, waitingPoints } from '../world/points'
import type { User } from '../world/users'
import { payCodeOf, walletOf } from '../world/wallets'
import { bank } from './wallet'

const button = (text: string) =>
  html`<form method="post"><button class="main">${text}</button></form>`

function pointsPage(c: SandboxContext, user?: User) {
  const { world } = c.var
  const language = languageOfPage(c)
  const {
    title,
    lead,
    balance,
    waiting,
    visit,
    connected,
    collect,
    isCollected,
    signIn,
    ways,
    daily,
    use,
  } = accountTexts[language].point
  const { today, forExchange } = user ? waitingPoints(world, user) : { today: 0, forExchange: 0 }
  const toCollect = today + forExchange
  const points = user && pointRecord(world, user).current_point.toLocaleString('en')
  const amounts = new Map(missions)
  return sitePage(c, {
    title,
    lead,
    facts: points ? [[balance, `${points} LP`]] : [],
    text: toCollect ? '' : user ? isCollected : signIn,
    more: [
      toCollect > 0 && [
        table(
          [
            [visit, today],
            [connected, forExchange],
          ].flatMap(([what, amount]) => (amount ? [[what, `${amount}\u00a0LP`]] : [])),
          waiting,
        ),
        button(collect(String(toCollect))),
      ],
      table(
        [
          daily,
          ...missionTexts.map(([id, text]) => [text[language], `${amounts.get(id)}\u00a0LP`]),
        ],
        ways,
      ),
      textIn(use),
    ],
  })
}

function walletPage(c: SandboxContext, user: User) {
  const { world } = c.var
  const language = languageOfPage(c)
  const texts = accountTexts[language].wallet
  const { holdings, hasBank, addresses } = walletOf(world, user.id)
  const code = payCodeOf(user)
  const amounts = Object.entries(holdings).map(([coin, amount]) => [
    coin,
    amount.toLocaleString('en', { maximumFractionDigits: 8 }),
  ])
  // A chain's first address is the one in use.
  const chains = new Map(addresses.toReversed().map(({ chain, address }) => [chain, address]))
  return sitePage(c, {
    title: texts.title,
    lead: texts.lead,
    facts: amounts,
    text: amounts.length > 0 ? '' : texts.empty,
    more: [
      unpaidFor(world, user.id).length > 0 &&
        rows([{ to: `invoice?id=${user.id}`, title: texts.unpaid }]),
      hasBank &&
        code && [
          table(
            [
              [texts.bankRows.bank, bank.bank_name[language]],
              [texts.bankRows.account, bank.account_number],
              [texts.bankRows.name, bank.account_name[language]],
              [texts.bankRows.code, html`<strong>${code}</strong>`],
            ],
            texts.bank,
          ),
          textIn(texts.bankNote),
        ],
      chains.size > 0 && [
        table(
          [...chains].map(([chain, address]) => [
            chain.replace(/^./, letter => letter.toUpperCase()),
            html`<code>${address}</code>`,
          ]),
          texts.crypto,
        ),
        textIn(texts.cryptoNote),
      ],
    ],
  })
}

function invoicesPage(c: SandboxContext, user: User) {
  const { world } = c.var
  const { title, of, total, pay, isPaid, back } = accountTexts[languageOfPage(c)].invoice
  const unpaid = unpaidFor(world, user.id).map(invoice => invoiceRecord(world, invoice))
  if (unpaid.length === 0) return sitePage(c, { title: isPaid, text: back })
  const dollars = (invoices: typeof unpaid) =>
    `$${invoices.reduce((sum, { amount, paid }) => sum + amount - paid, 0).toFixed(2)}`
  return sitePage(c, {
    title,
    facts: [
      ...unpaid.map(one => [of(one.user_nickname, one.leader_name), dollars([one])]),
      ...(unpaid.length > 1 ? [[total, html`<strong>${dollars(unpaid)}</strong>`]] : []),
    ],
    more: button(pay),
  })
}

type PageName = 'point' | 'wallet' | 'invoice'

const draw = { point: pointsPage, wallet: walletPage, invoice: invoicesPage }

/** What a page's button does. */
const act = { point: collectPoints, wallet: undefined, invoice: payAll }

const tokenCookie = 'quillorn-page'

/** The reader, if the page was opened for the one whom the browser knows. */
function readerOf(c: SandboxContext) {
  const user = userOfPage(c, getCookie(c, tokenCookie))
  return user?.id === c.req.query('id') ? user : undefined
}

function answer(c: SandboxContext, page: PageName) {
  const reader = readerOf(c)
  const isPost = c.req.method === 'POST'
  if (!reader) {
    if (page === 'point' && !isPost) return pointsPage(c)
    c.status(401)
    const { signIn, [page]: texts } = accountTexts[languageOfPage(c)]
    return sitePage(c, { title: texts.title, text: signIn })
  }
  if (!isPost) return draw[page](c, reader)
  act[page]?.(c.var.world, reader)
  return c.redirect(c.req.url, 303)
}

/**
 * The app names its user by a token in the address. From here on the browser keeps it, so that the address can be seen,
 * shared and loaded anew.
 */
function enter(c: SandboxContext, page: string, token: string, userId = '') {
  setCookie(c, tokenCookie, token, { path: '/web', httpOnly: true, sameSite: 'Lax' })
  return c.redirect(`/web/${languageOfPage(c)}/account/${page}?id=${encodeURIComponent(userId)}`)
}

/** Where points are collected and invoices paid. */
export const site = new Hono<SandboxEnv>()
  .get('/web/:language{en|ko}/middleware/account/:page{point|wallet|invoice}/:token', c =>
    enter(c, c.req.param('page'), c.req.param('token'), c.req.query('id')),
  )
  .get('/web/:language{en|ko}/middleware/account/:page{point|wallet|invoice}/', c =>
    answer(c, c.req.param('page') as PageName),
  )
  .on(['GET', 'POST'], '/web/:language{en|ko}/account/:page{point|wallet|invoice}', c => {
    const { id = '', user_id } = c.req.query()
    if (user_id !== undefined) return enter(c, 'point', id, user_id)
    return answer(c, c.req.param('page') as PageName)
  })
