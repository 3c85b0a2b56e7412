import { Hono } from 'hono'
import { html } from 'hono/html'
import { bodyOf, ok, refuse, type SandboxEnv } from '../answers'
import { endSession, newToken, signedIn, tokenOf } from '../sessions'
import { checkCode, mails, sendCode } from '../world/mail'
import { findByEmail, isNameTaken, newUser, users, type User } from '../world/users'
import { now, type World } from '../world/world'

const exchangeNetworks = ['binance', 'okx', 'coinbase']
const socialNetworks = ['gmail', 'facebook', 'kakaotalk', 'apple']

const signInResult = (user: User, isFirst = false) => ({
  user_id: user.id,
  access_token: newToken(user),
  is_first: isFirst,
  success: true,
})

function addUser(world: World, user: Partial<User>) {
  const id = String(Math.max(...[...users(world).keys()].map(Number)) + 1)
  const added = newUser({ id, name: `Trader${id}`, createdAt: now(), ...user })
  users(world).set(id, added)
  return added
}

/** Someone who comes from another service: the token or code that it gave names the person. */
function signInFrom(world: World, network: string, credential = '') {
  if (credential === '') refuse(5006)
  const email = credential.includes('@') ? credential : `${credential}@${network}.example`
  const known = findByEmail(world, email)
  return signInResult(known ?? addUser(world, { email, network }), !known)
}

type Credentials = { email: string; password: string; code: string; name: string }

export const api = new Hono<SandboxEnv>()
  .post('/signin/email', async c => {
    const { email, password, code, name } = await bodyOf<Credentials>(c)
    if (!email || (!password && !code)) refuse(5004)
    const { world } = c.var
    const user = findByEmail(world, email)
    if (!code) {
      return user?.password && user.password === password ? ok(signInResult(user)) : refuse(5011)
    }
    // The code stays good while a registration is refused for its name.
    checkCode(world, email, 'sign-in', code, true)
    if (user) {
      checkCode(world, email, 'sign-in', code)
      return ok(signInResult(user))
    }
    if (!name) refuse(5007)
    if (isNameTaken(world, name)) refuse(5012)
    checkCode(world, email, 'sign-in', code)
    return ok(signInResult(addUser(world, { email, name }), true))
  })
  .post('/signin/email-check', async c => {
    const { email } = await bodyOf<Credentials>(c)
    if (!email) refuse(5004)
    const user = findByEmail(c.var.world, email)
    return ok({ is_new_user: !user, has_password: Boolean(user?.password) })
  })
  .post('/signin/code', async c => {
    const { email } = await bodyOf<Credentials>(c)
    if (!email) refuse(5004)
    sendCode(c.var.world, email, 'sign-in')
    return ok({ success: true })
  })
  .post('/signin/:network', async c => {
    const network = c.req.param('network')
    const { access_token, code } = await bodyOf<{ access_token: string; code: string }>(c)
    if (exchangeNetworks.includes(network)) return ok(signInFrom(c.var.world, network, code))
    if (socialNetworks.includes(network)) return ok(signInFrom(c.var.world, network, access_token))
    return c.notFound()
  })

  .get('/password/reset/:email', c => {
    const email = c.req.param('email')
    if (!findByEmail(c.var.world, email)) refuse(5007)
    sendCode(c.var.world, email, 'password')
    return ok({ success: true })
  })
  .post('/password/reset/check', async c => {
    const { email = '', code } = await bodyOf<Credentials>(c)
    checkCode(c.var.world, email, 'password', code, true)
    return ok({ success: true })
  })
  .post('/password/reset', async c => {
    const { email = '', code, password = '' } = await bodyOf<Credentials>(c)
    const user = findByEmail(c.var.world, email) ?? refuse(5007)
    if (password.length < 8) refuse(5003)
    checkCode(c.var.world, email, 'password', code)
    user.password = password
    return ok(signInResult(user))
  })

  .post('/logout', c => {
    signedIn(c)
    endSession(c.var.world, tokenOf(c))
    return ok({ success: true })
  })
  .post('/refresh/token', c => ok({ refresh_token: `refresh-${newToken(signedIn(c))}` }))
  .post('/firebase', c => {
    signedIn(c)
    return ok({ success: true })
  })

/** The codes that the service sent; a person reads the page, a test asks for `?format=json`. */
export const site = new Hono<SandboxEnv>().get('/__sandbox/mail', c => {
  const sent = mails(c.var.world).toReversed()
  if (c.req.query('format') === 'json') return c.json(sent)
  return c.html(
    html`<!doctype html>
      <meta charset="utf-8" />
      <meta name="viewport" content="width=device-width, initial-scale=1" />
      <title>Codes that were sent</title>
      <style>
        :root {
          color-scheme: light dark;
          font:
            16px/1.6 system-ui,
            sans-serif;
        }
        td {
          padding-right: 1.5rem;
        }
      </style>
      <h1>Codes that were sent</h1>
      ${sent.length === 0 ? html`<p>None yet.</p>` : ''}
      <table>
        ${sent.map(
          ({ to, purpose, code, at }) =>
            html`<tr>
              <td><strong>${code}</strong></td>
              <td>${to}</td>
              <td>${purpose}</td>
              <td>${new Date(at * 1000).toLocaleTimeString()}</td>
            </tr>`,
        )}
      </table>`,
  )
})
