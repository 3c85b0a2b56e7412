import { keys, type Key } from './keys'
import { leaders, type Leader } from './leaders'
import { daysOn } from './performance'
import { samplePersonOf } from './samplePeople'
import { users } from './users'
import { daysAgo, daySeconds, now, part, round, type World } from './world'

export type BotSettings = { mirror: boolean; stop_loss: number; take_profit: number }

type PauseReason =
  | 'user-self'
  | 'stop-loss'
  | 'take-profit'
  | 'unpaid-invoice'
  | 'leader-left'
  | 'user-balance'
  | 'user-key'
  | 'no-pro-ip'
  | 'period-ended'

/** A bot that repeats a leader's trades on a user's key. Money is in US dollars, times are in seconds. */
export type Bot = {
  id: string
  /** What invoices and earnings call it. */
  billingId: string
  userId: string
  keyId: string
  leader: Leader
  settings: BotSettings
  startedAt: number
  /** Why it copies nothing now; a running bot has no reason. */
  pauseReason?: PauseReason
  pausedAt?: number
  /** When the user unlinked it, which is for good. */
  endedAt?: number
  initialBalance: number
  deposit: number
  withdraw: number
  earning: number
  /** The part of it that has come since the world began. */
  gained: number
  nextInvoiceAt?: number
  /** Below nothing after a loss, for which there is no invoice. */
  nextInvoiceAmount: number
  /** Its last period has ended, and the invoice for it is being prepared. Left out, the service doesn't tell. */
  isBilling?: boolean
  /** When that invoice comes; a sample bot's never does. */
  billedAt?: number
  cantResumeReason?: string | string[]
  /** Earlier losses with this leader that have to be made good before the leader is paid. */
  owedEarning: number
  /** What has to be made good after a resume. */
  nextOwedEarning: number
  /** How many orders a sample bot has made, where they aren't its leader's. */
  orders?: number
  /** What a sample bot was billed for before the world began. */
  invoices?: SampleInvoice[]
}

/** One period that was billed; times are in days before the world began. */
type SampleInvoice = {
  profit: number
  /** When the period ended and the invoice was made. */
  made: number
  paid?: number
  /** What has been paid of one that isn't settled. */
  paidPart?: number
  discount?: number
  /** Somebody else who is asked to pay it too. */
  payer?: string
}

/** A bot of a sample person; its times are in days before the world began. */
export type SampleBot = Partial<
  Omit<Bot, 'id' | 'leader' | 'startedAt' | 'pausedAt' | 'endedAt'>
> & {
  started: number
  paused?: number
  ended?: number
  /** The place of its key among the person's, counted from 1; its own place unless told. */
  key?: number
  /** The leading key that it copies; one at the same exchange unless told. */
  leader?: string
  /** Hours until the next invoice. */
  dueIn?: number
}

/** Invoices are made at the midnights after whole weeks. */
const invoiceTime = (startedAt: number, week: number) =>
  (Math.floor(startedAt / daySeconds) + 1 + week * 7) * daySeconds

const nextInvoiceTime = (startedAt: number, week = 1): number => {
  const time = invoiceTime(startedAt, week)
  return time > now() ? time : nextInvoiceTime(startedAt, week + 1)
}

export const bots = part('bots', world =>
  [...users(world).keys()].flatMap(userId =>
    (samplePersonOf(userId)?.bots ?? []).map((sample, index) =>
      botFrom(world, userId, index + 1, sample),
    ),
  ),
)

function botFrom(world: World, userId: string, place: number, sample: SampleBot): Bot {
  const { started, paused, ended, key = place, leader, dueIn, ...set } = sample
  const keyId = `k${userId}-${key}`
  const id = `b${userId}-${place}`
  const startedAt = daysAgo(world, started)
  const more = set.earning === undefined ? { ...madeOn(world, keyId, started, ended), ...set } : set
  const { earning = 0 } = more
  const isRunning = paused === undefined && ended === undefined && !more.pauseReason
  return {
    id,
    billingId: `bill-${id}`,
    userId,
    keyId,
    leader: leader ? leaders(world).get(leader)! : leaderAt(world, keyId, startedAt, place),
    settings: { mirror: false, stop_loss: 10, take_profit: 0 },
    startedAt,
    pausedAt: paused === undefined ? undefined : daysAgo(world, paused),
    endedAt: ended === undefined ? undefined : daysAgo(world, ended),
    initialBalance: round((keys(world).get(keyId)?.balance ?? 0) - earning),
    deposit: 0,
    withdraw: 0,
    earning,
    gained: 0,
    nextInvoiceAt: isRunning
      ? dueIn === undefined
        ? nextInvoiceTime(startedAt)
        : daysAgo(world, -dueIn / 24)
      : undefined,
    nextInvoiceAmount: isRunning ? round(earning * 0.1) : 0,
    isBilling: false,
    owedEarning: 0,
    nextOwedEarning: 0,
    ...more,
  }
}

/** What a key made while it copied. A week is billed when it ends higher than those before. */
function madeOn(world: World, keyId: string, started: number, ended = 0) {
  const key = keys(world).get(keyId)!
  const days = daysOn(world, key, Math.floor(started)).slice(ended).reverse()
  const invoices: SampleInvoice[] = []
  let [earning, billed] = [0, 0]
  for (const [index, day] of days.entries()) {
    earning += day.earning
    const isLast = ended > 0 && index === days.length - 1
    const weekEnd = invoiceTime(daysAgo(world, started), (index + 1) / 7)
    const made = isLast ? ended : (daysAgo(world, 0) - weekEnd) / daySeconds
    if ((index % 7 !== 6 && !isLast) || earning <= billed || made < 0) continue
    invoices.push({ profit: round(earning - billed), made, paid: Math.max(0, made - 0.4) })
    billed = earning
  }
  const sumOf = (amountOf: (moved: number) => number) =>
    days.reduce((sum, { moved }) => sum + Math.max(0, amountOf(moved)), 0)
  return {
    initialBalance: round(days[0]?.before ?? key.balance),
    deposit: sumOf(moved => moved),
    withdraw: sumOf(moved => -moved),
    earning: round(earning),
    invoices,
    nextInvoiceAmount: ended > 0 ? 0 : round((earning - billed) * 0.3),
  }
}

/** Somebody to copy with a key, of those who aren't sample people: different ones for the bots of one user. */
function leaderAt(world: World, keyId: string, since: number, place: number) {
  const key = keys(world).get(keyId)!
  const all = [...leaders(world).values()].filter(({ userId }) => !samplePersonOf(userId))
  const there = all.filter(leader => leader.exchange === key.exchange)
  const earlier = there.filter(leader => leader.startedAt < since)
  const candidates = [earlier, there, all].find(list => list.length > 0)!
  return candidates[place % candidates.length]!
}

/** The bot that trades on a key now, or rests on it. */
export const botOn = (world: World, keyId: string) =>
  bots(world).find(bot => bot.keyId === keyId && !bot.endedAt)

export const isRunning = (bot: Bot) => !bot.pauseReason && !bot.endedAt

// Who copies a leader again within this time makes good the losses of the last time first.
const recoverySeconds = 30 * daySeconds

/** What a key lost when it last copied the leader. */
export function lostWith(world: World, keyId: string, leaderId: string) {
  const last = bots(world)
    .filter(bot => bot.keyId === keyId && bot.leader.id === leaderId && bot.endedAt)
    .toSorted((a, b) => b.endedAt! - a.endedAt!)[0]
  const isRecent = last && now() - last.endedAt! < recoverySeconds
  return isRecent ? round(Math.max(0, last.owedEarning - last.earning)) : 0
}

export function startBot(world: World, keyId: string, leader: Leader, settings: BotSettings) {
  const key = keys(world).get(keyId)!
  const id = `b${key.userId}-${crypto.randomUUID().slice(0, 8)}`
  const bot: Bot = {
    id,
    billingId: `bill-${id}`,
    userId: key.userId,
    keyId,
    leader,
    settings,
    startedAt: now(),
    initialBalance: key.balance,
    deposit: 0,
    withdraw: 0,
    earning: 0,
    gained: 0,
    nextInvoiceAt: nextInvoiceTime(now()),
    nextInvoiceAmount: 0,
    isBilling: false,
    owedEarning: lostWith(world, keyId, leader.id),
    nextOwedEarning: 0,
  }
  bots(world).push(bot)
  leader.copiers += 1
  leader.aum = round(leader.aum + bot.initialBalance)
  return bot
}

export function resumeBot(bot: Bot, settings: BotSettings) {
  Object.assign(bot, {
    settings,
    pauseReason: undefined,
    pausedAt: undefined,
    nextInvoiceAt: nextInvoiceTime(now()),
    nextInvoiceAmount: 0,
    owedEarning: bot.nextOwedEarning,
    nextOwedEarning: 0,
  })
}

const billingSeconds = 10

/** Books what a key has earned. A bot that runs on it has earned the same, and its leader has a share in that. */
export function earn(world: World, key: Key, earned: number) {
  key.balance = round(key.balance + earned)
  key.gained = round(key.gained + earned)
  const bot = botOn(world, key.id)
  if (!bot || !isRunning(bot)) return
  bot.earning = round(bot.earning + earned)
  bot.gained = round(bot.gained + earned)
  bot.nextInvoiceAmount += earned * 0.3
}

/** What the next invoice would come to now. */
export const nextInvoiceOf = (bot: Bot) => round(Math.max(0, bot.nextInvoiceAmount))

/** Stops a bot. What it has earned since the last invoice is billed soon after. */
export function pauseBot(bot: Bot, reason: PauseReason) {
  const nextInvoiceAmount = nextInvoiceOf(bot)
  const isBilling = nextInvoiceAmount > 0
  Object.assign(bot, {
    pauseReason: reason,
    pausedAt: now(),
    nextInvoiceAt: undefined,
    nextInvoiceAmount,
    isBilling,
    billedAt: isBilling ? now() + billingSeconds : undefined,
    nextOwedEarning: round(Math.max(0, bot.owedEarning - bot.earning)),
  })
}

export function endBot(bot: Bot) {
  bot.endedAt = now()
  bot.leader.copiers = Math.max(0, bot.leader.copiers - 1)
  bot.leader.aum = round(Math.max(0, bot.leader.aum - bot.initialBalance - bot.earning))
}

/** Nobody can go on copying a leader who has stopped. */
export function leaveCopiers(world: World, leaderId: string) {
  for (const bot of bots(world).filter(({ leader }) => leader.id === leaderId)) {
    bot.cantResumeReason = ['leader-left']
    if (isRunning(bot)) pauseBot(bot, 'leader-left')
  }
}
