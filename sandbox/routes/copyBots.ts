import { Hono } from 'hono'
import { components } from '../../src/i18n/messages/components'
import { CopyTrading } from '../../src/i18n/messages/CopyTrading'
import { bodyOf, languageOf, ok, refuse, type SandboxContext, type SandboxEnv } from '../answers'
import { ownKey, signedIn, viewerOf } from '../sessions'
import { copierStatsFor } from '../world/copierStats'
import { botDetail, botRecord, endedBotRecord } from '../world/copyBotRecords'
import {
  botOn,
  bots,
  endBot,
  isRunning,
  pauseBot,
  resumeBot,
  startBot,
  type Bot,
  type BotSettings,
} from '../world/copyBots'
import { copyKeyRecord, futuresBalance, needsFixedIp } from '../world/copyKeys'
import { copyTerms, termsVersion } from '../world/copyTerms'
import { historyOfCopy } from '../world/history'
import { unpaidFor, unpaidOf } from '../world/invoices'
import { keys, keysOf } from '../world/keys'
import { leaders } from '../world/leaders'
import { notify } from '../world/notifications'
import { closePositions, takeOverPositions } from '../world/positions'
import { isManager } from '../world/profiles'

/** A bot of the user who asks, by its own id; pages and push messages also name its key. */
function ownBot(c: SandboxContext, id = '', isKeyKnown = false): Bot {
  const user = signedIn(c)
  const own = bots(c.var.world).filter(bot => bot.userId === user.id)
  const named = own.find(bot => bot.id === id)
  const onKey = isKeyKnown ? own.findLast(bot => bot.keyId === id) : undefined
  const bot = named ?? botOn(c.var.world, onKey?.keyId ?? '') ?? onKey ?? refuse(6011)
  return bot.endedAt ? refuse(5034) : bot
}

/** Notes for its owner what has become of a bot. */
function tell(c: SandboxContext, { id, userId, leader, endedAt }: Bot, type: string) {
  const link = endedAt ? `link=copy_leader&id=${leader.id}` : `link=copy_bot&id=${id}`
  notify(c.var.world, userId, { type, data: { leader_name: leader.name }, link, icon: 'robot' })
}

/** Off, or within its range. */
const isPercentage = (value: unknown, most: number) =>
  value === 0 || (typeof value === 'number' && value >= 3 && value <= most)
const isStopLoss = (value: unknown) => isPercentage(value, 100)
const isTakeProfit = (value: unknown) => isPercentage(value, 1000)

type Order = {
  key_id: string
  name: string
  type: string
  copy_key_id: string
  terms_version: string
  settings: BotSettings
}
type StatusChange = { id: string; status: string; close_position: boolean }
type OptionChange = { id: string; stop_loss: number; take_profit: number }

/** Refuses an order that lacks something or names what there isn't. */
function readOrder(c: SandboxContext, { key_id = '', copy_key_id = '', ...order }: Partial<Order>) {
  if (!key_id || !copy_key_id || !order.name || !order.settings) refuse(5004)
  const { mirror, stop_loss, take_profit } = order.settings
  const isWhole = typeof mirror === 'boolean' && isStopLoss(stop_loss) && isTakeProfit(take_profit)
  const key = ownKey(c, key_id)
  if (!isWhole || order.type !== 'copybot') refuse(5000)
  if (order.terms_version !== termsVersion) refuse(5000, newTermsText[languageOf(c)])
  const leader = leaders(c.var.world).get(copy_key_id) ?? refuse(5026)
  return { key, leader, settings: order.settings }
}

/** Refuses whatever a leader can't be copied with, and tells the bot that is resumed if there is one. */
function checkOrder(c: SandboxContext, order: Partial<Order>) {
  const { world } = c.var
  const user = signedIn(c)
  const { key, leader, settings } = readOrder(c, order)
  const bot = botOn(world, key.id)
  const isResumed = bot !== undefined && bot.leader.id === leader.id && !isRunning(bot)
  if (unpaidFor(world, user.id).length > 0 || bot?.isBilling)
    refuse(5000, CopyTrading['CopyTrading.Trading.List.invoice.text'][languageOf(c)])
  if (!isResumed && key.exchange !== leader.exchange)
    refuse(5000, components['components.ApiKeySelector.error.exchange'][languageOf(c)])
  if (isResumed && bot.cantResumeReason?.length) refuse(5026)
  if ((bot && !isResumed) || key.hasAutobot) refuse(6007)
  if (leaders(world).has(key.id)) refuse(6014)
  if (!isResumed && leader.copiers >= leader.maxCopiers) refuse(6012)
  if (!key.isActive) refuse(6002)
  if (!key.mayTrade || (needsFixedIp(world, key) && !key.hasFixedIp)) refuse(5037)
  if (futuresBalance(key) < leader.minBalance) refuse(6010)
  // A copy keeps its leader's proportions, and an empty key has none.
  const leaderBalance = keys(world).get(leader.id)!.balance
  if (leaderBalance === 0 || leaderBalance / futuresBalance(key) > highestRatio) refuse(6001)
  return { key, leader, settings, bot: isResumed ? bot : undefined }
}

const highestRatio = 1000

const newTermsText = {
  en: 'The terms have changed. Please read them again.',
  ko: '약관이 변경되었습니다. 다시 확인해 주세요.',
}

export const api = new Hono<SandboxEnv>()
  .get('/copier/mine', c => {
    const { id } = signedIn(c)
    const living = bots(c.var.world).filter(bot => bot.userId === id && !bot.endedAt)
    return ok({ bots: living.map(bot => botRecord(c.var.world, bot)) })
  })
  .get('/copier/previous', c => {
    const user = signedIn(c)
    const id = c.req.query('user_id') ?? user.id
    if (id !== user.id && !isManager(user)) refuse(5024)
    const ended = bots(c.var.world)
      .filter(bot => bot.userId === id && bot.endedAt)
      .toSorted((a, b) => b.endedAt! - a.endedAt!)
    return ok(ended.map(bot => endedBotRecord(c.var.world, bot)))
  })
  .get('/copier/info/:id', c => ok(botDetail(c.var.world, ownBot(c, c.req.param('id'), true))))
  .get('/copier/history/:id', c => {
    const bot = ownBot(c, c.req.param('id'), true)
    const start = Number(c.req.query('o')) || 0
    const orders = historyOfCopy(c.var.world, bot)
    return ok(orders.slice(start, start + (Number(c.req.query('l')) || 30)))
  })

  .get('/copier/keys/:key', c => {
    const { id } = signedIn(c)
    const leader = leaders(c.var.world).get(c.req.query('leader') ?? '') ?? refuse(5026)
    const wanted = c.req.param('key')
    const own = keysOf(c.var.world, id).filter(key => wanted === 'all' || key.id === wanted)
    return ok(own.map(key => copyKeyRecord(c.var.world, key, leader)))
  })
  .get('/copier/terms', c => {
    signedIn(c)
    return ok({ version: termsVersion, terms: copyTerms[languageOf(c)] })
  })
  .get('/copier/stats', c => ok(copierStatsFor(viewerOf(c)?.id)))

  .post('/bot/create', async c => {
    const { key, leader, settings, bot: stopped } = checkOrder(c, await bodyOf<Order>(c))
    const bot = stopped ?? startBot(c.var.world, key.id, leader, settings)
    if (stopped) resumeBot(stopped, settings)
    if (settings.mirror) takeOverPositions(c.var.world, bot)
    tell(c, bot, 'bot.create')
    return ok({ id: bot.id })
  })
  .post('/copier/update', async c => {
    const { id, ...option } = await bodyOf<OptionChange>(c)
    const bot = ownBot(c, id)
    const [name = '', ...others] = Object.keys(option)
    const isAllowed = { stop_loss: isStopLoss, take_profit: isTakeProfit }[name]
    const value = option[name as keyof typeof option]
    if (others.length > 0 || !isRunning(bot) || !isAllowed?.(value)) refuse(5000)
    bot.settings = { ...bot.settings, ...option }
    return ok({ success: true })
  })
  .post('/bot/status', async c => {
    const { id, status, close_position } = await bodyOf<StatusChange>(c)
    const bot = ownBot(c, id)
    // Only a running bot stops, and only one that owes nothing is unlinked.
    const isOwing = bot.isBilling || unpaidOf(c.var.world, bot) !== undefined
    const isPossible = isRunning(bot) ? status === 'pause' : status === 'delete' && !isOwing
    if (typeof close_position !== 'boolean' || !isPossible) refuse(5000)
    if (close_position) closePositions(c.var.world, bot.keyId)
    if (status === 'pause') pauseBot(bot, 'user-self')
    else endBot(bot)
    tell(c, bot, status === 'pause' ? 'bot.stop' : 'bot.unlink')
    return ok({ success: true })
  })
