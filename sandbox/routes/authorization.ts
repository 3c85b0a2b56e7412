import { Hono } from 'hono'
import { html, raw } from 'hono/html'
import type { SandboxContext, SandboxEnv } from '../answers'
import { page } from '../page'
import { exchanges } from '../world/exchanges'
import { issue, knownPerson, networkOf, redeem, type Grant } from '../world/grants'

type Purpose = Grant['purpose']

/** How the exchanges lead back to the app, where one differs from "qor://login/binance". */
const returns: Record<string, Record<Purpose, string>> = {
  okex: { login: 'qor://login/okx', register: 'qor://register/okx' },
  coinbase: {
    login: 'qor://x?link=coinbase_login',
    register: 'qor://x?link=coinbase_api_connect',
  },
}

/** The page that the person comes from: named in the address, or else by the browser. */
function appOrigin(c: SandboxContext) {
  const from = c.req.query('app') ?? c.req.header('referer') ?? ''
  const { protocol, origin } = URL.canParse(from) ? new URL(from) : {}
  return protocol === 'http:' || protocol === 'https:' ? origin : undefined
}

const choices = {
  known: 'Allow as known',
  new: 'Allow as new',
  deny: 'Deny',
  state: 'Wrong state',
  used: 'Used code',
  unverified: 'Without KYC',
}
type Choice = keyof typeof choices

/** Only an exchange that makes the key itself asks who the person is. */
const choicesFor = (exchange: string, purpose: string) =>
  Object.entries(choices).filter(
    ([choice]) => choice !== 'unverified' || (purpose === 'register' && exchange !== 'coinbase'),
  )

function answerOf(c: SandboxContext, grant: Grant, choice: Choice): Record<string, string> {
  const { world } = c.var
  const state = c.req.query('state') ?? ''
  if (choice === 'deny') return { error: 'access_denied', state }
  const code = issue(world, grant)
  if (choice === 'used') redeem(world, grant.network, grant.purpose, code)
  return { code, state: choice === 'state' ? crypto.randomUUID() : state }
}

const exchangePages = new Hono<SandboxEnv>()
  .get('/authorize/:exchange/:purpose{login|register}', c => {
    const { exchange: name, purpose } = c.req.param()
    const exchange = exchanges(c.var.world).find(listed => listed.name === name && listed.oauth)
    if (!exchange) return c.notFound()
    const known = knownPerson(c.var.world, networkOf(name))?.name
    const query = new URLSearchParams({
      state: c.req.query('state') ?? '',
      app: appOrigin(c) ?? '',
    })
    return c.html(
      page(
        exchange.displayName,
        html`<h1>
            ${
              purpose === 'login'
                ? `Sign in to Quillorn with ${exchange.displayName}?`
                : `Let Quillorn read your ${exchange.displayName} account?`
            }
          </h1>
          <p>
            ${
              purpose === 'login'
                ? `Known is ${known}, new is somebody whom Quillorn hasn’t met.`
                : 'Known is an account with money on it, new an empty one.'
            }
          </p>
          <form method="post" action="?${query.toString()}">
            ${choicesFor(name, purpose).map(
              ([choice, label]) =>
                html`<button
                  name="choice"
                  value="${choice}"
                  class="${choice === 'known' ? 'main' : ''}"
                >
                  ${label}
                </button>`,
            )}
          </form>`,
        exchange.displayName,
      ),
    )
  })
  .post('/authorize/:exchange/:purpose{login|register}', async c => {
    const exchange = c.req.param('exchange')
    const purpose = c.req.param('purpose') as Purpose
    const { choice } = (await c.req.parseBody()) as { choice: Choice }
    const grant = {
      network: networkOf(exchange),
      purpose,
      isKnown: choice !== 'new',
      isUnverified: choice === 'unverified',
    }
    const start = returns[exchange]?.[purpose] ?? `qor://${purpose}/${exchange}`
    const answer = new URLSearchParams(answerOf(c, grant, choice)).toString()
    const link = `${start}${start.includes('?') ? '&' : '?'}${answer}`
    const origin = appOrigin(c)
    // A phone takes the app's own address; a browser page has return.html in its place.
    return c.redirect(origin ? `${origin}/return.html?link=${encodeURIComponent(link)}` : link, 303)
  })

const socialNetworks: Record<string, string> = {
  gmail: 'Google',
  apple: 'Apple',
  kakaotalk: 'Kakao',
  facebook: 'Facebook',
}

const dialogStyle = raw(`<style>
  :root { color-scheme: normal; }
  body { display: grid; place-content: center; grid-template-columns: min(20rem, 88vw); min-height: 100vh; max-width: none; padding: 0; background: rgb(0 0 0 / 0.55); }
  main { padding: 1.5rem; border-radius: 1rem; color: #1c1c1d; background: #fff; }
  header { display: none; }
  button { border-color: #e3e8ee; }
  button:hover { background: #f3f5f7; }
</style>`)

const dialogScript = (origin: string) =>
  raw(`<script>
  const tell = answer => parent.postMessage(answer, ${JSON.stringify(origin)})
  const allow = async person => {
    const answer = await fetch('', { method: 'POST', body: new URLSearchParams({ person }) })
    tell({ outcome: 'allowed', token: (await answer.json()).token })
  }
  const answers = {
    known: () => allow('known'),
    new: () => allow('new'),
    cancel: () => tell({ outcome: 'cancelled' }),
    none: () => tell({ outcome: 'allowed', token: '' }),
    fail: () => tell({ outcome: 'failed' }),
  }
  for (const button of document.querySelectorAll('button')) button.onclick = answers[button.value]
</script>`)

/** The sign-in windows of the social networks. The app's page shows one in a frame, which tells it the outcome. */
const socialDialogs = new Hono<SandboxEnv>()
  .get('/authorize/:network', c => {
    const network = c.req.param('network')
    const name = socialNetworks[network]
    const origin = appOrigin(c)
    if (!name || !origin) return c.notFound()
    const known = knownPerson(c.var.world, network)?.name
    return c.html(
      page(
        name,
        html`${dialogStyle}
          <main role="dialog" aria-label="${name}">
            <h1>${name}</h1>
            <button value="known" class="main">${known}</button>
            <button value="new">New person</button>
            <button value="cancel">Cancel</button>
            <button value="none">No token</button>
            <button value="fail">Fail</button>
          </main>
          ${dialogScript(origin)}`,
      ),
    )
  })
  .post('/authorize/:network', async c => {
    const network = c.req.param('network')
    if (!socialNetworks[network]) return c.notFound()
    const { person } = await c.req.parseBody()
    const grant: Grant = { network, purpose: 'login', isKnown: person === 'known' }
    return c.json({ token: issue(c.var.world, grant) })
  })

export const site = new Hono<SandboxEnv>().route('/', exchangePages).route('/', socialDialogs)
