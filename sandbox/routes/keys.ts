import { Hono } from 'hono'
import { bodyOf, languageOf, ok, refuse, type SandboxContext, type SandboxEnv } from '../answers'
import { openTrader, ownKey, signedIn } from '../sessions'
import { bots } from '../world/copyBots'
import { exchanges } from '../world/exchanges'
import { networkOf, redeem } from '../world/grants'
import { accessKey, keyRecord, keys, keysOf, newKey, pastOwners, type Key } from '../world/keys'
import { leaders } from '../world/leaders'
import { changeFace, stopLeading, type LeaderFace } from '../world/leading'
import { leaguesThrough } from '../world/leagues'
import { assetsOn, setEntryPrice } from '../world/portfolios'
import { checkTypedKey, gapsOf } from '../world/typedKeys'
import { randomFrom } from '../world/world'

type KeyEntry = {
  exchange: string
  name: string
  access_key: string
  secret_key: string
  pass_phrase: string
}

type KeyEdit = Partial<KeyEntry & LeaderFace> & { id: string; symbol: string; buy_average: string }

const longestName = 25

const exchangeNamed = (c: SandboxContext, name?: string) =>
  exchanges(c.var.world).find(exchange => exchange.name === name) ?? refuse(5035)

function refuseConnected(c: SandboxContext, apiKey: string) {
  if ([...keys(c.var.world).values()].some(key => key.apiKey === apiKey)) refuse(5010)
}

function checkName(name = '') {
  if (name.length > longestName) refuse(5000)
}

function addKey(c: SandboxContext, key: Partial<Key> & Pick<Key, 'exchange'>) {
  const { id: userId } = signedIn(c)
  const id = `k${userId}-${crypto.randomUUID().slice(0, 8)}`
  keys(c.var.world).set(id, newKey(c.var.world, { ...key, id, userId }))
  return id
}

/** What an exchange opened to the service on its authorization page; it makes the key itself. */
function openedKey(c: SandboxContext, exchange: string, code?: string) {
  const { isKnown, isUnverified } = redeem(c.var.world, networkOf(exchange), 'register', code)
  if (isUnverified) refuse(5069)
  return {
    exchange,
    apiKey: accessKey(randomFrom(crypto.randomUUID())),
    // The account of a new person is empty.
    balance: isKnown ? 2500 : 0,
  }
}

export const api = new Hono<SandboxEnv>()
  .get('/user/keys/:id', c => {
    const { id } = openTrader(c, c.req.param('id'))
    return ok(
      keysOf(c.var.world, id).map(key => ({
        id: key.id,
        name: key.name,
        exchange: key.exchange,
        is_active: key.isActive,
        latest_balance: key.balance,
        is_copybot: hasCopyBot(c, key),
        is_leader: leaders(c.var.world).has(key.id),
      })),
    )
  })
  .post('/key/check', async c => {
    signedIn(c)
    const entry = await bodyOf<KeyEntry>(c)
    const { passPhrase } = exchangeNamed(c, entry.exchange)
    if (!entry.access_key) refuse(5004)
    refuseConnected(c, entry.access_key)
    const isWhole = entry.secret_key && (!passPhrase || entry.pass_phrase)
    return ok(checkTypedKey(c.var.world, isWhole ? entry.access_key : 'invalid'))
  })
  .post('/key', async c => {
    signedIn(c)
    const entry = await bodyOf<KeyEntry>(c)
    const { name: exchange, passPhrase } = exchangeNamed(c, entry.exchange)
    const { name = '', access_key: apiKey, secret_key: secret } = entry
    if (!apiKey) refuse(5004)
    checkName(name)
    // With Coinbase a key may be what its authorization page returned.
    if (exchange === 'coinbase' && !secret) {
      return ok({ key: { id: addKey(c, { name, ...openedKey(c, exchange, apiKey) }) } })
    }
    if (!secret || (passPhrase && !entry.pass_phrase)) refuse(5004)
    refuseConnected(c, apiKey)
    const gaps = gapsOf(c.var.world, apiKey)
    return ok({ key: { id: addKey(c, { exchange, name, apiKey, balance: 2500, ...gaps }) } })
  })
  .post('/key/oauth', async c => {
    const user = signedIn(c)
    const { exchange = '', code } = await bodyOf<{ exchange: string; code: string }>(c)
    if (!['binance', 'okex'].includes(exchange)) refuse(5035)
    const key = openedKey(c, exchange, code)
    const isThere = keysOf(c.var.world, user.id).some(
      other => other.isFast && other.exchange === exchange,
    )
    if (isThere) refuse(5066)
    return ok({ key_id: addKey(c, { ...key, isFast: true }) })
  })
  .post('/key/edit', async c => {
    const edit = await bodyOf<KeyEdit>(c)
    const key = ownKey(c, edit.id)
    const { name, access_key: apiKey, secret_key: secret, symbol, buy_average: price } = edit
    checkName(name)
    changeFace(c.var.world, key, signedIn(c), edit)
    if (price !== undefined) {
      // A price that is no plain decimal text could set anything.
      if (typeof price !== 'string' || !/^\d+(\.\d+)?$/.test(price)) refuse(5000)
      const held = assetsOn(c.var.world, key).filter(
        asset => asset.symbol === symbol && !asset.is_position && !asset.is_base,
      )
      if (held.length === 0) refuse(5000)
      for (const asset of held) setEntryPrice(asset, Number(price) || undefined)
    }
    if (apiKey && apiKey !== key.apiKey) {
      if (!secret) refuse(5004)
      refuseConnected(c, apiKey)
      // Only a new key of the same account can take the old one's place.
      if (apiKey.startsWith('other') || apiKey.startsWith('invalid')) refuse(5029)
      Object.assign(key, { apiKey, missingPermissions: [], ...gapsOf(c.var.world, apiKey) })
    }
    if (secret) key.isActive = true
    if (name !== undefined) key.name = name
    return ok({ success: true })
  })
  .post('/key/refresh', async c => {
    const { key_id } = await bodyOf<{ key_id: string[] }>(c)
    if (!Array.isArray(key_id)) refuse(5000)
    // A key in error can't be read.
    const read = key_id.map(id => ownKey(c, id)).filter(key => key.isActive)
    return ok(read.map(keyRecord))
  })
  .get('/key/delete/:id', c => {
    const key = ownKey(c, c.req.param('id'))
    const { id } = key
    const leader = leaders(c.var.world).get(id)
    return ok({
      is_copybot: hasCopyBot(c, key),
      is_copy_leader: Boolean(leader),
      copier: leader?.copiers ?? 0,
      is_autobot: key.hasAutobot,
      affected_league: leaguesThrough(c.var.world, key).map(({ name }) => name[languageOf(c)]),
    })
  })
  .delete('/key/:id', c => {
    const key = ownKey(c, c.req.param('id'))
    const { id, userId } = key
    const leader = leaders(c.var.world).get(id)
    if (hasCopyBot(c, key) || leader?.copiers) refuse(5032)
    for (const league of leaguesThrough(c.var.world, key)) {
      league.members.delete(userId)
      league.removed.add(userId)
    }
    if (leader) stopLeading(c.var.world, leader)
    keys(c.var.world).delete(id)
    pastOwners(c.var.world).add(userId)
    return ok({ success: true })
  })

const hasCopyBot = (c: SandboxContext, { id }: Key) =>
  bots(c.var.world).some(bot => bot.keyId === id && !bot.endedAt)
