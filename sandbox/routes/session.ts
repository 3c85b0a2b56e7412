import { Hono } from 'hono'
import { bodyOf, ok, refuse, type SandboxEnv } from '../answers'
import { endSession, endSessionsOf, newToken, signedIn, tokenOf } from '../sessions'
import { follows } from '../world/follows'
import { knownPerson, redeem } from '../world/grants'
import { keys } from '../world/keys'
import { checkCode, sendCode } from '../world/mail'
import { findByEmail, isNameTaken, newUser, users, type User } from '../world/users'
import { now, type World } from '../world/world'

const exchangeNetworks = ['binance', 'okx', 'coinbase']
const socialNetworks = ['gmail', 'facebook', 'kakaotalk', 'apple']

const signInResult = (world: World, user: User, isFirst = false) => ({
  user_id: user.id,
  access_token: newToken(world, user),
  is_first: isFirst,
  success: true,
})

function addUser(world: World, user: Partial<User>) {
  // Both give a past to everyone they find when they are first asked for.
  keys(world)
  follows(world)
  const id = String(Math.max(...[...users(world).keys()].map(Number)) + 1)
  const added = newUser({ id, name: `Trader${id}`, createdAt: now(), ...user })
  users(world).set(id, added)
  return added
}

/** Someone whom another service vouches for; exchanges and Kakao tell no e-mail address. */
function signInFrom(world: World, network: string, token?: string) {
  const known = redeem(world, network, 'login', token).isKnown && knownPerson(world, network)
  if (known) return signInResult(world, known)
  const user = addUser(world, { network })
  if (['gmail', 'apple', 'facebook'].includes(network)) user.email = `new${user.id}@example.com`
  return signInResult(world, user, true)
}

type ForeignSignIn = { access_token: string; code: string; redirect_url: string }
type Credentials = { email: string; password: string; code: string; name: string }

export const api = new Hono<SandboxEnv>()
  .post('/signin/email', async c => {
    const { email, password, code, name } = await bodyOf<Credentials>(c)
    if (!email || (!password && !code)) refuse(5004)
    const { world } = c.var
    const user = findByEmail(world, email)
    if (!code) {
      return user?.password && user.password === password
        ? ok(signInResult(world, user))
        : refuse(5011)
    }
    // The code stays good while a registration is refused for its name.
    checkCode(world, email, 'sign-in', code, true)
    if (user) {
      checkCode(world, email, 'sign-in', code)
      // Who has the code has the address.
      user.emailConfirmed = true
      return ok(signInResult(world, user))
    }
    if (!name) refuse(5007)
    if (isNameTaken(world, name)) refuse(5012)
    checkCode(world, email, 'sign-in', code)
    return ok(signInResult(world, addUser(world, { email, name }), true))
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
    const { access_token, code, redirect_url } = await bodyOf<ForeignSignIn>(c)
    if (![...exchangeNetworks, ...socialNetworks].includes(network)) return c.notFound()
    // An exchange's code is good only with the address to which it was returned.
    const needsAddress = network === 'binance' || network === 'okx'
    if (needsAddress && redirect_url !== `qor://login/${network}`) refuse(5006)
    return ok(signInFrom(c.var.world, network, access_token || code))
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
    Object.assign(user, { password, emailConfirmed: true })
    endSessionsOf(c.var.world, user)
    return ok(signInResult(c.var.world, user))
  })

  .post('/logout', c => {
    signedIn(c)
    endSession(c.var.world, tokenOf(c))
    return ok({ success: true })
  })
  .post('/refresh/token', c =>
    ok({ refresh_token: `refresh-${newToken(c.var.world, signedIn(c))}` }),
  )
  .post('/firebase', c => {
    signedIn(c)
    return ok({ success: true })
  })
