import { Hono } from 'hono'
import { bodyOf, languageOf, ok, refuse, type SandboxContext, type SandboxEnv } from '../answers'
import { signedIn } from '../sessions'
import { bots } from '../world/copyBots'
import { exchanges } from '../world/exchanges'
import { redeem } from '../world/grants'
import { keyRecord, keys, keysOf, newKey, type Key } from '../world/keys'
import { leaders } from '../world/leaders'
import { leaguesThrough } from '../world/leagues'
import { assetsOn } from '../world/portfolios'
import { isManager } from '../world/profiles'
import type { User } from '../world/users'

type KeyEntry = {
  exchange: string
  name: string
  access_key: string
  secret_key: string
  pass_phrase: string
}

type KeyEdit = Partial<KeyEntry> & { id: string; symbol: string; buy_average: number }

function ownKey(c: SandboxContext, id = ''): Key {
  const user = signedIn(c)
  const key = keys(c.var.world).get(id)
  return key?.userId === user.id ? key : refuse(5000)
}

/** Refuses what no exchange would take, and a key that someone has connected already. */
function checkEntry(c: SandboxContext, entry: Partial<KeyEntry>) {
  const exchange =
    exchanges(c.var.world).find(({ name }) => name === entry.exchange) ?? refuse(5035)
  if (!entry.access_key) refuse(5004)
  if ([...keys(c.var.world).values()].some(key => key.apiKey === entry.access_key)) refuse(5010)
  return exchange
}

function addKey(c: SandboxContext, user: User, entry: Partial<KeyEntry>, balance = 2500) {
  const all = keys(c.var.world)
  const id = `k${user.id}-${crypto.randomUUID().slice(0, 8)}`
  const { exchange = '', name = '', access_key: apiKey = '' } = entry
  all.set(id, newKey({ id, userId: user.id, exchange, name, apiKey, balance }))
  return id
}

/** What is on the account that was opened to the service at an exchange; a new one is empty. */
const balanceBehind = (c: SandboxContext, network = '', code?: string) =>
  redeem(c.var.world, network, 'register', code).isKnown ? 2500 : 0

export const api = new Hono<SandboxEnv>()
  .get('/user/keys/:id', c => {
    const user = signedIn(c)
    const id = c.req.param('id')
    if (id !== user.id && !isManager(user)) refuse(5024)
    return ok(keysOf(c.var.world, id).map(key => keyRecord(c.var.world, key)))
  })
  .post('/key/check', async c => {
    signedIn(c)
    const entry = await bodyOf<KeyEntry>(c)
    const exchange = checkEntry(c, entry)
    const isValid =
      Boolean(entry.secret_key) && (!exchange.passPhrase || Boolean(entry.pass_phrase))
    return ok({
      can_add: isValid,
      is_valid: isValid,
      can_see_transfers: true,
      has_order_permission: true,
      ip_set: true,
      pro_ip_set: true,
      missing_permissions: [],
    })
  })
  .post('/key', async c => {
    const user = signedIn(c)
    const entry = await bodyOf<KeyEntry>(c)
    checkEntry(c, entry)
    // With Coinbase a key is what its authorization page returned.
    const isAuthorized = entry.exchange === 'coinbase' && !entry.secret_key
    const balance = isAuthorized ? balanceBehind(c, 'coinbase', entry.access_key) : undefined
    return ok({ key: { id: addKey(c, user, entry, balance) } })
  })
  .post('/key/oauth', async c => {
    const user = signedIn(c)
    const { exchange, code } = await bodyOf<{ exchange: string; code: string }>(c)
    const entry = { exchange, access_key: code }
    checkEntry(c, entry)
    const network = exchange === 'okex' ? 'okx' : exchange
    return ok({ key_id: addKey(c, user, entry, balanceBehind(c, network, code)) })
  })
  .post('/key/edit', async c => {
    const edit = await bodyOf<KeyEdit>(c)
    const key = ownKey(c, edit.id)
    if (edit.access_key !== undefined && edit.access_key !== key.apiKey) {
      checkEntry(c, { exchange: key.exchange, access_key: edit.access_key })
      Object.assign(key, { apiKey: edit.access_key, isActive: true })
    }
    if (edit.name !== undefined) key.name = edit.name
    const asset = assetsOn(c.var.world, key).find(({ symbol }) => symbol === edit.symbol)
    if (asset && edit.buy_average !== undefined) {
      const initial = asset.amount * edit.buy_average
      const pnl = asset.current_value - initial
      Object.assign(asset, {
        avg_buy_price: edit.buy_average,
        initial_value: initial,
        pnl,
        profit: initial === 0 ? 0 : (pnl / initial) * 100,
        is_edit: true,
      })
    }
    return ok({ success: true })
  })
  .get('/key/delete/:id', c => {
    const key = ownKey(c, c.req.param('id'))
    const { id } = key
    const leader = leaders(c.var.world).get(id)
    return ok({
      is_copybot: bots(c.var.world).some(bot => bot.keyId === id && !bot.endedAt),
      is_copy_leader: Boolean(leader),
      copier: leader?.copiers ?? 0,
      is_autobot: false,
      affected_league: leaguesThrough(c.var.world, key).map(({ name }) => name[languageOf(c)]),
    })
  })
  .delete('/key/:id', c => {
    const key = ownKey(c, c.req.param('id'))
    const { id, userId } = key
    if (bots(c.var.world).some(bot => bot.keyId === id && !bot.endedAt)) refuse(5032)
    for (const league of leaguesThrough(c.var.world, key)) {
      league.members.delete(userId)
      league.removed.add(userId)
    }
    keys(c.var.world).delete(id)
    leaders(c.var.world).delete(id)
    return ok({ success: true })
  })
